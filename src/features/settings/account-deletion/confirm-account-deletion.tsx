import { deleteUser } from '@/api/social-calls';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { navigateToDeleteConfirmationDrawerPage, onLogout } from '@/navigation/navigation';
import { PAGES_STRINGS } from '@/texts/pages-strings';

import { DeleteSuccess } from './delete-success';

const TEXTS = PAGES_STRINGS['bv.DeleteAccountPage'];

type Deletion = { userId?: number; reason: string };

/** Asks once more, deletes the account, and then signs out once, however and whenever the drawer is left. */
export function confirmAccountDeletion({ userId, reason }: Deletion) {
  let isDeleted = false;
  let isDrawerGone = false;
  let hasSignedOut = false;

  function signOut() {
    if (hasSignedOut) return;
    hasSignedOut = true;
    onLogout();
  }

  async function onDelete(onSuccess: () => void, onFailure: () => void) {
    if (userId === undefined) return onFailure();
    isDeleted = await deleteUser(userId, reason).then(
      () => true,
      () => false,
    );
    Analytics.logEvent(Events.configuration.deleteUser, { deleted: isDeleted, reason }, ['amplitude']);
    if (!isDeleted) onFailure();
    else if (isDrawerGone) signOut();
    else onSuccess();
  }

  void navigateToDeleteConfirmationDrawerPage({
    props: {
      description: TEXTS.deleteConfirmationText,
      confirmDeleteText: TEXTS.deleteConfirmationButton,
      cancelText: TEXTS.deleteCancelButton,
      shouldUseLoading: true,
      disableTapOutside: true,
      onDelete: (onSuccess, onFailure) => void onDelete(onSuccess, onFailure),
      deleteSuccess: (
        <DeleteSuccess
          title={TEXTS.accountDeletedTitle}
          description={TEXTS.accountDeletedDescription}
          buttonTitle={TEXTS.accountDeletedContinue}
          onContinuePress={signOut}
        />
      ),
    },
    onPageClose() {
      isDrawerGone = true;
      if (isDeleted) signOut();
    },
  });
}
