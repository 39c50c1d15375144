/** The first and the last come up half as often as the others. */
export const pickTitle = (titles: readonly string[]) => titles[Math.round(Math.random() * (titles.length - 1))];
