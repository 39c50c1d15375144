import { readClipboard } from '@corvane/platform/clipboard';
import { useEffect, useState } from 'react';

import { webLinkRegex } from '../constants';

/** A web link that the user has copied before this screen opened. */
export function useGetClipboard(skip = false) {
  const [clipboardText, setClipboardText] = useState<string>();
  useEffect(() => {
    if (skip) return;
    let isOpen = true;
    readClipboard().then(
      (text) => isOpen && webLinkRegex.test(text) && setClipboardText(text),
      () => undefined,
    );
    return () => {
      isOpen = false;
    };
  }, [skip]);
  return { clipboardText };
}
