export type NodePlace = { id: string; centerY: number };

/** The node whose middle is nearest. The places lie in their order from top to bottom. */
export function findNodeAt(places: NodePlace[], y: number): string | null {
  let low = 0;
  let high = places.length - 1;
  while (low < high) {
    const middle = Math.floor((low + high) / 2);
    if (places[middle].centerY < y) low = middle + 1;
    else high = middle;
  }
  const [above, below] = [places.at(Math.max(0, low - 1)), places.at(low)];
  if (!above || !below) return null;
  return Math.abs(y - above.centerY) < Math.abs(y - below.centerY) ? above.id : below.id;
}
