import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableHighlight, View, type ViewStyle } from 'react-native';

import { CaretRightSvg } from '@/artwork/drawings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

type SettingsOptionProps = {
  /** A text gets the row's own look, a view stays as it is. */
  title: ReactNode;
  onPress?: () => void;
  /** 20 by 20. */
  icon?: ReactNode;
  /** Ends the row in a caret. */
  expandable?: boolean;
  /** Under the row, outside its touch area. */
  subtitle?: string;
  textStyle?: StyleProp<TextStyle>;
  subtitleStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  iconContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A row of the settings, with a line under it. */
export function SettingsOption({
  title,
  onPress,
  icon,
  expandable = false,
  subtitle,
  textStyle,
  subtitleStyle,
  containerStyle,
  iconContainerStyle,
  testID,
}: SettingsOptionProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { surfaces, text } = commonColor[colorScheme];
  return (
    <View style={[styles.container, containerStyle]} testID={testID}>
      <TouchableHighlight accessibilityRole="button" underlayColor={surfaces.surface} onPress={onPress}>
        <View style={styles.row}>
          <View style={styles.titleGroup}>
            <View style={[styles.icon, iconContainerStyle]}>{icon}</View>
            {typeof title === 'string' ? (
              <CorvaneText type="heading-16-semi-bold" style={[styles.title, textStyle]}>
                {title}
              </CorvaneText>
            ) : (
              title
            )}
          </View>
          {expandable && (
            <View style={styles.caret}>
              <CaretRightSvg width={20} height={20} fill={text.primary} />
            </View>
          )}
        </View>
      </TouchableHighlight>
      {Boolean(subtitle) && <CorvaneText style={[styles.subtitle, subtitleStyle]}>{subtitle}</CorvaneText>}
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    container: { borderBottomWidth: 1, borderBottomColor: surfaces.underground },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingVertical: spacing.m,
      paddingHorizontal: spacing.l,
    },
    titleGroup: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
    icon: { width: 20, alignItems: 'center', marginRight: spacing.xxs },
    title: { flexShrink: 1, paddingLeft: spacing.s, textTransform: 'capitalize', color: text.primary },
    caret: { width: 20, alignItems: 'center' },
    subtitle: { marginLeft: spacing.l, color: text.primary },
  });
};
