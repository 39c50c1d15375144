/*
 * Supplies the texts and buttons of the rating prompts, which RateAppAlertPage and
 * TrustPilotReviewPage place in their cards. RateAppContent and RateAppFooter must be given the
 * same type, since each picks its own variant by it. Two of the types lead to an invitation with a
 * main and a quiet button; the third shows the stars. Nothing here closes an alert or logs an
 * event: the answers go to the callbacks, and the page decides what follows.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ExternalSvg, RatingStarFullSvg } from '@/artwork/drawings';
import { FEEDBACK_PAGES } from '@/foundation/build/app-keys';
import { openLinkInAppBrowser } from '@/foundation/use-open-link-in-browser';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { SecondaryButton } from '@/ui/buttons/secondary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { DialogTitle } from '@/ui/dialog';
import { ALERT_PRIMARY_BUTTON_WIDTH } from '@/ui/templates/alert/alert-layout';
import { useStyles } from '@/ui/use-styles';

import { StarRow } from '../star-row';
import { TeamMessage } from '../team-message';

/**
 * `void` drops the promise, so pages can hand this to `closing.leave` as a plain callback.
 */
export const openImproveForm = () => void openLinkInAppBrowser(FEEDBACK_PAGES.improve);

/** Anything else shows the stars. */
export type RateAppType = 'rate' | 'improve' | 'rate-to-store';

const { content: CONTENT, buttons: BUTTONS } = PAGES_STRINGS['bv.RateAppAlertPage'];

type RateAppContentProps = {
  /**
   * Has to match the type given to RateAppFooter, or the question and the buttons won't belong
   * together.
   */
  type: RateAppType;
  /** Takes the place of the question above the stars. */
  rateModal?: { title1: string; title2: string; description: string };
};

export function RateAppContent({ type, rateModal }: RateAppContentProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  // Returns before `rateModal` is looked at, so a replaced question has no effect on this variant.
  if (type === 'improve') {
    const { title, description } = CONTENT.improve;
    const color = commonColor[colorScheme].warning.background;
    return <TeamMessage title={title} titleType="heading-20-semi-bold" text={description} color={color} />;
  }
  const isForStore = type === 'rate-to-store';
  // With `rateModal`, the two title parts are joined by a space: "Enjoying" and "the app?" become
  // "Enjoying the app?". Without it, both texts come from the standard strings. The fallback after
  // `??` is for a missing `rateModal`; an empty description would be kept as it is.
  const question = {
    title: rateModal ? `${rateModal.title1} ${rateModal.title2}` : CONTENT.rate.title1,
    description: rateModal?.description ?? CONTENT.rate.description,
  };
  // The store variant has fixed texts too, so the question built above counts for the stars alone.
  const { title, description } = isForStore ? CONTENT.rateToStore : question;
  return (
    <View style={styles.texts}>
      <DialogTitle type={isForStore ? 'heading-28-semi-bold' : 'heading-24-semi-bold'} style={styles.title}>
        {title}
      </DialogTitle>
      <CorvaneText type={isForStore ? 'heading-20-regular' : 'heading-16-regular'} style={styles.description}>
        {description}
      </CorvaneText>
    </View>
  );
}

type RateAppFooterProps = {
  /**
   * Decides which callbacks can fire: `improve` uses help and no thanks, `rate-to-store` uses OK
   * and no thanks, and `rate` uses the stars and maybe next time. The optional ones may be left
   * out by a page that never shows their variant.
   */
  type: RateAppType;
  onHelpPress?: () => void;
  onNoThanksPress?: () => void;
  onOkSurePress?: () => void;
  onMaybeNextTimePress?: () => void;
  onStarsPress: (stars: number) => void;
};

export function RateAppFooter({
  type,
  onHelpPress,
  onNoThanksPress,
  onOkSurePress,
  onMaybeNextTimePress,
  onStarsPress,
}: RateAppFooterProps) {
  const { styles } = useStyles(createStyleSheet);
  if (type === 'improve' || type === 'rate-to-store') {
    // Both variants share one layout. They differ in their strings and in the callback of the main
    // button, while a refusal is `onNoThanksPress` in both.
    const isForStore = type === 'rate-to-store';
    const { primary, secondary } = isForStore ? BUTTONS.rateToStore : BUTTONS.improve;
    return (
      <OutsideInvitation
        helpText={primary}
        refusalText={secondary}
        onHelpPress={isForStore ? onOkSurePress : onHelpPress}
        onRefusalPress={onNoThanksPress}
      />
    );
  }
  return (
    <View style={styles.footer}>
      <RateAppStars onStarsPress={onStarsPress} />
      <SecondaryButton text={BUTTONS.rate.secondary} textStyle={styles.quietText} onPress={onMaybeNextTimePress} />
    </View>
  );
}

/**
 * Kept free of the rating types, so that another prompt can supply its own words and callbacks.
 */
type OutsideInvitationProps = {
  helpText: string;
  refusalText: string;
  onHelpPress?: () => void;
  onRefusalPress?: () => void;
};

/** The way to a page outside the app, and the way out. */
export function OutsideInvitation({ helpText, refusalText, onHelpPress, onRefusalPress }: OutsideInvitationProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  return (
    <View style={styles.footer}>
      <View style={styles.mainButton}>
        <PrimaryButton
          widthType="auto"
          text={helpText}
          containerStyle={styles.mainButtonBox}
          rightComponent={<ExternalSvg fill={commonColor[colorScheme].text.inverted} />}
          onPress={onHelpPress}
        />
      </View>
      <SecondaryButton text={refusalText} onPress={onRefusalPress} />
    </View>
  );
}

/** Takes one answer, and no other after it. */
export function RateAppStars({ onStarsPress }: Pick<RateAppFooterProps, 'onStarsPress'>) {
  const { styles } = useStyles(createStyleSheet);
  // Undefined until a star is chosen; afterwards it keeps the chosen stars filled.
  const [rating, setRating] = useState<number>();
  // A ref, because it changes at once. Two quick presses can both run before the next render, and
  // the second would still see the old `rating` state. The flag lives as long as the component, so
  // a newly mounted row takes an answer again.
  const hasChosen = useRef(false);

  // If 4 is pressed and then 2, the row stays at 4 and `onStarsPress` gets 4 alone. The flag is
  // set before the callback runs, so a press during the callback is ignored as well.
  function choose(stars: number) {
    if (hasChosen.current) return;
    hasChosen.current = true;
    setRating(stars);
    onStarsPress(stars);
  }
  return (
    <StarRow
      label={CONTENT.rate.description}
      rating={rating}
      onChoose={choose}
      renderStar={(isFilled) => <RatingStarFullSvg fill={isFilled ? undefined : commonColor.transparent} />}
      style={styles.stars}
    />
  );
}

/**
 * The stars and the main button share one width, which keeps the footers aligned when a page
 * changes from one to the other.
 */
const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    texts: { gap: spacing.xs, paddingHorizontal: spacing.xl },
    title: { textAlign: 'center', color: text.primary },
    description: { textAlign: 'center', color: text.secondary },
    footer: { alignItems: 'center', gap: spacing.m },
    mainButton: { width: ALERT_PRIMARY_BUTTON_WIDTH },
    mainButtonBox: { paddingHorizontal: 0 }, // a small screen has no room to spare
    quietText: { color: text.disabled },
    stars: { width: ALERT_PRIMARY_BUTTON_WIDTH, gap: spacing.xxs },
  });
};
