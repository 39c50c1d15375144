/** The query pairs found anywhere in a text. A key without a value counts as "true"; of a repeated key the last one. */
export function getUrlQueryParams(text: string): Partial<Record<string, string>> {
  const pairs = [...text.matchAll(/[?&]([^=#&]+)=?([^&#]*)/g)];
  return Object.fromEntries(pairs.map(([, key, value]) => [key, decode(value || 'true')]));
}

function decode(value: string) {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}
