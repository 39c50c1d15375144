/** The list without the item, or with it at the end. */
export const toggleItem = <Item>(list: Item[], item: Item) =>
  list.includes(item) ? list.filter((other) => other !== item) : [...list, item];
