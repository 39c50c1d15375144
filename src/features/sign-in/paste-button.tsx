import { readClipboard } from '@corvane/platform/clipboard';
import { useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { COPIED_LINK_TEXTS } from '@/texts/pages/sign-in';
import { PrimaryButton } from '@/ui/buttons/primary-button';

type PasteEvent = { nativeEvent: { url: string } };

type PasteButtonProps = { onPaste: (event: PasteEvent) => void; style?: StyleProp<ViewStyle> };

/** Hands over the text of the clipboard. One that may not be read counts as empty. */
export function PasteButton({ onPaste, style }: PasteButtonProps) {
  const [isBusy, setIsBusy] = useState(false);

  async function paste() {
    setIsBusy(true);
    const text = await readClipboard().catch(() => '');
    setIsBusy(false);
    onPaste({ nativeEvent: { url: text.trim() } });
  }
  return (
    <PrimaryButton
      text={COPIED_LINK_TEXTS.paste}
      widthType="auto"
      state={isBusy ? 'loading' : 'enabled'}
      containerStyle={style}
      onPress={paste}
    />
  );
}
