import { normalizeUser, normalizeUserData } from './user-normalisers';

test.each([
  ['a direction that would turn the rest of the sentence round', 'Ada\u202E', 'Ada'],
  ['isolated directions', '\u2067Ada\u2069', 'Ada'],
  ['line breaks', 'Ada\r\nLove\u2028lace', 'Ada Love lace'],
  ['control characters', 'A\u0000d\u009Ba', 'Ada'],
  ['emoji and right-to-left script, which stay whole', '👩‍🚀 عادة', '👩‍🚀 عادة'],
])('a name with %s', (_case, name, expected) => {
  const names = { username: expected, firstName: expected, lastName: expected };
  const reply = { id: 1, username: name, first_name: name, last_name: name };
  expect(normalizeUser(reply)).toMatchObject(names);
  expect(normalizeUserData(reply)).toMatchObject(names);
});
