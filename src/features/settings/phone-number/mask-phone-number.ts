/** Its first and its last three characters, with an asterisk for each one between them. */
export function maskPhoneNumber(number = '') {
  if (!number) return '';
  const hidden = '*'.repeat(Math.max(number.length - 6, 0)).replace(/\*{3}(?=\*)/g, '$& ');
  return ` ${number.slice(0, 3)} ${hidden} ${number.slice(-3)}`;
}
