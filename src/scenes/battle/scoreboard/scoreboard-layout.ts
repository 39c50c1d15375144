/*
 * Holds the measures and styles that the scoreboard and its clock share. Sizes of portraits and
 * labels are shares of the screen width, while the score bar and what stands on it have fixed
 * sizes. Most parts are placed absolutely inside a container of fixed height, so they don't push
 * each other, and zIndex decides what lies on top: names 5, exit button 20, developer buttons
 * 1000.
 */
import { StyleSheet } from 'react-native';

import { SCREEN_DIMENSIONS_CONTROLLER, SCREEN_HEADER_MARGIN } from '@/foundation/constants';
import { QUIZZES_SCENE_PROGRESS_BAR_HEIGHT } from '@/scenes/quiz/quiz-scene-layout';
import { commonColor } from '@/theme/common-color';
import { corvaneTypography } from '@/theme/corvane-typography';
import { scaleToFontSettings } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';

/**
 * Read once when the module loads, so all sizes derived from it stay as they were at that moment.
 */
const SCREEN_WIDTH = SCREEN_DIMENSIONS_CONTROLLER.width;
/**
 * On a screen 400 wide a portrait is 160 wide and 80 high, and the two leave 80 between them.
 */
const AVATAR_WIDTH = 0.4 * SCREEN_WIDTH;

/**
 * The fills keep 4 from the top and bottom of this height, which leaves them 12 high.
 */
const PROGRESS_BAR_HEIGHT = 20;
/**
 * Shared by the trapezoid and the figures on it, so that they stay aligned. Borders count towards
 * the width: the lower edge is 200 long, the upper one 200 - 2 * 30 = 140.
 */
const SCORES_WIDTH = 200;
/**
 * Equal to the default size of CircularProgress, which the clock uses without passing one, so the
 * two have to change together. To centre the clock, onBarCentre starts it at the middle and moves
 * it back by half its width, 28. With a rise of 38 it reaches from 38 above the bar's top to 18
 * below it.
 */
const TIMER_SIZE = 56;

/**
 * Without "as const" the position would widen to string, which the style types don't accept.
 */
const fullWidth = { position: 'absolute', left: 0, right: 0 } as const;
/** Of a box that stands on the middle of the score bar, `rise` above its top. */
const onBarCentre = (width: number, rise: number) =>
  ({ position: 'absolute', left: '50%', marginLeft: -width / 2, width, top: -rise }) as const;

/**
 * Leaves the side open; each style that spreads it adds left or right. Overrides have to follow
 * the spread, as the placeholder's width and height do.
 */
const portrait = {
  position: 'absolute',
  bottom: spacing.m,
  width: AVATAR_WIDTH,
  height: AVATAR_WIDTH / 2,
} as const;
/**
 * On a screen 400 wide this is 0.48 * 160 = 76.8, a little less than the portrait's height of 80.
 */
const PLACEHOLDER_SIZE = 0.48 * AVATAR_WIDTH;
/**
 * The container is the progress bar height plus 54 high, so the names begin 10 below its lower
 * edge.
 */
const label = { position: 'absolute', top: QUIZZES_SCENE_PROGRESS_BAR_HEIGHT + 64, zIndex: 5, flexShrink: 1 } as const;
/**
 * Fixed at the right, so a wider label reaches further to the left. In a multiplayer battle it
 * gets 0.6 of the screen instead of 0.35, which is 240 instead of 140 on a screen 400 wide.
 */
const opponentLabel = { ...label, right: spacing.l, alignItems: 'flex-end' } as const;

/** The header of a match: pictures and names of both sides, their scores, the clock and a row for the questions. */
export const createStyleSheet = () =>
  StyleSheet.create({
    container: {
      ...fullWidth,
      top: 0,
      zIndex: 10,
      height: QUIZZES_SCENE_PROGRESS_BAR_HEIGHT + 54,
      alignItems: 'center',
      paddingTop: SCREEN_HEADER_MARGIN,
      paddingHorizontal: spacing.l,
    },

    userImage: { ...portrait, left: 0 },
    userPlaceholder: { ...portrait, left: spacing.l, width: PLACEHOLDER_SIZE, height: PLACEHOLDER_SIZE },
    opponentImage: { ...portrait, right: 0 },

    userLabelContainer: {
      ...label,
      left: spacing.l,
      width: 0.35 * SCREEN_WIDTH,
      flexDirection: 'row',
      alignItems: 'center',
    },
    opponentNameContainer: { ...opponentLabel, width: 0.35 * SCREEN_WIDTH },
    multiplayerOpponentNameContainer: { ...opponentLabel, width: 0.6 * SCREEN_WIDTH },
    labelText: { color: commonColor.white, lineHeight: scaleToFontSettings(18) },
    opponentLabelText: { textAlign: 'right' },
    streakContainer: { marginLeft: spacing.s },
    streakText: { color: commonColor.dark.warning.primary, lineHeight: scaleToFontSettings(18) },

    progressBarContainer: {
      alignSelf: 'stretch',
      height: PROGRESS_BAR_HEIGHT,
      flexDirection: 'row',
      marginTop: 'auto',
      marginHorizontal: spacing.xs,
      borderTopLeftRadius: 6,
      borderTopRightRadius: 6,
      backgroundColor: commonColor.white,
    },
    progressBar: {
      flex: 1,
      height: '100%',
      paddingVertical: 4,
      paddingHorizontal: 2,
      borderRadius: 6,
      overflow: 'hidden',
      backgroundColor: commonColor.white,
      shadowColor: commonColor.black,
      shadowOffset: { width: 0, height: 2 },
      shadowOpacity: 0.2,
      shadowRadius: 4,
    },
    playerProgressBar: { marginRight: spacing.s, borderTopRightRadius: 0 },
    opponentProgressBar: { marginLeft: spacing.s, borderTopLeftRadius: 0 },
    /** Both grow from the middle. */
    playerProgressFill: { position: 'absolute', top: 4, bottom: 4, right: 0, borderRadius: 4 },
    opponentProgressFill: { position: 'absolute', top: 4, bottom: 4, left: 0, borderRadius: 4 },

    /** A trapezoid: its slanted sides are transparent borders. */
    scoreBackground: {
      ...onBarCentre(SCORES_WIDTH, 20),
      height: 0,
      borderLeftWidth: 30,
      borderRightWidth: 30,
      borderBottomWidth: 30,
      borderLeftColor: commonColor.transparent,
      borderRightColor: commonColor.transparent,
      borderBottomColor: commonColor.white,
      filter: 'drop-shadow(0px -2px 2px rgba(0, 0, 0, 0.1))', // follows the slanted sides
    },
    scoreContainer: {
      ...onBarCentre(SCORES_WIDTH, 20),
      height: 24,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.xl,
      paddingHorizontal: spacing.xs,
    },
    scoreText: { ...corvaneTypography['subtext-14-semi-bold'], minWidth: 70, fontWeight: '800', textAlign: 'center' },

    centerCircle: {
      ...onBarCentre(TIMER_SIZE, 38),
      height: TIMER_SIZE,
      zIndex: 10,
      alignItems: 'center',
      justifyContent: 'center',
    },
    centerCircleInner: {
      width: 48,
      height: 48,
      zIndex: 11,
      borderRadius: 24,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: commonColor.primary.default,
    },
    centerCircleText: { color: commonColor.white, textAlign: 'center' },
    questionProgressContainer: { width: '100%', marginTop: 4 },
    button: { zIndex: 20 },

    devButtonsContainer: {
      ...fullWidth,
      top: SCREEN_HEADER_MARGIN,
      zIndex: 1000,
      flexDirection: 'row',
      justifyContent: 'center',
      gap: spacing.xs,
    },
    devButton: {
      minWidth: 50,
      paddingVertical: spacing.xs,
      borderRadius: 16,
      alignItems: 'center',
      backgroundColor: commonColor.primary.default,
    },
    devButtonText: { color: commonColor.white },
  });
