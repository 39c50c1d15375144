/*
 * Leads from a star rating to one of two follow-ups inside the same alert. The `scene` state picks
 * header, content and footer together: it starts at the stars, and a choice moves it on after a
 * short delay. From there the buttons leave through `closing.leave`, either to a page outside the
 * app or with a logged refusal. The card itself stays mounted throughout, and only what is inside
 * it fades from scene to scene.
 */
import { openAddress } from '@corvane/platform/open-address';
import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';

import { StarIcon } from '@/artwork/drawings';
import { FEEDBACK_PAGES } from '@/foundation/build/app-keys';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useAlertClosing } from '@/ui/templates/alert/use-alert-closing';
import { useStyles } from '@/ui/use-styles';
import { useTimers } from '@/ui/use-timers';

import { ImproveHeader, PromptCard, PromptHeader } from '../prompt-card';
import { openImproveForm, RateAppContent, RateAppFooter } from './rate-app-parts';
import { TrustPilotReviewContent, TrustPilotReviewFooter } from './trust-pilot-review-parts';

/**
 * `rate` and `improve` are also types of RateAppContent and RateAppFooter, so those scenes are
 * passed straight on. The third has parts of its own.
 */
type ReviewScene = 'rate' | 'improve' | 'trustpilot-rate';

/**
 * The lowest rating that leads to the review: 4 and 5 go there, 1 to 3 go to `improve`.
 */
const STARS_FOR_REVIEW = 4;
/** The chosen stars stay a moment. */
const SCENE_DELAY_MS = 500;

/**
 * Replaces the standard question above the stars; RateAppContent ignores it in the `improve`
 * scene.
 */
const { rateModal } = PAGES_STRINGS['bv.TrustPilotReviewPage'];

const log = (event: string, properties = {}) => Analytics.logEvent(event, properties, ['amplitude']);

/** Whoever likes the app may say so on a review site; the others may say what to improve. */
export function TrustPilotReviewPage() {
  const [scene, setScene] = useState<ReviewScene>('rate');
  const closing = useAlertClosing();
  const { later } = useTimers();
  const {
    trustPilotRateAlertAppeared,
    giveRateTrustPilotRateModal,
    giveRateTrustPilotModal,
    maybeLaterCancelTrustPilotScene,
  } = Events.trustPilotReview;
  // The arrow hands the result of `log` back to React, which accepts only undefined or a cleanup
  // function from an effect.
  useEffect(() => log(trustPilotRateAlertAppeared), [trustPilotRateAlertAppeared]);

  // The rating is logged at once, but the scene waits 500 ms so that the filled stars can be seen.
  // RateAppStars takes a single answer, so no second timer can start from the same row.
  function onStarsPress(stars: number) {
    log(giveRateTrustPilotRateModal, { location: 'rate', stars });
    later(() => setScene(stars >= STARS_FOR_REVIEW ? 'trustpilot-rate' : 'improve'), SCENE_DELAY_MS);
  }
  // Serves the quiet button of all three scenes. `location` tells them apart: refusing after 3
  // stars logs `improve`, refusing before any choice logs `rate`.
  const refuse = () => closing.leave(() => log(maybeLaterCancelTrustPilotScene, { location: scene }));
  const onSharePressTrustPilot = () =>
    closing.leave(() => {
      // The opening isn't awaited and a rejection is swallowed, so the event below is logged even
      // if the page couldn't be opened.
      void openAddress(FEEDBACK_PAGES.review).catch(() => undefined);
      log(giveRateTrustPilotModal);
    });

  // A constant, so TypeScript also narrows `scene` by it: in the other branch only `rate` and
  // `improve` are left, which RateAppFooter accepts as its type.
  const isReview = scene === 'trustpilot-rate';
  return (
    <PromptCard
      closing={closing}
      footer={
        <Fading key={scene}>
          {isReview ? (
            <TrustPilotReviewFooter onSharePress={onSharePressTrustPilot} onLaterPress={refuse} />
          ) : (
            <RateAppFooter
              type={scene}
              onStarsPress={onStarsPress}
              onMaybeNextTimePress={refuse}
              onNoThanksPress={refuse}
              onHelpPress={() => closing.leave(undefined, openImproveForm)}
            />
          )}
        </Fading>
      }
    >
      <Fading key={scene}>
        <TrustPilotReviewHeader type={scene} />
        {isReview ? <TrustPilotReviewContent /> : <RateAppContent type={scene} rateModal={rateModal} />}
      </Fading>
    </PromptCard>
  );
}

/**
 * Used with the scene as its key. A new key makes React replace the view instead of updating it,
 * and only then do the entering and exiting animations run.
 */
const Fading = ({ children }: { children: ReactNode }) => (
  <Animated.View entering={FadeIn.duration(250)} exiting={FadeOut.duration(200)} style={styles.scene}>
    {children}
  </Animated.View>
);

function TrustPilotReviewHeader({ type }: { type: ReviewScene }) {
  const { colorScheme } = useStyles();
  if (type === 'improve') return <ImproveHeader />;
  const { background } = commonColor[colorScheme].streak.active;
  // The badge is `false` in the `rate` scene, which React draws as nothing. The colour stays the
  // same from the stars to the review.
  return <PromptHeader color={background} badge={type === 'trustpilot-rate' && <ProductBadge />} />;
}

function ProductBadge() {
  const { colorScheme } = useStyles();
  return (
    <View style={styles.badge}>
      <StarIcon />
      <CorvaneText
        type="subtext-12-semi-bold"
        style={{ letterSpacing: 0.24, color: commonColor[colorScheme].text.primary }}
      >
        Corvane
      </CorvaneText>
    </View>
  );
}

/**
 * Can be created once for the module, as it holds no themed colour; those are set inline where
 * they are needed.
 */
const styles = StyleSheet.create({
  scene: { width: '100%' },
  badge: { flexDirection: 'row', alignItems: 'center', gap: spacing.xxs, marginBottom: spacing.xs },
});
