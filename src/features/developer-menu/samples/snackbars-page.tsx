import { overlayController } from '@/foundation/controller-slots';
import { EMPTY_FUNCTION } from '@/foundation/default-callbacks';
import type { SnackbarRequest, ToastRequest } from '@/foundation/overlay-requests';
import { PAGES_STRINGS } from '@/texts/pages-strings';

import { ButtonColumn } from '../kit/button-column';
import { DeveloperPage } from '../kit/developer-page';

const SNACKBARS: [text: string, request: SnackbarRequest][] = [
  ['Trigger complete profile snackbar', { type: 'complete-profile' }],
  ['Trigger goal reached snackbar', { type: 'goal-reached', goal: 5 }],
  ['Trigger stashed snackbar', { type: 'stashed', onMoveToStash: EMPTY_FUNCTION }],
  [
    'Trigger latest version snackbar',
    { type: 'latest-version', articleId: 56026, title: 'Here is title!', subtitle: 'Here is subtitle!' },
  ],
  ['Internet connection snackbar', { type: 'internet-connection' }],
];

const TOASTS: [text: string, request: ToastRequest][] = [
  [
    'Trigger copied to clipboard toast text',
    { type: 'copied-to-clipboard-toast', textType: 'text', copiedText: 'Test copied text' },
  ],
  [
    'Trigger copied to clipboard toast url',
    { type: 'copied-to-clipboard-toast', textType: 'url', copiedText: 'Test copied text' },
  ],
  ['Trigger article sent to review toast', { type: 'sent-article-toast' }],
  ['Save idea toast', { type: 'stashed-idea-toast', stashEmoji: '🕛', stashName: 'Saving time' }],
  ['Success toast', { type: 'success-toast', successText: 'Well done' }],
  ['Error toast', { type: 'error-toast', errorText: 'Something went wrong' }],
];

export const DeveloperMenuSnackbarsPage = () => (
  <DeveloperPage
    pageName="bv.DeveloperMenuSnackbarsPage"
    title={PAGES_STRINGS['bv.DeveloperMenuPage'].snackbarsAndToasts}
  >
    <ButtonColumn
      buttons={[
        ['Enable snackbars', () => overlayController?.setIsSnackbarEnabled(true)],
        ['Disable snackbars', () => overlayController?.setIsSnackbarEnabled(false)],
        ...SNACKBARS.map(([text, request]) => [text, () => overlayController?.showSnackbar(request)] as const),
        ...TOASTS.map(([text, request]) => [text, () => overlayController?.showToast(request)] as const),
      ]}
    />
  </DeveloperPage>
);
