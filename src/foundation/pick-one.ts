/** One of the items, each with the same chance. */
export const pickOne = <Item>(items: readonly Item[]): Item => items[Math.floor(Math.random() * items.length)];
