type Operations = Record<string, (...values: never[]) => void>;

/** Buttons act a moment after their press. The second press of two then comes from a scene that has gone. */
export function whileWanted<Moves extends Operations>(moves: Moves, isWanted: () => boolean) {
  const entries = Object.entries(moves).map(([name, move]) => [
    name,
    (...values: never[]) => isWanted() && move(...values),
  ]);
  return Object.fromEntries(entries) as Moves;
}
