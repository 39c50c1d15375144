import { getUsernameAvatarBackground, getUsernameInitials } from './user-avatar';

test.each([
  ['lin.park', 'LP'],
  ['ana-maria_pop', 'AM'],
  ['  zheng ', 'Z'],
  ['🦉 owl', '🦉O'],
  ['._-', '?'],
  ['', '?'],
  [undefined, '?'],
])('the initials of "%s" are %s', (username, initials) => {
  expect(getUsernameInitials(username)).toBe(initials);
});

test.each([
  ['abc', '#FFC188'],
  [' abc ', '#FFC188'],
  ['  ', '#DBDBDB'],
  [undefined, '#DBDBDB'],
])('the avatar of "%s" is %s', (username, color) => {
  expect(getUsernameAvatarBackground(username)).toBe(color);
});
