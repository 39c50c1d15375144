import { toBrowserSafeUrl } from './to-browser-safe-url';

test.each([
  ['https://corvane.example', 'https://www.corvane.example'],
  ['http://CORVANE.example/u/ines?a=1#b', 'http://www.corvane.example/u/ines?a=1#b'],
  ['https://corvane.example?a=1', 'https://www.corvane.example?a=1'],
  ['https://go.corvane.example/u/ines', undefined],
  ['https://corvane.example.org/', undefined],
  ['https://corvane.example@evil.example/', undefined],
  ['https://corvaneXexample/', undefined],
  ['https://evil.example/https://corvane.example/', undefined],
])('outside the app %s opens as %s', (url, expected = url) => {
  expect(toBrowserSafeUrl(url)).toBe(expected);
});
