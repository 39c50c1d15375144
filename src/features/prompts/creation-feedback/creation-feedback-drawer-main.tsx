import { StyleSheet, TouchableOpacity, View } from 'react-native';

import { CaretRightSvg } from '@/artwork/drawings';
import { ACTIVE_OPACITY } from '@/foundation/constants';
import { CREATION_FEEDBACK_DRAWER_STRINGS } from '@/texts/pages/feedback';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { type CreationFeedbackType, creationFeedbackTypesList } from './creation-feedback-types-list';

type CreationFeedbackDrawerMainProps = {
  onPress: (chosen: { title: string; feedbackType: CreationFeedbackType }) => void;
};

export function CreationFeedbackDrawerMain({ onPress }: CreationFeedbackDrawerMainProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  return (
    <View style={styles.list}>
      <CorvaneText type="body-16-regular" style={styles.description}>
        {CREATION_FEEDBACK_DRAWER_STRINGS.description}
      </CorvaneText>
      {creationFeedbackTypesList({ colorScheme }).map(({ Icon, text, wrapperBackgroundColor, type }) => (
        <TouchableOpacity
          key={type}
          accessibilityRole="button"
          activeOpacity={ACTIVE_OPACITY}
          onPress={() => onPress({ title: text, feedbackType: type })}
          style={styles.row}
        >
          <View style={[styles.tile, { backgroundColor: wrapperBackgroundColor }]}>
            <Icon width={20} height={20} fill={commonColor.white} />
          </View>
          <CorvaneText type="body-16-semi-bold" style={styles.text}>
            {text}
          </CorvaneText>
          <CaretRightSvg width={18} height={18} fill={commonColor[colorScheme].text.primary} />
        </TouchableOpacity>
      ))}
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    list: { gap: spacing.m },
    description: { color: text.secondary },
    row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s },
    tile: {
      width: 36,
      height: 36,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: borderRadius.small,
    },
    text: { flex: 1, color: text.primary },
  });
};
