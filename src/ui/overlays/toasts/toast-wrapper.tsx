import { useEffect, useEffectEvent, useRef } from 'react';

import type { ToastRequest } from '@/foundation/overlay-requests';

import { CopiedToClipboardToast } from './copied-to-clipboard-toast';
import { ErrorToast, SuccessToast, WarningToast } from './message-toasts';
import { SentArticleToast } from './sent-article-toast';
import { StashedIdeaToast } from './stashed-idea-toast';

const DEFAULT_DURATION_MS = 2000;

type ToastWrapperProps = {
  toast: ToastRequest;
  /** Clears the toast. */
  onSwipeProp?: () => void;
};

/** Shows a request for its time. The next request of the same kind takes over the pill in place, with a time of its own. */
export function ToastWrapper({ toast, onSwipeProp }: ToastWrapperProps) {
  const ended = useRef<ToastRequest>(undefined);

  function exit() {
    if (ended.current === toast) return; // a touch and the swipe that follows it are one exit
    ended.current = toast;
    onSwipeProp?.();
    toast.onExit?.();
  }
  const onTimeout = useEffectEvent(exit);

  useEffect(() => {
    const timer = setTimeout(onTimeout, toast.duration ?? DEFAULT_DURATION_MS);
    return () => clearTimeout(timer);
  }, [toast]);

  return <ToastView toast={toast} onSwipe={exit} />;
}

function ToastView({ toast, onSwipe }: { toast: ToastRequest; onSwipe: () => void }) {
  switch (toast.type) {
    case 'success-toast':
      return <SuccessToast successText={toast.successText} onSwipe={onSwipe} />;
    case 'error-toast':
      return <ErrorToast errorText={toast.errorText} onSwipe={onSwipe} />;
    case 'warning-toast':
      return <WarningToast warningText={toast.warningText} onSwipe={onSwipe} />;
    case 'copied-to-clipboard-toast':
      return <CopiedToClipboardToast type={toast.textType} onSwipe={onSwipe} />;
    case 'sent-article-toast':
      return <SentArticleToast onSwipe={onSwipe} />;
    case 'stashed-idea-toast': {
      const { stashName, stashEmoji, actionType } = toast;
      return <StashedIdeaToast {...{ stashName, stashEmoji, actionType, onSwipe }} />;
    }
    default:
      return null;
  }
}
