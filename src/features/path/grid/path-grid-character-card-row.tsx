import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { commonColor } from '@/theme/common-color';
import { getPathNodeColorPalette } from '@/theme/palettes';
import { spacing } from '@/theme/spacing';

import { CharacterCard } from './character-card';
import { getCharacterCardRowHeight, type RowSizes } from './path-grid-layout';
import type { PathGridNode } from './path-grid-nodes';
import type { PathGridCharacterCardRecord } from './path-grid-rows';

type PathGridCharacterCardRowProps = Omit<PathGridCharacterCardRecord, 'type'> &
  Pick<RowSizes, 'rowSpacing'> & { onNodePress: (node: PathGridNode) => void };

/** The beginning of a story. Its colour fades in from that of the story above. */
export const PathGridCharacterCardRow = memo(
  function PathGridCharacterCardRow({
    node,
    label,
    isLastRow,
    rowSpacing,
    story,
    previousNodeColorName,
    onNodePress,
  }: PathGridCharacterCardRowProps) {
    const { width } = useWindowDimensions();
    const palette = getPathNodeColorPalette(node.colorName, 'completed');
    const above = previousNodeColorName
      ? getPathNodeColorPalette(previousNodeColorName, 'completed')[100]
      : commonColor.white;
    return (
      <View style={{ backgroundColor: palette[100], paddingBottom: isLastRow ? 0 : rowSpacing }}>
        <View style={[styles.area, { height: getCharacterCardRowHeight(width) }]}>
          <LinearGradient colors={[above, palette[100]]} style={StyleSheet.absoluteFill} />
          <View style={[styles.shadow, { shadowColor: palette[600] }]}>
            <CharacterCard
              character={story?.main_character}
              mediumDescription={story?.description_html ?? ''}
              cardColor_text={palette[400]}
              cardColor_background={palette[200]}
              accessibilityLabel={label}
              onPress={() => onNodePress(node)}
            />
          </View>
        </View>
      </View>
    );
  },
  (before, after) =>
    before.node.id === after.node.id && before.node.state === after.node.state && before.isLastRow === after.isLastRow,
);

const styles = StyleSheet.create({
  area: { paddingHorizontal: spacing.xl, alignItems: 'center', justifyContent: 'center' },
  shadow: { shadowOffset: { width: 0, height: 3 }, shadowOpacity: 0.25, shadowRadius: 4 },
});
