/*
 * Draws a scrolling page of developer rows under a top bar. The page takes its items and a few
 * look settings, and hands those settings unchanged to each row, where the defaults are filled in.
 * The list writes its scroll offset to a value that the top bar reads, so the two must share the
 * same scrollY.
 */
import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';

import { CaretRightSvg } from '@/artwork/drawings';
import { DEFAULT_PADDING_FOR_LIST } from '@/foundation/constants';
import type { PageName } from '@/foundation/page-names';
import { useOnScrollYAnimated } from '@/foundation/use-on-scroll-y-animated';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { ScreenTemplate } from '@/ui/screen-template';
import { AnimatedFlatList } from '@/ui/scroll/animated-flat-list';
import { SettingsOption } from '@/ui/templates/settings-option';
import { useClosePage } from '@/ui/use-close-page';
import { useStyles } from '@/ui/use-styles';

import type { DeveloperMenuItem } from './developer-menu-item';

/**
 * Set once per page and applied to all its rows; a single row can only opt out of its chevron,
 * through disableExpanded.
 */
type RowLook = {
  /** What stands before the title: the row's own emoji, unless said otherwise. */
  icon?: 'emoji' | 'caret' | 'none';
  /**
   * Off by default. When on, a row still goes without if its item sets disableExpanded.
   */
  hasChevrons?: boolean;
  /**
   * Shown by default. With hidden, the items may keep their subtitles, which other users of the
   * same list can still show.
   */
  subtitles?: 'shown' | 'shown-with-gap' | 'hidden';
};

type DeveloperListPageProps = RowLook & {
  /**
   * Also serves as the testID of the screen, which is how tests find the page.
   */
  pageName: PageName;
  title: string;
  items: DeveloperMenuItem[];
  /**
   * Goes before title and index in each row key, as in "developer-menu-rive-" + title + "-0".
   */
  keyPrefix: string;
  /**
   * Scrolls with the rows and stands after the last one.
   */
  footer?: ReactElement;
};

/** Every list of tools, samples and switches. What differs from page to page are its arguments. */
export function DeveloperListPage({ pageName, title, items, keyPrefix, footer, ...look }: DeveloperListPageProps) {
  // The top bar's close button gets this function.
  const { closePage } = useClosePage();
  const { scrollY, onScroll } = useOnScrollYAnimated();
  // The index in the key keeps rows with equal titles apart. A title that contains a value gives
  // its row a new key when that value changes, so React mounts the row afresh. The throttle of 16
  // ms allows about one scroll event per frame at 60 frames a second.
  return (
    <ScreenTemplate testID={pageName} topbarProps={{ title, scrollY, onClose: closePage }}>
      <AnimatedFlatList
        data={items}
        keyExtractor={(item, index) => `${keyPrefix}${item.title}-${index}`}
        renderItem={({ item }) => <Row item={item} {...look} />}
        onScroll={onScroll}
        scrollEventThrottle={16}
        ListFooterComponent={footer}
        contentContainerStyle={{ paddingBottom: DEFAULT_PADDING_FOR_LIST }}
      />
    </ScreenTemplate>
  );
}

/**
 * With the icon set to none the text element is still rendered, only empty, so the icon container
 * with its minimum width of 20 stays and titles keep their indent.
 */
function Row({
  item: { title, subtitle, emoji, action, disableExpanded },
  icon = 'emoji',
  hasChevrons = false,
  subtitles = 'shown',
}: RowLook & { item: DeveloperMenuItem }) {
  // The colour scheme is needed twice: inside the style sheet for the emoji, and here for the
  // caret, whose fill is a prop and not a style.
  const { styles, colorScheme } = useStyles(createStyleSheet);
  return (
    <SettingsOption
      title={title}
      icon={
        icon === 'caret' ? (
          <CaretRightSvg width={20} height={20} fill={commonColor[colorScheme].text.primary} />
        ) : (
          <CorvaneText type="subtext-14-regular" style={styles.emoji}>
            {icon === 'emoji' ? emoji : undefined}
          </CorvaneText>
        )
      }
      iconContainerStyle={styles.icon}
      expandable={hasChevrons && !disableExpanded}
      subtitle={subtitles === 'hidden' ? undefined : subtitle}
      subtitleStyle={subtitles === 'shown-with-gap' && styles.gap}
      onPress={action}
    />
  );
}

/**
 * A function and not a constant, because the emoji's text colour depends on the scheme.
 */
const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    icon: { width: 'auto', minWidth: 20 }, // some rows have two
    emoji: { lineHeight: 19, color: commonColor[colorScheme].text.primary },
    gap: { marginBottom: spacing.xs },
  });
