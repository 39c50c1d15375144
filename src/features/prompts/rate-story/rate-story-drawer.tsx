/*
 * Shows the rating of a story in a bottom sheet whose content, height and footer follow
 * `rating.step`. The answers and the steps live in `useStoryRating`; the sheet only displays them
 * and passes presses on. The handlers that close it here all go through `onCloseBottomSheet`,
 * which gives `sendRating` to `leave`, so an answer is handed over at the end and not at the press
 * of a star. Steps 1 and 2 ask, and one of the two third steps gives thanks or invites to the
 * store.
 */
import type { Story } from '@corvane/contract/story';
import { BottomSheetScrollView, type BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { RateStoryStarsLottie } from '@/artwork/animations';
import { HeartFullSvg } from '@/artwork/drawings';
import { LottiePlayer } from '@/artwork/lottie-player';
import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { getPageBottomPadding } from '@/ui/buttons/page-paddings';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { SecondaryButton } from '@/ui/buttons/secondary-button';
import { CorvaneText } from '@/ui/corvane-text';
import { DialogTitle } from '@/ui/dialog';
import { FocusedHeading } from '@/ui/focused-heading';
import { RateApp } from '@/ui/rate-app';
import { useBottomSheetSeparator } from '@/ui/scroll/use-bottom-sheet-separator';
import { DRAWER_HORIZONTAL_PADDING } from '@/ui/sheet/drawer-layout';
import { DrawerTemplate } from '@/ui/templates/drawer/drawer-template';
import { useDrawerClosing } from '@/ui/templates/drawer/use-drawer-closing';
import { useCloseIfForgotten } from '@/ui/use-close-if-forgotten';
import { useStyles } from '@/ui/use-styles';

import { GivenStars } from '../star-row';
import { RatingQuestion, renderStoryStar } from './rating-question';
import { type RatingStep, useStoryRating } from './use-story-rating';

/**
 * The type promises a story, but the drawer still checks for it at run time.
 */
type RateStoryDrawerProps = { story: Story };

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.RateStoryDrawer': RateStoryDrawerProps;
  }
}

const TEXTS = PAGES_STRINGS['bv.RateStoryDrawer'];

/** Asks how a story was that has just been finished. */
export function RateStoryDrawer({ story }: RateStoryDrawerProps) {
  // Called before the check below, since hooks must run in every render. RatingSheet is a separate
  // component for the same reason: its hooks need a story and start only when there is one.
  useCloseIfForgotten(story);
  return story && <RatingSheet story={story} />;
}

function RatingSheet({ story }: RateStoryDrawerProps) {
  const { styles } = useStyles(createStyleSheet);
  const rating = useStoryRating(story);
  const { sheetRef, leave } = useDrawerClosing();
  // Shared by the sheet's own closing, by asking later, by continuing after the thanks and by the
  // store invitation. A new way out should use it too, or the rating would not be handed over.
  const onCloseBottomSheet = () => leave(rating.sendRating);
  const { onScroll, separatorComponent } = useBottomSheetSeparator();
  const scrollView = useRef<BottomSheetScrollViewMethods>(null);
  // Reported by RatingQuestion. While the keyboard is open, the footer swaps its page padding,
  // which allows for the screen's lower inset, for a small one.
  const [isKeyboardOpen, setIsKeyboardOpen] = useState(false);
  // Only step 2 has the button. The flag also gives the content its extra room, so the two can't
  // get out of step.
  const hasSubmitButton = rating.step === 'rate-story-step-2';

  // Steps 1 and 2 share one condition, so RatingQuestion stays mounted between them and keeps its
  // local state. The sheet has a single snap point, which changes with the step.
  return (
    <DrawerTemplate
      overrideBottomSheetRef={sheetRef}
      onCloseOverride={onCloseBottomSheet}
      drawerContentDisabled={false}
      disableAdjustContentToHeight
      bottomSheetProps={{
        snapPoints: [SHEET_HEIGHTS[rating.step]],
        keyboardBehavior: 'extend',
        keyboardBlurBehavior: 'restore',
        android_keyboardInputMode: 'adjustPan',
        backgroundStyle: styles.background,
      }}
      footer={
        hasSubmitButton && (
          <View style={[styles.footer, isKeyboardOpen && styles.footerAboveKeyboard]}>
            <PrimaryButton text={TEXTS.step2.submit} onPress={rating.moveToStep3} />
          </View>
        )
      }
    >
      {separatorComponent}
      <BottomSheetScrollView
        ref={scrollView}
        onScroll={onScroll}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={[styles.content, hasSubmitButton && styles.contentAboveButton]}
      >
        {(rating.step === 'rate-story-step-1' || rating.step === 'rate-story-step-2') && (
          <RatingQuestion
            {...{ story, rating }}
            onKeyboardChange={setIsKeyboardOpen}
            scrollToEnd={() => scrollView.current?.scrollToEnd({ animated: true })}
            onAskLater={onCloseBottomSheet}
          />
        )}
        {rating.step === 'rate-story-step-3' && <Thanks rating={rating.rating} onContinue={onCloseBottomSheet} />}
        {rating.step === 'rate-story-step-3-store-rating' && <StoreInvitation onClose={onCloseBottomSheet} />}
      </BottomSheetScrollView>
    </DrawerTemplate>
  );
}

/**
 * The default covers a rating that is undefined. 0 to 2 stars get the subtitle for a low rating, 3
 * and more the one for a high rating.
 */
function Thanks({ rating = 0, onContinue }: { rating?: number; onContinue: () => void }) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { title, lowRatingSubtitle, highRatingSubtitle, continue: continueText } = TEXTS.step3;
  return (
    <>
      <GivenStars rating={rating} renderStar={renderStoryStar(colorScheme)} style={styles.stars} />
      <Titles title={title} subtitle={rating <= 2 ? lowRatingSubtitle : highRatingSubtitle} />
      <PrimaryButton text={continueText} onPress={onContinue} />
    </>
  );
}

/**
 * Closing is the callback for a successful review, and asking later closes directly. Both end in
 * the same handler, so the story's rating is handed over either way.
 */
function StoreInvitation({ onClose }: { onClose: () => void }) {
  const { styles } = useStyles(createStyleSheet);
  const { title, subtitle, helpButton } = TEXTS.step3StoreRating;
  /** Where the store can't be asked, the invitation stays. */
  const showRateApp = () => void RateApp.showInAppReview({ onRateSuccess: onClose });
  return (
    <>
      <LottiePlayer source={RateStoryStarsLottie} autoPlay loop speed={0.2} style={styles.animation} />
      <Titles title={title} subtitle={subtitle.android} />
      <PrimaryButton
        text={helpButton}
        containerStyle={styles.button}
        rightComponent={<HeartFullSvg width={24} height={24} />}
        onPress={showRateApp}
      />
      <SecondaryButton text={TEXTS.askLater} onPress={onClose} />
    </>
  );
}

/**
 * Shared by both third steps, so that their headings get the same focus handling and spacing.
 */
function Titles({ title, subtitle }: { title: string; subtitle: string }) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View style={styles.titles}>
      <FocusedHeading>
        <DialogTitle role={undefined} type="heading-24-semi-bold" style={styles.text}>
          {title}
        </DialogTitle>
      </FocusedHeading>
      <CorvaneText type="heading-16-regular" style={styles.text}>
        {subtitle}
      </CorvaneText>
    </View>
  );
}

/**
 * Taken once, when the module loads. The heights below don't follow a later rotation or resizing.
 */
const { height: startHeight } = SCREEN_DIMENSIONS_CONTROLLER;

/** A small screen needs a larger part of itself for the same content. */
const getSheetHeight = (share: number, contentHeight: number) =>
  Math.min(Math.max(share * startHeight, contentHeight), 0.9 * startHeight);

/**
 * On a screen 852 high, step 1 gets 0.6 × 852 ≈ 511, more than the 400 it needs. At 600 the share
 * is only 360, so it gets 400. At 400 the upper limit wins: 0.9 × 400 = 360, and the content
 * scrolls. Step 2 has no minimum of its own, as its share already equals the limit.
 */
const SHEET_HEIGHTS: Record<RatingStep, number> = {
  'rate-story-step-1': getSheetHeight(0.6, 400),
  'rate-story-step-2': getSheetHeight(0.9, 0),
  'rate-story-step-3': getSheetHeight(0.4, 320),
  'rate-story-step-3-store-rating': getSheetHeight(0.4, 340),
};

/**
 * Bottom padding of the content in step 2, in place of the usual one, so that the last field can
 * be scrolled clear of the submit button. It has to grow if the footer does.
 */
const ROOM_FOR_BUTTON = 140;

/**
 * `useStyles` supplies the insets as well as the scheme. The animation's height follows the
 * screen: 60 at 852, about 47 at 667, and never below 35, which is reached at a height of 497.
 */
const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    background: { backgroundColor: surfaces.background },
    content: {
      alignItems: 'center',
      gap: spacing.xl,
      paddingHorizontal: DRAWER_HORIZONTAL_PADDING,
      paddingBottom: getPageBottomPadding(insets.bottom),
    },
    contentAboveButton: { paddingBottom: ROOM_FOR_BUTTON },
    footer: {
      alignItems: 'center',
      paddingTop: spacing.xs,
      paddingBottom: getPageBottomPadding(insets.bottom),
      backgroundColor: surfaces.background,
    },
    footerAboveKeyboard: { paddingBottom: spacing.m },
    stars: { gap: spacing.s },
    animation: { width: '100%', height: Math.max((60 * startHeight) / 852, 35) },
    button: { paddingHorizontal: 0 }, // a small screen has no room to spare
    titles: { alignItems: 'center', gap: spacing.xs },
    text: { textAlign: 'center', color: text.primary },
  });
};
