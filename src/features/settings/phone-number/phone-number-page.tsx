import type { ComponentType } from 'react';
import { type ColorValue, StyleSheet, TouchableHighlight, View } from 'react-native';

import type { DrawingProps } from '@/artwork/create-drawing';
import { EditSvg, TrashSvg } from '@/artwork/drawings';
import { navigateToAddPhoneNumberPage, navigateToRemovePhoneNumberPage } from '@/navigation/navigation';
import { useAppSelector } from '@/store/hooks';
import { selectCurrentUserPhoneNumber } from '@/store/profile/profile-selectors';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useClosePage } from '@/ui/use-close-page';
import { useStyles } from '@/ui/use-styles';

import { Separator } from '../separator';
import { SettingsScreen } from '../settings-screen';
import { maskPhoneNumber } from './mask-phone-number';

const TEXTS = PAGES_STRINGS['bv.PhoneNumberPage'];

/** The account's phone number, and what can be done with it. */
export function PhoneNumberPage() {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const phoneNumber = useAppSelector(selectCurrentUserPhoneNumber);
  const { closePage } = useClosePage();
  return (
    <SettingsScreen pageName="bv.PhoneNumberPage" title={TEXTS.title} contentStyle={styles.content}>
      <SectionTitle text={TEXTS.label1} />
      <CorvaneText type="body-16-semi-bold" style={styles.number}>
        {maskPhoneNumber(phoneNumber)}
      </CorvaneText>
      <SectionTitle text={TEXTS.label2} />
      <ActionRow
        text={TEXTS.action1}
        color={commonColor[colorScheme].text.primary}
        icon={EditSvg}
        onPress={() => void navigateToAddPhoneNumberPage({ props: { type: 'change' } })}
      />
      <Separator />
      <ActionRow
        text={TEXTS.action2}
        color={commonColor.light.error.primary}
        icon={TrashSvg}
        onPress={() => void navigateToRemovePhoneNumberPage({ props: { onRemovePhoneNumber: closePage } })}
      />
    </SettingsScreen>
  );
}

function SectionTitle({ text }: { text: string }) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <CorvaneText type="body-16-semi-bold" role="heading" style={styles.sectionTitle}>
      {text}
    </CorvaneText>
  );
}

type ActionRowProps = { text: string; color: ColorValue; icon: ComponentType<DrawingProps>; onPress: () => void };

function ActionRow({ text, color, icon: Icon, onPress }: ActionRowProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  return (
    <TouchableHighlight
      accessibilityRole="button"
      underlayColor={commonColor[colorScheme].surfaces.underground}
      onPress={onPress}
    >
      <View style={styles.row}>
        <CorvaneText type="body-16-regular" style={{ color }}>
          {text}
        </CorvaneText>
        <Icon width={24} height={24} fill={color} />
      </View>
    </TouchableHighlight>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    content: { paddingTop: spacing.l, paddingBottom: spacing.xxxxl },
    sectionTitle: {
      marginTop: spacing.m,
      marginHorizontal: spacing.l,
      textTransform: 'uppercase',
      color: text.secondary,
    },
    number: { marginHorizontal: spacing.l, color: text.primary },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingVertical: spacing.s,
      paddingHorizontal: spacing.l,
    },
  });
};
