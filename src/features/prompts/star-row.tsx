import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { COMMON_STRINGS } from '@/texts/common-strings';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { getSpaceKeyProps } from '@/ui/buttons/space-key';

const STARS = [1, 2, 3, 4, 5];

type StarRowProps = {
  /** None while nobody has chosen. */
  rating?: number;
  onChoose: (stars: number) => void;
  renderStar: (isFilled: boolean) => ReactNode;
  /** What is rated. */
  label: string;
  style?: StyleProp<ViewStyle>;
};

/** One to five stars to choose from. */
export const StarRow = ({ rating = 0, onChoose, renderStar, label, style }: StarRowProps) => (
  <View role="radiogroup" aria-label={label} style={[styles.row, style]}>
    {STARS.map((star) => (
      <PressableScale
        key={star}
        role="radio"
        aria-checked={star === rating}
        accessibilityLabel={COMMON_STRINGS.starsOfFive(star)}
        onPress={() => onChoose(star)}
        {...getSpaceKeyProps(() => onChoose(star))}
      >
        {renderStar(star <= rating)}
      </PressableScale>
    ))}
  </View>
);

type GivenStarsProps = Pick<StarRowProps, 'renderStar' | 'style'> & { rating: number };

/** The stars that somebody gave, and no others. */
export const GivenStars = ({ rating, renderStar, style }: GivenStarsProps) => (
  <View accessible role="img" aria-label={COMMON_STRINGS.starsOfFive(rating)} style={[styles.row, style]}>
    {STARS.slice(0, rating).map((star) => (
      <View key={star}>{renderStar(true)}</View>
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', justifyContent: 'center' } });
