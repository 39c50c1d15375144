import { type Ref, type RefObject, useImperativeHandle, useRef, useState } from 'react';

import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateCurrentUserUnverifiedPhoneNumber } from '@/store/profile/phone-number-thunks';
import { selectCurrentUserId, selectCurrentUserPhoneNumber } from '@/store/profile/profile-selectors';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { TextField } from '@/ui/text-field';
import { useTimers } from '@/ui/use-timers';

/** One step of the way to a phone number. The page's button calls it. */
export type PhoneNumberStepHandle = {
  onContinuePress: (callbacks: { onSuccess: (needsCode: boolean) => void }) => void;
};

type PhoneNumberVerifyInputProps = {
  ref: Ref<PhoneNumberStepHandle>;
  onButtonDisabledChange: (isDisabled: boolean) => void;
  /** Gets the number once it is saved. */
  phoneNumberRef: RefObject<string | undefined>;
  /** Goes on with the number that the account has. */
  disableEditExistingNumber?: boolean;
};

const TEXTS = PAGES_STRINGS['bv.AddPhoneNumberPage'];

/** Of a number that is written without a country code. */
const DEFAULT_COUNTRY = 'US';
const HAND_OFF_MS = 250;

export function PhoneNumberVerifyInput({
  ref,
  onButtonDisabledChange,
  phoneNumberRef,
  disableEditExistingNumber = true,
}: PhoneNumberVerifyInputProps) {
  const dispatch = useAppDispatch();
  const userId = useAppSelector(selectCurrentUserId) ?? -1;
  const currentNumber = useAppSelector(selectCurrentUserPhoneNumber);
  const [number, setNumber] = useState('');
  const [error, setError] = useState<string>();
  const isSaving = useRef(false);
  const { later } = useTimers();

  function refuse(message: string) {
    setError(message);
    onButtonDisabledChange(true);
  }

  useImperativeHandle(ref, () => ({
    async onContinuePress({ onSuccess }) {
      if (isSaving.current) return;
      if (currentNumber && disableEditExistingNumber) {
        onSuccess(false);
        onButtonDisabledChange(false);
        return;
      }
      if (!number) return setError(COMMON_STRINGS.somethingWentWrong);

      isSaving.current = true;
      const fault = await findFault(number);
      if (fault) {
        isSaving.current = false;
        return refuse(fault);
      }
      setError(undefined);
      const save = updateCurrentUserUnverifiedPhoneNumber({
        userId,
        unverifiedPhoneNumber: number,
        onSuccess: () =>
          void later(() => {
            isSaving.current = false;
            phoneNumberRef.current = number;
            onSuccess(false);
            onButtonDisabledChange(false);
          }, HAND_OFF_MS),
        onFailure({ errorMsg = COMMON_STRINGS.somethingWentWrong }) {
          isSaving.current = false;
          refuse(errorMsg);
        },
      });
      void dispatch(save);
    },
  }));

  return (
    <TextField
      autoFocus
      label={TEXTS.numberLabel}
      autoComplete="tel"
      inputMode="tel"
      value={number}
      onChangeText={(next) => {
        setNumber(next);
        setError(undefined);
        onButtonDisabledChange(next.trim() === '');
      }}
      error={error}
    />
  );
}

/** The numbering plans of all countries are loaded at the first check: the app's start shouldn't wait for them. */
async function findFault(number: string) {
  try {
    const { isValidPhoneNumber } = await import('libphonenumber-js');
    return isValidPhoneNumber(number, DEFAULT_COUNTRY) ? undefined : TEXTS.invalidNumber;
  } catch {
    return COMMON_STRINGS.somethingWentWrong;
  }
}
