import { StyleSheet } from 'react-native';

import { EarthSvg, FilmSvg, HomeSvg, PersonSvg } from '@/artwork/drawings';
import type { RootTab } from '@/foundation/controller-slots';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { typography } from '@/theme/typography';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CorvaneText, LIMITED_GROWTH } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

const ICONS = { home: HomeSvg, highlights: FilmSvg, battle: EarthSvg, profile: PersonSvg };
const { tabs: TITLES } = PAGES_STRINGS['bv.RootPage'];

type BottomTabItemProps = { tab: RootTab; isSelected: boolean; onPress: () => void };

export function BottomTabItem({ tab, isSelected, onPress }: BottomTabItemProps) {
  const { styles } = useStyles(createStyleSheet);
  const { icon, title } = useBottomTabItem({ tab, isSelected });
  return (
    <PressableScale
      role="tab"
      aria-selected={isSelected}
      accessibilityLabel={title}
      testID={`bottom-tab-item-${tab}`}
      pressInDuration={50}
      pressOutDuration={50}
      onPress={onPress}
      containerStyle={styles.cell}
      style={styles.item}
    >
      {icon}
      <CorvaneText numberOfLines={1} {...LIMITED_GROWTH} style={[styles.label, isSelected && styles.selectedLabel]}>
        {title}
      </CorvaneText>
    </PressableScale>
  );
}

function useBottomTabItem({ tab, isSelected }: Pick<BottomTabItemProps, 'tab' | 'isSelected'>) {
  const { colorScheme } = useStyles();
  const { primary, disabled } = commonColor[colorScheme].text;
  const Icon = ICONS[tab];
  return { icon: <Icon active={isSelected} fill={isSelected ? primary : disabled} />, title: TITLES[tab] };
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    cell: { flex: 1, justifyContent: 'center', marginTop: 15 },
    item: { alignItems: 'center', paddingVertical: spacing.xs },
    label: {
      fontFamily: typography['subtext-14-regular'].fontFamily,
      fontSize: 12,
      lineHeight: 17,
      fontWeight: '400',
      marginTop: -2,
      color: text.disabled,
    },
    selectedLabel: {
      fontFamily: typography['subtext-14-semi-bold'].fontFamily,
      fontWeight: '600',
      color: text.primary,
    },
  });
};
