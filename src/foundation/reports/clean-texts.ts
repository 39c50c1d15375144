/**
 * Request addresses carry one-time codes, reset tokens and refresh tokens in their query, and push tokens in their path.
 * Cuts both out of every text of a record; records inside it stay as they are.
 */
export function cleanTexts<Texts extends object>(texts: Texts): Texts {
  const entries = Object.entries(texts).map(([name, value]) => [
    name,
    typeof value === 'string' ? cleanText(name, value) : value,
  ]);
  return Object.fromEntries(entries) as Texts;
}

function cleanText(name: string, text: string) {
  if (/query|fragment/i.test(name)) return '';
  return text.replace(/\S+/g, (word) =>
    word.includes('/') ? word.replace(/[?#].*/, '').replace(/(\/tztoken\/)[^/]+/, '$1…') : word,
  );
}
