import { StyleSheet, View } from 'react-native';

import { AppIconDefaultSvg, AppIconEternalFlameSvg, AppIconRetroSvg, AppIconWildfireSvg } from '@/artwork/drawings';
import { changeAppIcon } from '@/foundation/device/change-app-icon';
import type { AppIcon } from '@/foundation/enumerations';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { SecondaryButton } from '@/ui/buttons/secondary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { DialogTitle } from '@/ui/dialog';
import { AlertTemplate } from '@/ui/templates/alert/alert-template';
import { useClosePage } from '@/ui/use-close-page';
import { useStyles } from '@/ui/use-styles';

type ChangeAppIconAlertProps = { appIcon: AppIcon };

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.ChangeAppIconAlert': ChangeAppIconAlertProps;
  }
}

const TEXTS = PAGES_STRINGS['bv.ChangeAppIconAlert'];

/** Asks before the phone's launcher shows another icon. */
export function ChangeAppIconAlert({ appIcon }: ChangeAppIconAlertProps) {
  const { styles } = useStyles(createStyleSheet);
  const { closePage, leaveOnce } = useClosePage();
  const leave = (step?: () => unknown) =>
    leaveOnce(() => {
      void step?.();
      closePage();
    });

  return (
    <AlertTemplate leaveOnce={leaveOnce} bodySectionStyle={styles.card}>
      <View style={styles.content}>
        <IconPreview appIcon={appIcon} />
        <DialogTitle type="heading-28-semi-bold" style={styles.title}>
          {TEXTS.title}
        </DialogTitle>
        <CorvaneText type="heading-20-regular" style={styles.description}>
          {TEXTS.description}
        </CorvaneText>
        <PrimaryButton
          text={TEXTS.cta}
          widthType="auto"
          outerContainerStyle={styles.buttonBox}
          containerStyle={styles.button}
          onPress={() => leave(() => changeAppIcon(appIcon))}
        />
        <SecondaryButton text={COMMON_STRINGS.cancel} onPress={() => leave()} />
      </View>
    </AlertTemplate>
  );
}

function IconPreview({ appIcon }: ChangeAppIconAlertProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const outline = { width: 119, height: 128, strokeWidth: 2, stroke: commonColor[colorScheme].text.primary };
  switch (appIcon) {
    case 'default':
      return <AppIconDefaultSvg width={128} height={128} style={styles.icon} />;
    case 'wildfire':
      return <AppIconWildfireSvg {...outline} strokeOpacity={0.4} />;
    case 'eternal_flame':
      return <AppIconEternalFlameSvg {...outline} strokeOpacity={0.1} />;
    case 'retro':
      return <AppIconRetroSvg width={128} height={128} style={styles.icon} />;
    default:
      return null;
  }
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    card: { backgroundColor: surfaces.surface },
    content: { alignItems: 'center', gap: spacing.m },
    icon: { borderRadius: 32, overflow: 'hidden' },
    title: { textAlign: 'center', color: text.primary },
    description: { textAlign: 'center', color: text.secondary },
    buttonBox: { width: 'auto' },
    button: { width: 'auto', borderRadius: borderRadius.large },
  });
};
