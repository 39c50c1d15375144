import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { CaretRightSvg } from '@/artwork/drawings';
import { ACTIVE_OPACITY } from '@/foundation/constants';
import { MAIN_SCREEN_TEXTS } from '@/texts/pages/main-screen';
import { commonColor } from '@/theme/common-color';
import { HitArea } from '@/ui/buttons/hit-area';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

type Side = 'left' | 'right';

export type SectionHeaderHandle = {
  changeTitle: (title: string) => void;
  changeArrowsState: (side: Side, isEnabled: boolean) => void;
  getTitle: () => string;
};

type SectionHeaderProps = {
  initialTitle: string;
  initialLeftArrowEnabled?: boolean;
  initialRightArrowEnabled?: boolean;
  onLeftArrowPress?: () => void;
  onRightArrowPress?: () => void;
  onTitlePress?: () => void;
  /** Of the page to which an arrow leads, for screen readers. */
  getNeighbourTitle?: (side: Side) => string | undefined;
  ref?: Ref<SectionHeaderHandle>;
};

/** Names the page on show, with the ways to its neighbours. Turning a page draws only this anew. */
export function RootTabStreakHudSectionHeader({
  initialTitle,
  initialLeftArrowEnabled = true,
  initialRightArrowEnabled = true,
  onLeftArrowPress,
  onRightArrowPress,
  onTitlePress,
  getNeighbourTitle,
  ref,
}: SectionHeaderProps) {
  const { colorScheme } = useStyles();
  const [title, setTitle] = useState(initialTitle);
  const [arrows, setArrows] = useState({ left: initialLeftArrowEnabled, right: initialRightArrowEnabled });
  const latestTitle = useRef(initialTitle);
  useImperativeHandle(
    ref,
    () => ({
      changeTitle(next) {
        latestTitle.current = next;
        setTitle(next);
      },
      changeArrowsState: (side, isEnabled) =>
        setArrows((now) => (now[side] === isEnabled ? now : { ...now, [side]: isEnabled })),
      getTitle: () => latestTitle.current,
    }),
    [],
  );
  const heading = (
    <CorvaneText type="heading-20-semi-bold" style={{ color: commonColor[colorScheme].text.primary }}>
      {title}
    </CorvaneText>
  );
  return (
    <View style={styles.header}>
      <Arrow side="left" isEnabled={arrows.left} title={getNeighbourTitle?.('left')} onPress={onLeftArrowPress} />
      {onTitlePress ? (
        <TouchableOpacity accessibilityRole="button" activeOpacity={ACTIVE_OPACITY} onPress={onTitlePress}>
          {heading}
        </TouchableOpacity>
      ) : (
        heading
      )}
      <Arrow side="right" isEnabled={arrows.right} title={getNeighbourTitle?.('right')} onPress={onRightArrowPress} />
    </View>
  );
}

type ArrowProps = { side: Side; isEnabled: boolean; title?: string; onPress?: () => void };

const { previous, next } = MAIN_SCREEN_TEXTS['bv.RootPage'].streak;

function Arrow({ side, isEnabled, title, onPress }: ArrowProps) {
  const { colorScheme } = useStyles();
  if (!onPress) return <View style={styles.arrow} />;
  const { secondary, disabled } = commonColor[colorScheme].text;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={side === 'left' ? previous(title) : next(title)}
      activeOpacity={1}
      disabled={!isEnabled}
      hitSlop={15}
      onPress={onPress}
      style={[styles.arrow, side === 'left' && styles.turned]}
    >
      <HitArea slop={15} />
      <CaretRightSvg width={20} height={20} fill={isEnabled ? secondary : disabled} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  header: {
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginVertical: 24,
    paddingHorizontal: 20,
  },
  arrow: { width: 20, height: 20 },
  turned: { transform: [{ rotate: '180deg' }] },
});
