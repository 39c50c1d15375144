import { StyleSheet, View } from 'react-native';

import { CheckSvg } from '@/artwork/drawings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { DialogTitle } from '@/ui/dialog';
import { useStyles } from '@/ui/use-styles';

type DeleteSuccessProps = { title: string; description: string; buttonTitle: string; onContinuePress: () => void };

export function DeleteSuccess({ title, description, buttonTitle, onContinuePress }: DeleteSuccessProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View style={styles.container}>
      <CheckSvg height={45} fill={commonColor.light.success.primary} />
      <DialogTitle type="heading-18-semi-bold" style={styles.title}>
        {title}
      </DialogTitle>
      <CorvaneText type="body-16-regular" style={styles.description}>
        {description}
      </CorvaneText>
      <PrimaryButton text={buttonTitle} widthType="auto" onPress={onContinuePress} />
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    container: { alignItems: 'center', gap: spacing.m },
    title: { textAlign: 'center', color: text.primary },
    description: { textAlign: 'center', color: text.secondary },
  });
};
