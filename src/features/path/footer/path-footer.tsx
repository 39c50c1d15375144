import type { Story } from '@corvane/contract/story';
import { BottomBarCTA } from '@corvane/core-components';
import { useLiveMessage } from '@corvane/platform/use-live-message';
import { useCallback, useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { allColors } from '@/theme/all-colors';
import { commonColor } from '@/theme/common-color';
import { getPathNodeColorPalette, type PathColorName } from '@/theme/palettes';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';

import type { PathGridNode, PathGridNodeType } from '../grid/path-grid-nodes';
import { LOCKED_MESSAGE_HEIGHT } from './path-footer-heights';
import { useLockedMessage } from './use-locked-message';

const TEXTS = PAGES_STRINGS['bv.PathPage'];

type PathFooterProps = {
  visible: boolean;
  /** The reader has come to the end of the road. */
  showComingSoon: boolean;
  focusedNode: PathGridNode | null;
  focusedNodeName: string | null;
  stories: Story[];
  hasUpcomingStories: boolean;
  lastStoryColorName: PathColorName | null;
  onStartPress: (node: PathGridNode) => void;
  onShowMorePress: () => void;
  /** Follows the height of the footer. */
  footerHeightValue: SharedValue<number>;
  isPathStarted: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Speaks for the node in the middle of the screen, or of what comes after the last one. */
export function PathFooter({
  visible,
  showComingSoon,
  focusedNode,
  focusedNodeName,
  stories,
  hasUpcomingStories,
  lastStoryColorName,
  onStartPress,
  onShowMorePress,
  footerHeightValue,
  isPathStarted,
  style,
}: PathFooterProps) {
  const isComingSoon = showComingSoon && hasUpcomingStories;
  const [lastNode, setLastNode] = useState(focusedNode);
  if (focusedNode && focusedNode !== lastNode) setLastNode(focusedNode);
  const node = isComingSoon ? null : lastNode;
  const isLocked = node?.state === 'locked';
  const palette = getPathNodeColorPalette(
    (isComingSoon ? lastStoryColorName : node?.colorName) ?? 'Violet',
    'completed',
  );
  const color = isLocked ? allColors.gray[300] : palette[500];
  const edgeColor = isLocked ? allColors.gray[400] : palette[800];

  const { isShown, show, messageStyle, shakeStyle } = useLockedMessage({
    nodeId: focusedNode?.id,
    isComingSoon,
    footerHeightValue,
  });
  const live = useLiveMessage(isShown ? TEXTS.lockedMessage : undefined, 'status');
  const faceStyle = useColorChange(color);
  const isWanted = visible && (isComingSoon || focusedNode !== null);
  const entranceStyle = useEntrance(
    isWanted,
    useCallback(() => setLastNode(null), []),
  );
  if (!isComingSoon && !node) return null;

  const story = node?.type === 'crown' ? stories.find(({ id }) => id === node.storyId) : undefined;
  const press = () => {
    if (isComingSoon) onShowMorePress();
    else if (isLocked) show();
    else if (node) onStartPress(node);
  };

  return (
    <View aria-hidden={!isWanted} style={[styles.container, { pointerEvents: isWanted ? 'box-none' : 'none' }, style]}>
      <Animated.View style={entranceStyle}>
        <BottomBarCTA
          scrollEdgeFadeColor={palette[100]}
          style={styles.bar}
          contextSurfaceContainerStyle={styles.panel}
          content={
            <View>
              <CorvaneText type="subtext-14-semi-bold" style={[styles.text, styles.kind]}>
                {node ? getNodeTypeLabel(node.type) : TEXTS.notice}
              </CorvaneText>
              <CorvaneText type="heading-16-semi-bold" numberOfLines={1} style={styles.text}>
                {node ? story?.title || focusedNodeName || TEXTS.unknown : TEXTS.comingSoon}
              </CorvaneText>
              {isComingSoon && (
                <CorvaneText type="subtext-14-semi-bold" style={[styles.text, styles.secondary, styles.comingSoon]}>
                  {TEXTS.comingSoonDescription}
                </CorvaneText>
              )}
              {isLocked && (
                <Animated.View {...live} aria-hidden={!isShown} style={[styles.message, messageStyle]}>
                  <CorvaneText type="subtext-14-semi-bold" style={[styles.text, styles.secondary, styles.lockedText]}>
                    {TEXTS.lockedMessage}
                  </CorvaneText>
                </Animated.View>
              )}
            </View>
          }
          primaryButton={{
            label: isComingSoon ? ACTIONS_STRINGS.showMore : node && getButtonLabel(node, isPathStarted),
            onPress: press,
            containerStyle: faceStyle,
            shadowColor: edgeColor,
            textStyle: styles.buttonText,
            pressableStyle: shakeStyle,
          }}
        />
      </Animated.View>
    </View>
  );
}

export const getNodeTypeLabel = (type: PathGridNodeType) => TEXTS.nodeTypes[type];

function getButtonLabel({ state, type }: PathGridNode, isPathStarted: boolean) {
  if (state === 'locked') return ACTIONS_STRINGS.locked;
  if (type === 'character_card') return ACTIONS_STRINGS.view.toUpperCase();
  return isPathStarted ? ACTIONS_STRINGS.continue : ACTIONS_STRINGS.start;
}

function useColorChange(color: string) {
  const shown = useSharedValue(color);
  useEffect(() => shown.set(withTiming(color, { duration: 200, easing: Easing.out(Easing.ease) })), [color, shown]);
  return useAnimatedStyle(() => ({ backgroundColor: shown.get() }));
}

const HIDDEN_OFFSET = 50;

/**
 * The footer fades by itself, with what it showed last: an `exiting` animation makes a browser measure the page with
 * every node that is scrolled past.
 */
function useEntrance(visible: boolean, onFaded: () => void) {
  const opacity = useSharedValue(visible ? 1 : 0);
  const offset = useSharedValue(visible ? 0 : HIDDEN_OFFSET);
  useEffect(() => {
    opacity.set(
      withTiming(visible ? 1 : 0, { duration: 250, easing: Easing.out(Easing.ease) }, (isDone) => {
        if (isDone && !visible) scheduleOnRN(onFaded);
      }),
    );
    offset.set(withSpring(visible ? 0 : HIDDEN_OFFSET, { damping: 20, stiffness: 200 }));
  }, [offset, onFaded, opacity, visible]);
  return useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ translateY: offset.get() }] }));
}

const styles = StyleSheet.create({
  container: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  bar: { position: 'relative' },
  panel: {
    marginBottom: spacing.m,
    padding: spacing.l,
    borderRadius: 40,
    backgroundColor: commonColor.white,
    shadowColor: commonColor.black,
    shadowOffset: { width: 0, height: -4 },
    shadowOpacity: 0.1,
    shadowRadius: 12,
  },
  text: { color: commonColor.light.text.primary },
  kind: { opacity: 0.6 },
  secondary: { opacity: 0.5 },
  comingSoon: { marginTop: spacing.s },
  // Two lines just fit, on a small screen.
  lockedText: { lineHeight: LOCKED_MESSAGE_HEIGHT / 2 },
  message: { justifyContent: 'flex-end', overflow: 'hidden' },
  // The family is a bold one already. With a weight beside it some phones take their own font.
  buttonText: { fontFamily: 'Rubik-Bold', fontWeight: undefined, color: commonColor.white },
});
