/** The whole number at the start of what a link or a push names: of "12-facts" it is 12. */
export function readInteger(value: string | number | null | undefined) {
  const number = typeof value === 'number' ? value : Number.parseInt(value ?? '', 10);
  return Number.isSafeInteger(number) ? number : undefined;
}

/** The same where it has to name something: no record has the id 0. */
export function readId(value: string | number | null | undefined) {
  const id = readInteger(value);
  return id !== undefined && id > 0 ? id : undefined;
}
