import { memo, useCallback, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ACTIVE_OPACITY } from '@/foundation/constants';
import { commonColor } from '@/theme/common-color';
import { getPathNodeColorPalette, getPathNodeOpacity } from '@/theme/palettes';
import { spacing } from '@/theme/spacing';
import { HitArea } from '@/ui/buttons/hit-area';
import { CorvaneText } from '@/ui/corvane-text';
import { ImageWrapper } from '@/ui/images/image-wrapper';

import { AnimatedNodeWrapper } from '../nodes/animated-node-wrapper';
import { FocusedMarker } from '../nodes/focused-marker';
import { PathNodeIcon } from '../nodes/path-node-icon';
import { useIsFocusedNode } from './focused-node';
import { getLastRowPadding, type RowSizes } from './path-grid-layout';
import type { PathGridNode } from './path-grid-nodes';
import type { PathGridRegularRecord } from './path-grid-rows';
import { TREES } from './path-pictures';

type PathGridRegularRowProps = Omit<PathGridRegularRecord, 'type'> &
  RowSizes & { onNodePress: (node: PathGridNode) => void };

const HIT_SLOP = 20;

/** A tower, quiz, crown or film on its strip of the road. */
export const PathGridRegularRow = memo(function PathGridRegularRow({
  node,
  label,
  isLastRow,
  rowHeight,
  rowSpacing,
  storyStartPadding,
  isIntro,
  nodeText,
  oppositeColumn,
  shouldShowBackground,
  shouldApplyStoryStartPadding,
  onNodePress,
}: PathGridRegularRowProps) {
  const { bottom: bottomInset } = useSafeAreaInsets();
  const { type, colorName, columnIndex } = node;
  const band = isIntro ? commonColor.white : getPathNodeColorPalette(colorName, 'completed')[100];
  const labelPlace = getLabelPlace(node);

  return (
    <View
      style={{
        backgroundColor: band,
        paddingTop: shouldApplyStoryStartPadding ? storyStartPadding : 0,
        paddingBottom: isLastRow ? getLastRowPadding(bottomInset) : rowSpacing,
      }}
    >
      <View style={[styles.strip, { height: rowHeight }]}>
        {shouldShowBackground && oppositeColumn !== null && (
          <ImageWrapper
            source={TREES[colorName]}
            contentFit="contain"
            style={[styles.trees, oppositeColumn === 0 ? styles.treesOnTheLeft : styles.treesOnTheRight]}
          />
        )}
        <View style={[styles.cell, cells[columnIndex]]}>
          <NodeMarker node={node} />
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={label}
            activeOpacity={ACTIVE_OPACITY}
            disabled={node.state === 'locked'}
            hitSlop={HIT_SLOP}
            onPress={() => onNodePress(node)}
          >
            <HitArea slop={HIT_SLOP} />
            <AnimatedNodeWrapper
              nodeState={node.state}
              renderIcon={(state) => <PathNodeIcon type={type} colorName={colorName} state={state} />}
            />
          </TouchableOpacity>
        </View>
        {nodeText && labelPlace && (
          <View aria-hidden style={[styles.label, cells[labelPlace.column], labelPlace.style]}>
            <CorvaneText
              type="heading-16-bold"
              style={[styles.labelText, labelPlace.textStyle, { opacity: getPathNodeOpacity(node.state) }]}
            >
              {nodeText}
            </CorvaneText>
          </View>
        )}
      </View>
    </View>
  );
}, isSameRow);

/** Only this is drawn again when another node comes into focus. */
function NodeMarker({ node: { id, colorName, type } }: { node: PathGridNode }) {
  const isFocused = useIsFocusedNode(id);
  const [isMarked, setIsMarked] = useState(isFocused);
  if (isFocused && !isMarked) setIsMarked(true);
  const remove = useCallback(() => setIsMarked(false), []);
  return isMarked && <FocusedMarker colorName={colorName} nodeType={type} isFocused={isFocused} onFaded={remove} />;
}

function isSameRow(before: PathGridRegularRowProps, after: PathGridRegularRowProps) {
  return (
    before.node.id === after.node.id &&
    before.node.state === after.node.state &&
    before.isLastRow === after.isLastRow &&
    before.shouldShowBackground === after.shouldShowBackground &&
    before.shouldApplyStoryStartPadding === after.shouldApplyStoryStartPadding
  );
}

/** Beside the node, and out of its cell where a word needs it. A quiz has none: it follows its chapter's tower. */
function getLabelPlace({ type, columnIndex }: PathGridNode) {
  if (type === 'quiz') return undefined;
  if (columnIndex === 2) return { column: 1, style: styles.labelOnTheLeft, textStyle: styles.endingAtTheNode } as const;
  const style = type === 'crown' ? styles.labelOfCrown : styles.labelOnTheRight;
  return { column: columnIndex === 0 ? 1 : 2, style, textStyle: undefined } as const;
}

const THIRD = 100 / 3;

const styles = StyleSheet.create({
  strip: { marginHorizontal: spacing.xxxl },
  cell: { position: 'absolute', top: 0, bottom: 0, alignItems: 'center', justifyContent: 'flex-end' },
  trees: { position: 'absolute', bottom: -130, width: 430, height: 536, opacity: 0.4, pointerEvents: 'none' },
  // To the screen's edge.
  treesOnTheLeft: { left: -spacing.xxxl, transform: [{ scaleX: -1 }] },
  treesOnTheRight: { right: -spacing.xxxl },
  label: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center', pointerEvents: 'none' },
  labelOnTheLeft: { marginLeft: -spacing.xl, marginRight: spacing.m },
  labelOnTheRight: { marginLeft: spacing.m, marginRight: -spacing.xl },
  labelOfCrown: { marginLeft: spacing.xxl, marginRight: -spacing.xl },
  endingAtTheNode: { textAlign: 'right' },
  labelText: { color: commonColor.black },
});

/** Of the three columns. */
const cells = [
  { left: 0, right: `${2 * THIRD}%` },
  { left: `${THIRD}%`, right: `${THIRD}%` },
  { left: `${2 * THIRD}%`, right: 0 },
] as const;
