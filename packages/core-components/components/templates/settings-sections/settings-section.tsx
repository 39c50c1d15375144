import { Children, Fragment, isValidElement, memo, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useStyles } from '../../../hooks/use-styles';
import { palettes } from '../../../tokens/palettes';
import { radius, spacing } from '../../../tokens/spacing';
import { HorizontalDelimiter } from '../../headers/horizontal-delimiter';
import { SectionTitleGroup, type SectionTitleGroupProps } from '../../section-title/section-title-group';

type SettingsSectionProps = {
  header?: SectionTitleGroupProps;
  /** Its elements are the rows; anything else is left out. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  cardStyle?: StyleProp<ViewStyle>;
};

/** Rows in a white card, with a line between each two. */
export const SettingsSection = memo(function SettingsSection({
  header,
  children,
  style,
  cardStyle,
}: SettingsSectionProps) {
  const { styles } = useStyles(createSettingsSectionStyles);
  const rows = Children.toArray(children).filter((child) => isValidElement(child));
  return (
    <View style={[styles.container, style]}>
      {header && <SectionTitleGroup {...header} style={styles.header} />}
      <View style={[styles.card, cardStyle]}>
        {rows.map((row, index) => (
          <Fragment key={index}>
            {index > 0 && <HorizontalDelimiter style={styles.delimiter} />}
            {row}
          </Fragment>
        ))}
      </View>
    </View>
  );
});
SettingsSection.displayName = 'SettingsSection';

export const createSettingsSectionStyles = () =>
  StyleSheet.create({
    container: { width: '100%' },
    header: { marginBottom: spacing['spacing-16'] },
    card: {
      paddingHorizontal: spacing['card-padding-x'],
      paddingVertical: spacing['card-padding-y'],
      borderRadius: radius['radius-card'],
      backgroundColor: palettes.white,
    },
    delimiter: { marginVertical: spacing['spacing-8'] },
  });
