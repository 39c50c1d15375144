import type { CharactersProgressReply } from '@corvane/contract/account';

import { getUserCharactersProgress } from '@/api/user-calls';

type ProgressRequest = {
  onSuccess?: (progress: Pick<CharactersProgressReply, 'available' | 'earned'>) => void;
  onFail?: () => void;
};

export async function fetchUserCharacterProgress({ onSuccess, onFail }: ProgressRequest) {
  try {
    const { available, earned } = await getUserCharactersProgress();
    onSuccess?.({ available, earned });
  } catch {
    onFail?.();
  }
}
