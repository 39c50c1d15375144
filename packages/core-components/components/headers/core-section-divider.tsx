import { LinearGradient } from 'expo-linear-gradient';
import { memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useStyles } from '../../hooks/use-styles';
import { palettes } from '../../tokens/palettes';
import { spacing } from '../../tokens/spacing';
import { CoreCaretRightIcon } from '../icons/core-icons';

export const defaultSectionDividerColor = palettes.Gray[200];

type CoreSectionDividerProps = {
  showMiddleElement?: boolean;
  color?: string;
  /** Takes the place of the caret; null leaves the place empty. */
  customMiddleElement?: ReactNode;
  middleElementWrapperStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
};

/** A thin line that fades out at both ends. */
export const CoreSectionDivider = memo(function CoreSectionDivider({
  showMiddleElement = false,
  color = defaultSectionDividerColor,
  customMiddleElement,
  middleElementWrapperStyle,
  style,
}: CoreSectionDividerProps) {
  const { styles } = useStyles(createCoreSectionDividerStyles);
  if (!showMiddleElement) {
    return (
      <LinearGradient
        colors={['transparent', color, 'transparent']}
        locations={[0, 0.5, 1]}
        start={LEFT}
        end={RIGHT}
        style={[styles.divider, style]}
      />
    );
  }
  return (
    <View style={[styles.divider, style]}>
      <LinearGradient colors={['transparent', color]} start={LEFT} end={RIGHT} style={styles.halfLine} />
      <View style={[styles.middle, middleElementWrapperStyle]}>
        {customMiddleElement === undefined ? (
          <View style={styles.caret}>
            <CoreCaretRightIcon size={16} color={color} strokeWidth={2} />
          </View>
        ) : (
          customMiddleElement
        )}
      </View>
      <LinearGradient colors={[color, 'transparent']} start={LEFT} end={RIGHT} style={styles.halfLine} />
    </View>
  );
});
CoreSectionDivider.displayName = 'CoreSectionDivider';

const LEFT = { x: 0, y: 0.5 };
const RIGHT = { x: 1, y: 0.5 };

export const createCoreSectionDividerStyles = () =>
  StyleSheet.create({
    divider: {
      width: '100%',
      height: 1,
      marginVertical: spacing['spacing-16'],
      flexDirection: 'row',
      justifyContent: 'center',
      alignItems: 'center',
      gap: spacing['spacing-4'],
    },
    halfLine: { flex: 1, height: 1, borderRadius: 9999 },
    middle: { height: '100%', justifyContent: 'center', alignItems: 'center' },
    caret: { transform: [{ rotate: '90deg' }] },
  });
