import { StyleSheet, View } from 'react-native';

import { MessageTipSvg } from '@/artwork/drawings';
import { FEEDBACK_PAGES } from '@/foundation/build/app-keys';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import type { CorvaneTextType } from '@/theme/corvane-typography';
import { borderRadius, spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { DialogTitle } from '@/ui/dialog';
import { BlurProgressAvatar } from '@/ui/images/blur-progress-avatar';
import { useStyles } from '@/ui/use-styles';

type TeamMessageProps = { title: string; titleType: CorvaneTextType; text: string; color: string };

const PHOTO_SIZE = { diameter: 32 };

/** What a member of the product team says, in a speech bubble beside the photo. */
export function TeamMessage({ title, titleType, text, color }: TeamMessageProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View style={styles.row}>
      <BlurProgressAvatar photo={FEEDBACK_PAGES.teamPhoto} sizePropsOverride={PHOTO_SIZE} />
      <View style={styles.speech}>
        <View style={styles.tip}>
          <MessageTipSvg fill={color} />
        </View>
        <View style={[styles.bubble, { backgroundColor: color }]}>
          <DialogTitle type={titleType} style={styles.title}>
            {title}
          </DialogTitle>
          <CorvaneText type="subtext-14-regular" style={styles.text}>
            {text}
          </CorvaneText>
        </View>
      </View>
    </View>
  );
}

const TIP_REACH = 12;

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.xxs, paddingHorizontal: spacing.m },
    speech: { flex: 1, paddingLeft: TIP_REACH },
    tip: { position: 'absolute', left: 0, bottom: 0 },
    bubble: { gap: spacing.xs, padding: spacing.m, borderRadius: borderRadius.medium },
    title: { color: text.primary },
    text: { color: text.secondary },
  });
};
