import { memo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useStyles } from '../../hooks/use-styles';
import { useCoreConfig } from '../../provider/core-context';
import { palettes } from '../../tokens/palettes';
import { spacing } from '../../tokens/spacing';
import { CoreStarFullIcon } from '../icons/core-icons';
import { AnimatedStar, CASCADE_STEP } from './animated-star';

const LAST_STAR_DURATION = 240;

type CoreStarRatingProps = {
  value?: number;
  /** "score" shows only the stars that were given. */
  mode?: 'readonly' | 'interactive' | 'score';
  count?: number;
  size?: number;
  onChange?: (rating: number) => void;
  enableHaptics?: boolean;
  filledColor?: string;
  emptyColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** A row of stars, to show a rating or to give one. */
export const CoreStarRating = memo(function CoreStarRating({
  value = 0,
  mode = 'readonly',
  count = 5,
  size = 40,
  onChange,
  enableHaptics = true,
  filledColor = palettes.Mustard[500],
  emptyColor,
  style,
}: CoreStarRatingProps) {
  const { styles } = useStyles(createCoreStarRatingStyles);
  const { colorMode } = useCoreConfig();
  const restColor = emptyColor ?? palettes.Gray[colorMode === 'dark' ? 600 : 300];

  const filled = Math.max(0, Math.min(count, value));
  const [change, setChange] = useState({ from: filled, to: filled });
  if (change.to !== filled) setChange({ from: change.to, to: filled });

  const isScore = mode === 'score';
  const stars = Array.from({ length: isScore ? Math.floor(filled) : count }, (_, index) => index + 1);
  if (mode === 'interactive') {
    return (
      <View style={[styles.row, style]}>
        {stars.map((star) => (
          <AnimatedStar
            key={star}
            number={star}
            change={change}
            size={size}
            filledColor={filledColor}
            emptyColor={restColor}
            enableHaptics={enableHaptics}
            onChange={onChange}
            style={styles.star}
          />
        ))}
      </View>
    );
  }
  return (
    <View accessible role="img" aria-label={`${filled} of ${count} stars`} style={[styles.row, style]}>
      {stars.map((star) => (
        <View key={star} style={!isScore && styles.star}>
          <CoreStarFullIcon size={size} fill={star <= filled ? filledColor : restColor} />
        </View>
      ))}
    </View>
  );
});
CoreStarRating.displayName = 'CoreStarRating';

/** How long the stars take to fill or empty one after another. */
export const getStarCascadeDurationMs = (from: number, to: number) =>
  Math.max(0, Math.abs(to - from) - 1) * CASCADE_STEP + LAST_STAR_DURATION;

export const createCoreStarRatingStyles = () =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    star: { margin: spacing['spacing-4'] },
  });
