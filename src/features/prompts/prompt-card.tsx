/*
 * Draws the card that the opinion alerts share, and the coloured header at its top. PromptCard
 * joins the caller's closing state to AlertTemplate, so that the template and the caller's own
 * buttons leave through one object. PromptHeader clips a huge circle to a low field to get its
 * arch, and ImproveHeader is a ready-made use of it. The measures further down depend on each
 * other, so change them together.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SignatureSvg } from '@/artwork/drawings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { AlertTemplate, type AlertTemplateProps } from '@/ui/templates/alert/alert-template';
import type { useAlertClosing } from '@/ui/templates/alert/use-alert-closing';
import { useStyles } from '@/ui/use-styles';

type PromptCardProps = Pick<AlertTemplateProps, 'disableBackdropClose' | 'footer' | 'children'> & {
  /**
   * Owned by the caller, because its buttons call `leave` on the same object whose `fade` and
   * `leaveOnce` go to the template here.
   */
  closing: ReturnType<typeof useAlertClosing>;
};

/** The frame of an alert that asks for an opinion. It begins with a `PromptHeader`, across its whole width. */
export function PromptCard({ closing, ...props }: PromptCardProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <AlertTemplate
      {...props}
      fadeValRef={closing.fade}
      leaveOnce={closing.leaveOnce}
      disableCloseButton
      bodySectionStyle={styles.card}
    />
  );
}

type PromptHeaderProps = {
  color: string;
  /** Half of it hangs below the coloured field. */
  icon?: ReactNode;
  /** Within the coloured field. */
  badge?: ReactNode;
};

/** A flat coloured arch, hung from the card's upper edge. */
export function PromptHeader({ color, icon, badge }: PromptHeaderProps) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View style={[styles.header, icon !== undefined && styles.headerWithIcon]}>
      <View style={styles.field}>
        <View style={[styles.disc, { backgroundColor: color }]} />
        {badge}
      </View>
      {icon && <View style={styles.icon}>{icon}</View>}
    </View>
  );
}

/** Above the question what to improve. */
export function ImproveHeader() {
  const { colorScheme } = useStyles();
  const { warning, text } = commonColor[colorScheme];
  return <PromptHeader color={warning.background} icon={<SignatureSvg fill={text.primary} />} />;
}

/**
 * Diameter of the circle, which stands on the field's lower edge. On a card 320 wide its edge has
 * risen by 480 − √(480² − 160²) ≈ 27 at the sides, still within the field's 48. Beyond a width of
 * about 418 the sides would stay bare.
 */
const DISC_SIZE = 960;
const FIELD_HEIGHT = 48;
/**
 * The icon starts at 48 − 24 = 24 and ends at 72, so its middle lies on the field's lower edge.
 * Nothing here resizes the drawing, so it has to be this high itself.
 */
const ICON_SIZE = 48;

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    card: { paddingTop: 0, paddingHorizontal: 0, backgroundColor: commonColor[colorScheme].surfaces.surface },
    header: { alignItems: 'center', height: FIELD_HEIGHT + spacing.xl },
    headerWithIcon: { height: FIELD_HEIGHT + ICON_SIZE / 2 + spacing.m },
    field: {
      width: '100%',
      height: FIELD_HEIGHT,
      alignItems: 'center',
      justifyContent: 'flex-end',
      overflow: 'hidden',
    },
    disc: {
      position: 'absolute',
      bottom: 0,
      left: '50%',
      width: DISC_SIZE,
      height: DISC_SIZE,
      marginLeft: -DISC_SIZE / 2,
      borderRadius: DISC_SIZE / 2,
    },
    icon: { position: 'absolute', top: FIELD_HEIGHT - ICON_SIZE / 2 },
  });
