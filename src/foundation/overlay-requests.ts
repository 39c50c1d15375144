export type ToastType =
  | 'success-toast'
  | 'error-toast'
  | 'warning-toast'
  | 'copied-to-clipboard-toast'
  | 'sent-article-toast'
  | 'stashed-idea-toast';

export type ToastRequest = {
  type: ToastType;
  /** Milliseconds, 2000 when absent. */
  duration?: number;
  /** Runs when the toast left by its timer or a swipe, never when it was replaced or dismissed. */
  onExit?: () => void;
  successText?: string;
  errorText?: string;
  warningText?: string;
  copiedText?: string;
  textType?: 'url' | 'text';
  stashName?: string;
  stashEmoji?: string;
  actionType?: string;
  enterDuration?: number;
};

export type SnackbarType =
  | 'first-read'
  | 'goal-reached'
  | 'latest-version'
  | 'stashed'
  | 'read-later'
  | 'internet-connection'
  /** Only takes away what shows: it has no drawing. */
  | 'complete-profile';

export type SnackbarRequest = {
  type: SnackbarType;
  duration?: number;
  goal?: number;
  showViewLabel?: boolean;
  title?: string;
  subtitle?: string;
  articleId?: number;
  onMoveToStash?: () => void;
  shakableRef?: { current: { shake: () => void } | null };
};

export type OverlayController = {
  dismissOverlay: () => void;
  showToast: (request: ToastRequest) => void;
  dismissToast: () => void;
  showSnackbar: (request: SnackbarRequest) => void;
  dismissSnackbar: () => void;
  setIsToastEnabled: (isEnabled: boolean) => void;
  setIsSnackbarEnabled: (isEnabled: boolean) => void;
};
