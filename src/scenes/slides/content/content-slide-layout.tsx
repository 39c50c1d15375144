import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { getPageBottomPadding, getPageBottomPaddingAndButtonHeight } from '@/ui/buttons/page-paddings';
import { useStyles } from '@/ui/use-styles';

import { BottomGradient } from '@/scenes/shared/bottom-gradient';
import { SecondFrame } from '../second-frame';
import { DeepDiveBottomSheet } from './deep-dive-bottom-sheet';
import {
  IMAGE_SLIDE_BOTTOM_SAFE_AREA_TO_TOP,
  IMAGE_SLIDE_ILLUSTRATION_SAFE_AREA,
  PAGE_CORNER_RADIUS,
} from './illustration-layout';
import { OpenDeepDiveAnimation } from './open-deep-dive-animation';
import { SheetSlideContent } from './sheet-slide-content';
import { SlideIllustrationContinueCta } from './slide-illustration-continue-cta';
import type { ContentSlideState } from './use-content-slide';

type ContentSlideLayoutProps = {
  state: ContentSlideState;
  /** What the picture has reported last, if it can. */
  riveStateName?: string;
  /** The picture. */
  children: ReactNode;
};

/** A picture above, the text in a sheet below, and the way on over everything. */
export function ContentSlideLayout({ state, riveStateName, children }: ContentSlideLayoutProps) {
  const { styles } = useStyles(createStyleSheet);
  const { content, index, deepDive } = state;
  const hasDeepDive = Boolean(content.deep_dive);
  return (
    <View style={styles.slide}>
      {children}
      <View style={styles.pageEdge} />
      <SecondFrame>
        <SheetSlideContent content={content} index={index} bottomSheetRef={state.sheetRef} />
        {content.deep_dive && (
          <DeepDiveBottomSheet
            deepDive={content.deep_dive}
            isOpen={deepDive.isOpen}
            onClose={deepDive.onDeepDiveBottomSheetClose}
          />
        )}
      </SecondFrame>
      <View style={styles.footer}>
        <BottomGradient opaqueFrom={hasDeepDive ? 0.3 : 0.5} style={styles.gradient} />
        {hasDeepDive && <OpenDeepDiveAnimation animationRef={deepDive.rippleRef} />}
        <SlideIllustrationContinueCta
          hasDeepDive={hasDeepDive}
          isDeepDiveOpen={deepDive.isOpen}
          deepDiveRotation={deepDive.rotation}
          autoAdvanceState={state.autoAdvanceState}
          riveStateName={riveStateName}
          onPress={state.onContinuePress}
          onDeepDivePress={state.onDeepDivePress}
          onStopAutoAdvance={state.stopAutoAdvance}
        />
      </View>
    </View>
  );
}

/** Shows that a text goes on beneath the button. */
const FADE_ABOVE_BUTTON = 30;

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { background } = commonColor[colorScheme].surfaces;
  return StyleSheet.create({
    slide: { flex: 1, overflow: 'hidden', backgroundColor: background },
    pageEdge: {
      position: 'absolute',
      top: IMAGE_SLIDE_BOTTOM_SAFE_AREA_TO_TOP,
      width: '100%',
      height: IMAGE_SLIDE_ILLUSTRATION_SAFE_AREA.bottom + 1, // fractions of a pixel would leave a line of the picture
      borderTopLeftRadius: PAGE_CORNER_RADIUS,
      borderTopRightRadius: PAGE_CORNER_RADIUS,
      backgroundColor: background,
    },
    footer: {
      position: 'absolute',
      bottom: 0,
      width: '100%',
      paddingBottom: getPageBottomPadding(insets.bottom),
      paddingHorizontal: spacing.xxl,
      pointerEvents: 'box-none',
    },
    gradient: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      height: getPageBottomPaddingAndButtonHeight(insets.bottom) + FADE_ABOVE_BUTTON,
      pointerEvents: 'none',
    },
  });
};
