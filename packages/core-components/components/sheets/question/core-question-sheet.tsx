import type { BottomSheetBackdropProps } from '@gorhom/bottom-sheet';
import { type ReactNode, type Ref, useCallback, useImperativeHandle, useMemo, useRef, useState } from 'react';
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Easing } from 'react-native-reanimated';

import { type StyleContext, useStyles } from '../../../hooks/use-styles';
import { useCoreConfig } from '../../../provider/core-context';
import { CoreProvider } from '../../../provider/core-provider';
import { palettes, type ThemeName } from '../../../tokens/palettes';
import { spacing } from '../../../tokens/spacing';
import { ModalSheet } from '../modal-sheet';
import type { SheetHandle } from '../use-sheet-handle';
import { type CoreChoice, CoreChoiceButton } from './core-choice-button';
import { CoreQuestionSheetBackdrop } from './core-question-sheet-backdrop';

type CoreQuestionSheetProps = {
  ref?: Ref<SheetHandle>;
  question?: string;
  choices?: CoreChoice[];
  /** The sheet stays open. */
  onChoiceSelect: (id: CoreChoice['id']) => void;
  mascotImageSource?: ImageSourcePropType;
  theme?: ThemeName;
  onDismiss?: () => void;
  backdropOverlayContent?: ReactNode;
};

/** A question that has to be answered: only `dismiss()` closes the sheet. */
export function CoreQuestionSheet({
  ref,
  question,
  choices,
  onChoiceSelect,
  mascotImageSource,
  theme,
  onDismiss,
  backdropOverlayContent,
}: CoreQuestionSheetProps) {
  const { styles, screenWidth, screenHeight } = useStyles(createQuestionSheetStyles);
  const sheet = useRef<SheetHandle>(null);
  const isPresented = useRef(false);
  const [isOpen, setIsOpen] = useState(false);
  useImperativeHandle(
    ref,
    () => ({
      present() {
        if (isPresented.current) return;
        isPresented.current = true;
        sheet.current?.present();
      },
      dismiss() {
        isPresented.current = false;
        sheet.current?.dismiss();
      },
    }),
    [],
  );

  const sortedChoices = useMemo(() => [...(choices ?? [])].sort((a, b) => a.order - b.order), [choices]);

  // Drawn beside the pages, like the sheet itself, where the caller's configuration is unknown.
  const config = useCoreConfig();
  const mascotSize = mascotImageSource ? 0.75 * Math.min(screenWidth, screenHeight) : 0;
  const Backdrop = useCallback(
    ({ animatedIndex, animatedPosition }: BottomSheetBackdropProps) => (
      <CoreProvider config={config}>
        <CoreQuestionSheetBackdrop
          question={question}
          animatedIndex={animatedIndex}
          animatedPosition={animatedPosition}
          mascotSize={mascotSize}
          mascotImageSource={mascotImageSource}
          theme={theme}
          overlayContent={backdropOverlayContent}
        />
      </CoreProvider>
    ),
    [config, question, mascotSize, mascotImageSource, theme, backdropOverlayContent],
  );

  return (
    <ModalSheet
      ref={sheet}
      title={question}
      isLocked
      backgroundColor={palettes.Gray[100]}
      backdropComponent={Backdrop}
      animationConfigs={SLIDE}
      onPositionChange={(index) => setIsOpen(index >= 0)}
      onDismissed={() => {
        isPresented.current = false;
        setIsOpen(false);
        onDismiss?.();
      }}
    >
      <View style={styles.sheetContent}>
        {sortedChoices.length > 0 && (
          <View style={[styles.optionsContainer, { pointerEvents: isOpen ? 'auto' : 'none' }]}>
            {sortedChoices.map((choice) => (
              <CoreChoiceButton key={choice.id} choice={choice} onPress={onChoiceSelect} theme={theme} />
            ))}
          </View>
        )}
      </View>
    </ModalSheet>
  );
}
CoreQuestionSheet.displayName = 'CoreQuestionSheet';

const SLIDE = { duration: 500, easing: Easing.out(Easing.cubic) };

export const createQuestionSheetStyles = ({ insets }: StyleContext) =>
  StyleSheet.create({
    sheetContent: {
      paddingHorizontal: spacing['screen-padding-x'],
      paddingBottom: Math.max(insets.bottom, spacing['spacing-16']),
    },
    optionsContainer: { gap: spacing['spacing-12'] },
  });
