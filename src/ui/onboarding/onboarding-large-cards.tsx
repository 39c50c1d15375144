import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import type { CorvaneTextType } from '@/theme/corvane-typography';
import { borderRadius, spacing } from '@/theme/spacing';

import { CorvaneText } from '../corvane-text';
import { useStyles } from '../use-styles';
import { AnswerPressable } from './answer-pressable';
import { getSelectedAnswerStyle } from './selected-answer-style';

export type LargeCardOption = { title: string; image: ReactElement; value: string };

type OnboardingLargeCardsProps = {
  /** The height of each, unless large letters need more. */
  cardSize: number;
  titleTextType?: CorvaneTextType;
  options: LargeCardOption[];
  selectedValue: string | null;
  onPress: (value: string) => void;
};

/** Answers with pictures, two in a row. */
export function OnboardingLargeCards({ options, selectedValue, onPress, ...look }: OnboardingLargeCardsProps) {
  const rows = options.flatMap((_, index) => (index % 2 ? [] : [options.slice(index, index + 2)]));
  return (
    <View role="radiogroup" style={styles.grid}>
      {rows.map((row) => (
        <View key={row[0].value} style={styles.row}>
          {row.map(({ title, image, value }) => (
            <OnboardingLargeCard
              key={value}
              title={title}
              Image={image}
              isSelected={value === selectedValue}
              onPress={() => onPress(value)}
              {...look}
            />
          ))}
        </View>
      ))}
    </View>
  );
}

type OnboardingLargeCardProps = Pick<OnboardingLargeCardsProps, 'cardSize' | 'titleTextType'> & {
  title: string;
  Image: ReactElement;
  isSelected: boolean;
  onPress: () => void;
};

export function OnboardingLargeCard({
  cardSize,
  titleTextType = 'heading-16-semi-bold',
  title,
  Image,
  isSelected,
  onPress,
}: OnboardingLargeCardProps) {
  const { styles: colors } = useStyles(createStyleSheet);
  return (
    <AnswerPressable
      isSelected={isSelected}
      onPress={onPress}
      containerStyle={[styles.cell, { minHeight: cardSize }]}
      style={[styles.card, colors.card, isSelected && colors.selected]}
    >
      {Image}
      <CorvaneText type={titleTextType} style={[styles.title, colors.title]}>
        {title}
      </CorvaneText>
    </AnswerPressable>
  );
}

const styles = StyleSheet.create({
  grid: { width: '100%', flexGrow: 1, justifyContent: 'center', gap: spacing.xs, paddingHorizontal: spacing.xl },
  row: { flexDirection: 'row', gap: spacing.xs },
  cell: { flex: 1 },
  card: {
    flexGrow: 1,
    justifyContent: 'center',
    alignItems: 'center',
    padding: spacing.xs,
    borderRadius: borderRadius.small,
    borderWidth: 2,
  },
  title: { marginTop: spacing.xxs, textAlign: 'center' },
});

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    card: { backgroundColor: surfaces.top, borderColor: surfaces.underground },
    selected: getSelectedAnswerStyle(colorScheme),
    title: { color: text.primary },
  });
};
