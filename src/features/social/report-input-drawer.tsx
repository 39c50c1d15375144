import { dismissKeyboard } from '@corvane/platform/keyboard';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, TextInput, type TextInputInstance, TouchableOpacity, View } from 'react-native';
import { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';

import { CloseSvg } from '@/artwork/drawings';
import { EMPTY_FUNCTION } from '@/foundation/default-callbacks';
import { useSetAdjustResizeAndroid } from '@/foundation/device/soft-input-hooks';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { corvaneTypography } from '@/theme/corvane-typography';
import { borderRadius, spacing } from '@/theme/spacing';
import { IconButton } from '@/ui/buttons/icon-button';
import { getPageBottomPadding } from '@/ui/buttons/page-paddings';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { Dialog, DialogTitle } from '@/ui/dialog';
import { StickyKeyboardAccessoryComponent } from '@/ui/sticky-keyboard-accessory';
import { useBackHandler } from '@/ui/use-back-handler';
import { useCloseIfForgotten } from '@/ui/use-close-if-forgotten';
import { useClosePage } from '@/ui/use-close-page';
import { useStyles } from '@/ui/use-styles';

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.ReportInputDrawer': ReportInputDrawerProps;
  }
}

type ReportInputDrawerProps = { onSubmit: (reason: string) => void };

const TEXTS = PAGES_STRINGS['bv.ReportDrawer'];

/** For a report in one's own words. */
export function ReportInputDrawer({ onSubmit }: ReportInputDrawerProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { bottom: bottomInset } = useSafeAreaInsets();
  const { closePage, leaveOnce } = useClosePage();
  const [text, setText] = useState('');
  const field = useRef<TextInputInstance>(null);
  useSetAdjustResizeAndroid();
  useCloseIfForgotten(onSubmit);
  useEffect(() => {
    // Once the dialog has taken the focus itself.
    const timer = setTimeout(() => field.current?.focus(), 0);
    return () => clearTimeout(timer);
  }, []);

  const leave = (before?: () => void) =>
    leaveOnce(() => {
      before?.();
      dismissKeyboard();
      closePage();
    });
  const close = () => leave();
  useBackHandler(close, []);

  return (
    <Dialog style={styles.page}>
      <TouchableOpacity
        accessible={false}
        focusable={false}
        activeOpacity={1}
        onPress={close}
        style={styles.backdrop}
      />
      <StickyKeyboardAccessoryComponent
        startPoint={-bottomInset / 4} // at the very edge
        enableShadow={false}
        resizeModeEnabled
        onKeyboardWillAppear={EMPTY_FUNCTION}
        onKeyboardWillHide={EMPTY_FUNCTION}
        style={styles.panel}
      >
        <View style={styles.titleRow}>
          <DialogTitle type="heading-18-semi-bold" style={styles.title}>
            {ACTIONS_STRINGS.report}
          </DialogTitle>
          <IconButton
            accessibilityLabel={ACTIONS_STRINGS.close}
            hitSlop={CLOSE_HIT_SLOP}
            onPress={close}
            style={styles.closeButton}
          >
            <CloseSvg width={20} height={20} fill={commonColor[colorScheme].text.disabled} />
          </IconButton>
        </View>
        <TextInput
          ref={field}
          autoFocus
          multiline
          allowFontScaling={false} // its type style has grown already
          accessibilityLabel={TEXTS.placeholder}
          placeholder={TEXTS.placeholder}
          placeholderTextColor={commonColor[colorScheme].text.disabled}
          value={text}
          onChangeText={setText}
          style={styles.input}
        />
        <PrimaryButton
          withShadow
          colorScheme={colorScheme}
          text={TEXTS.send}
          state={text.trim() ? 'enabled' : 'disabled'}
          onPress={() => leave(() => onSubmit(text))}
        />
      </StickyKeyboardAccessoryComponent>
    </Dialog>
  );
}

const CLOSE_HIT_SLOP = { top: 20, right: 20, bottom: 10, left: 20 };

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    page: { flex: 1 },
    backdrop: { ...StyleSheet.absoluteFill, backgroundColor: commonColor.modalBackground },
    panel: {
      minHeight: 100,
      padding: spacing.l,
      paddingBottom: getPageBottomPadding(insets.bottom),
      borderTopLeftRadius: borderRadius.small,
      borderTopRightRadius: borderRadius.small,
    },
    titleRow: { width: '100%', justifyContent: 'center' },
    title: { textAlign: 'center', textTransform: 'uppercase', color: text.disabled },
    closeButton: { position: 'absolute', right: 0, width: 20, height: 20 },
    input: {
      ...corvaneTypography['body-16-regular'],
      width: '100%',
      height: 128,
      marginTop: spacing.s,
      marginBottom: spacing.l,
      padding: spacing.m,
      borderWidth: 1,
      borderColor: surfaces.background,
      borderRadius: borderRadius.medium,
      textAlignVertical: 'top',
      color: text.primary,
      backgroundColor: surfaces.top,
    },
  });
};
