import { type ReactElement, use, useLayoutEffect, useRef } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native';

import { SectionIdContext, useHasFeedRested } from '@/ui/scroll/feed-rest';
import { InTurn } from '@/ui/scroll/in-turn';

type SectionRowProps<Item> = Omit<ScrollViewProps, 'children'> & {
  items: Item[];
  renderItem: (item: Item, index: number) => ReactElement;
  /** As many as a screen shows side by side. */
  shownFirst: number;
};

/** A row that scrolls sideways. Its content needs a minimal height, for items that are still to be drawn. */
export function SectionRow<Item>({ items, renderItem, shownFirst, ...scrollProps }: SectionRowProps<Item>) {
  const hasRested = useHasFeedRested();
  const row = useRef<ScrollViewInstance>(null);
  const sectionId = use(SectionIdContext);
  const hasMoved = useRef(false);
  useLayoutEffect(() => {
    if (hasMoved.current) row.current?.scrollTo({ x: 0, animated: false });
    hasMoved.current = false;
  }, [sectionId]);

  return (
    <ScrollView
      ref={row}
      horizontal
      showsHorizontalScrollIndicator={false}
      {...scrollProps}
      onScroll={() => (hasMoved.current = true)}
    >
      {(hasRested ? items : items.slice(0, shownFirst)).map((item, index) => (
        <InTurn key={index}>{renderItem(item, index)}</InTurn>
      ))}
    </ScrollView>
  );
}
