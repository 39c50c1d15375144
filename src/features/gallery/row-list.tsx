import { FlashList, type ListRenderItem } from '@shopify/flash-list';
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { CorvaneChip } from '@/ui/corvane-chip';
import { CorvaneText } from '@/ui/corvane-text';
import { ProgressAvatar } from '@/ui/progress/progress-avatar';
import { useStyles } from '@/ui/use-styles';

const ROW_NUMBERS = Array.from({ length: 500 }, (_, index) => index + 1);

/** Long enough to see, and to measure, whether the kit's components keep up with the finger. */
export const RowList = ({ header }: { header: ReactElement }) => (
  <FlashList
    testID="gallery-list"
    data={ROW_NUMBERS}
    renderItem={renderRow}
    keyExtractor={String}
    ListHeaderComponent={header}
    contentContainerStyle={{ padding: spacing.m }}
  />
);

const renderRow: ListRenderItem<number> = ({ item }) => <Row number={item} />;

function Row({ number }: { number: number }) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View style={styles.row}>
      <PressableScale containerStyle={styles.reader} style={styles.readerContent} onPress={doNothing}>
        <ProgressAvatar size="m" currentRead={number % 8} totalRead={7} />
        <View>
          <CorvaneText type="heading-16-semi-bold" numberOfLines={1} style={styles.name}>
            Reader {number}
          </CorvaneText>
          <CorvaneText style={styles.detail}>{number % 8} of 7 chapters</CorvaneText>
        </View>
      </PressableScale>
      <CorvaneChip title="Follow" rightDetailType="add" onPress={doNothing} />
    </View>
  );
}

const doNothing = () => {};

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.xs,
      height: 64,
      borderBottomWidth: 1,
      borderBottomColor: surfaces.underground,
      backgroundColor: surfaces.background,
      overflow: 'hidden', // spares a browser two thirds of its painting while the list moves
    },
    reader: { flex: 1 },
    readerContent: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
    name: { color: text.primary },
    detail: { color: text.secondary },
  });
};
