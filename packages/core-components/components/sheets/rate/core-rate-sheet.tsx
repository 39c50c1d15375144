import type { BottomSheetFooterProps, BottomSheetScrollViewMethods } from '@gorhom/bottom-sheet';
import { type Ref, useEffect, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Easing } from 'react-native-reanimated';

import { useCoreConfig } from '../../../provider/core-context';
import { CoreProvider } from '../../../provider/core-provider';
import { type ColorMode, palettes, type ThemeName } from '../../../tokens/palettes';
import { radius } from '../../../tokens/spacing';
import { ModalSheet } from '../modal-sheet';
import type { SheetHandle } from '../use-sheet-handle';
import { RateSheetFooterButton } from './rate-sheet-footer-button';
import { type RateSheetPicture, RateSheetSteps } from './rate-sheet-steps';
import { RATE_SHEET_STRINGS, type RateSheetStrings } from './rate-sheet-strings';
import { type RateSubmission, useRating } from './use-rating';

const { Gray, white } = palettes;

type CoreRateSheetProps = RateSheetPicture & {
  ref?: Ref<SheetHandle>;
  /** Six hex digits. */
  backgroundColor?: string;
  strings?: RateSheetStrings;
  /** Called at most once each time the sheet is presented. */
  onSubmit: (submission: RateSubmission) => void;
  /** The sheet has closed, whoever closed it. */
  onDismiss?: () => void;
  theme?: ThemeName;
  colorMode?: ColorMode;
};

/** Asks for stars, then for tags and a comment, and says thanks. */
export function CoreRateSheet({
  ref,
  backgroundColor: givenBackground,
  strings: givenStrings,
  onSubmit,
  onDismiss,
  theme,
  colorMode: givenMode,
  ...picture
}: CoreRateSheetProps) {
  const sheet = useRef<SheetHandle>(null);
  const scrollView = useRef<BottomSheetScrollViewMethods>(null);
  const isPresented = useRef(false);
  const rating = useRating({ strings: givenStrings, onSubmit });
  const { height } = useWindowDimensions();

  const callerConfig = useCoreConfig();
  const colorMode = givenMode ?? callerConfig.colorMode ?? 'light';
  const config = useMemo(
    () => ({ ...callerConfig, colorMode, ...(theme && { defaultTheme: theme }) }),
    [callerConfig, colorMode, theme],
  );
  const strings = { ...RATE_SHEET_STRINGS, ...givenStrings };
  const backgroundColor = givenBackground ?? (colorMode === 'dark' ? Gray[1000] : white);

  useImperativeHandle(ref, () => ({
    present() {
      if (isPresented.current) return;
      isPresented.current = true;
      sheet.current?.present();
    },
    dismiss: () => sheet.current?.dismiss(),
  }));

  // The sheet draws its footer anew for every new function, so this one must last while the answers change.
  const submit = useRef(rating.submit);
  useEffect(() => {
    submit.current = rating.submit;
  });
  const hasFooter = rating.step === 'step-2';
  const [footerHeight, setFooterHeight] = useState(0);
  const footerComponent = useMemo(
    () =>
      function RateSheetFooter(props: BottomSheetFooterProps) {
        return (
          <CoreProvider config={config}>
            {hasFooter && (
              <RateSheetFooterButton
                {...props}
                onHeightChange={setFooterHeight}
                label={strings.submit}
                onPress={() => submit.current()}
                backgroundColor={backgroundColor}
                theme={theme}
              />
            )}
          </CoreProvider>
        );
      },
    [config, hasFooter, strings.submit, backgroundColor, theme],
  );

  return (
    <ModalSheet
      ref={sheet}
      title={strings.step1Title}
      backgroundColor={backgroundColor}
      barColor={Gray[colorMode === 'dark' ? 600 : 400]}
      barWidth={40}
      cornerRadius={radius['radius-rounded']}
      config={config}
      scrollRef={scrollView}
      footerComponent={footerComponent}
      maxDynamicContentSize={Math.round(0.9 * height)}
      animationConfigs={OPENING}
      onDismissed={() => {
        isPresented.current = false;
        rating.reset();
        onDismiss?.();
      }}
    >
      <RateSheetSteps
        {...picture}
        rating={rating}
        strings={strings}
        theme={theme}
        // The library's own adjustment takes a footer that isn't there yet for -999 points, and opens the sheet unseen.
        roomForFooter={hasFooter ? footerHeight : 0}
        scrollToEnd={() => scrollView.current?.scrollToEnd({ animated: true })}
      />
    </ModalSheet>
  );
}
CoreRateSheet.displayName = 'CoreRateSheet';

const OPENING = { duration: 350, easing: Easing.out(Easing.cubic) };
