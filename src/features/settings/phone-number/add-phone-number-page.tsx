/*
 * Asks for a phone number and saves it to the account, or moves on to a scene for an SMS code when
 * the number needs one. The footer button belongs to the page, while the number input reports
 * whether it may be pressed and does the checking through a ref handle. The number itself lives in
 * a ref shared by the input, the code scene and the final toast. Header texts depend on the step
 * and on whether a number is being added or changed.
 */
import { dismissKeyboard } from '@corvane/platform/keyboard';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { Keyframe } from 'react-native-reanimated';

import { overlayController } from '@/foundation/controller-slots';
import { useSetAdjustResizeAndroid } from '@/foundation/device/soft-input-hooks';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { updateCurrentUserUnverifiedPhoneNumber } from '@/store/profile/phone-number-thunks';
import { selectCurrentUserId } from '@/store/profile/profile-selectors';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { GENERIC_FADE_IN_TOPBAR_HEIGHT } from '@/ui/top-bar/topbar-props';
import { useClosePage } from '@/ui/use-close-page';
import { useStyles } from '@/ui/use-styles';

import { KeyboardFooterButton } from '../keyboard-footer-button';
import { SettingsScreen } from '../settings-screen';
import { AddPhoneNumberSmsCodeScene } from './add-phone-number-sms-code-scene';
import { PhoneNumberBenefits } from './phone-number-benefits';
import { type PhoneNumberStepHandle, PhoneNumberVerifyInput } from './phone-number-verify-input';
import { useHandleBottomPaddingOnKeyboardEvent } from './use-handle-bottom-padding-on-keyboard-event';

type AddPhoneNumberPageProps = { type?: 'add' | 'change' };

/**
 * Registers the props under the page's name in the shared PageProps interface.
 */
declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.AddPhoneNumberPage': AddPhoneNumberPageProps;
  }
}

type Step = 'phone-number' | 'sms-code';

const TEXTS = PAGES_STRINGS['bv.AddPhoneNumberPage'];

/**
 * Both animations use the same timing, so the old step slides out to the left exactly while the
 * new one comes in from the right, from 200 to 500 milliseconds after the change.
 */
const move = { delay: 200, duration: 300 };
/**
 * Runs for the code step only. The number step gets no entering animation, so the page does not
 * open with its content sliding.
 */
const entering = new Keyframe({
  0: { opacity: 0, transform: [{ translateX: 200 }] },
  100: { opacity: 1, transform: [{ translateX: 0 }] },
});
const exiting = new Keyframe({
  0: { opacity: 1, transform: [{ translateX: 0 }] },
  100: { opacity: 0, transform: [{ translateX: -200 }] },
});

/** Takes a phone number for the account, and a code where the number has to be confirmed. */
export function AddPhoneNumberPage({ type = 'change' }: AddPhoneNumberPageProps) {
  // Goes together with resizeMode and resizeModeEnabled below: the padding hook and the footer
  // button are both told that the window resizes for the keyboard, so the three should change
  // together.
  useSetAdjustResizeAndroid();
  const dispatch = useAppDispatch();
  // The fallback only satisfies the number type while no user is loaded.
  const userId = useAppSelector(selectCurrentUserId) ?? -1;
  const { closePage } = useClosePage();
  // The step is also the key of the animated view, so a change unmounts the old content and mounts
  // the new, which is what sets off the animations.
  const [step, setStep] = useState<Step>('phone-number');
  const [isButtonDisabled, setIsButtonDisabled] = useState(true);
  // Kept in the page because the input is unmounted when the step changes, and in a ref because
  // typing need not render the page again.
  const phoneNumber = useRef<string>(undefined);
  const stepHandle = useRef<PhoneNumberStepHandle>(null);
  // A ref takes effect at once, where state would wait for the next render and let a quick second
  // press through.
  const isSaving = useRef(false);
  const { paddingListStyle, onChildrenLayout } = useHandleBottomPaddingOnKeyboardEvent({
    resizeMode: true,
    initialPadding: 100,
    additionalHeight: GENERIC_FADE_IN_TOPBAR_HEIGHT,
  });

  function goOn() {
    if (isSaving.current) return;
    stepHandle.current?.onContinuePress({ onSuccess: step === 'phone-number' ? finishNumber : finish });
  }

  // Called by the input once it accepts the number. With needsCode nothing is saved here and only
  // the step changes; otherwise the number is stored as unverified.
  function finishNumber(needsCode: boolean) {
    if (needsCode) {
      setStep('sms-code');
      // The last report came from the number input and says nothing about the new step.
      setIsButtonDisabled(true);
      return;
    }
    // Set before the dispatch, so that presses during the request are ignored by goOn. Only a
    // failure resets it, since success closes the page.
    isSaving.current = true;
    const unverifiedPhoneNumber = phoneNumber.current ?? '';
    void dispatch(
      updateCurrentUserUnverifiedPhoneNumber({
        userId,
        unverifiedPhoneNumber,
        onSuccess: finish,
        onFailure() {
          isSaving.current = false;
          overlayController?.showToast({ type: 'error-toast', errorText: COMMON_STRINGS.somethingWentWrong });
        },
      }),
    );
  }

  // The toast is shown through overlayController and not drawn by this page, which is already
  // closing. The line break puts the number on a line of its own.
  function finish() {
    dismissKeyboard();
    closePage();
    const successText = `${TEXTS.toastSuccess}\n${phoneNumber.current ?? ''}`;
    overlayController?.showToast({ type: 'success-toast', successText });
  }

  return (
    <SettingsScreen
      pageName="bv.AddPhoneNumberPage"
      title={TEXTS[type === 'add' ? 'add' : 'change'].title}
      contentStyle={paddingListStyle}
      footer={
        <KeyboardFooterButton
          resizeModeEnabled
          text={PAGES_STRINGS['bv.CompleteProfilePage'].button}
          isDisabled={isButtonDisabled}
          onPress={goOn}
        />
      }
    >
      <View style={styles.content} onLayout={onChildrenLayout}>
        <Header step={step} type={type} />
        <Animated.View
          key={step}
          entering={step === 'sms-code' ? entering.delay(move.delay).duration(move.duration) : undefined}
          exiting={exiting.delay(move.delay).duration(move.duration)}
        >
          {step === 'phone-number' ? (
            <PhoneNumberVerifyInput
              ref={stepHandle}
              phoneNumberRef={phoneNumber}
              disableEditExistingNumber={false}
              onButtonDisabledChange={setIsButtonDisabled}
            />
          ) : (
            <AddPhoneNumberSmsCodeScene phoneNumber={phoneNumber} />
          )}
        </Animated.View>
      </View>
    </SettingsScreen>
  );
}

/**
 * The step is tested first, so the code step has the same title for adding and changing. An
 * omitted type has already become "change" in the page, and gets the two lines of text without the
 * benefits.
 */
function Header({ step, type }: { step: Step; type: AddPhoneNumberPageProps['type'] }) {
  if (step === 'sms-code') return <HeaderText>{TEXTS.smsCode.title}</HeaderText>;
  if (type !== 'add') {
    return (
      <>
        <HeaderText>{TEXTS.change.subtitle1}</HeaderText>
        <HeaderText>{TEXTS.change.subtitle2}</HeaderText>
      </>
    );
  }
  return (
    <>
      <HeaderText>{TEXTS.add.subtitle}</HeaderText>
      <PhoneNumberBenefits />
    </>
  );
}

function HeaderText({ children }: { children: string }) {
  const { styles: textStyles } = useStyles(createStyleSheet);
  return (
    <CorvaneText type="body-16-regular" style={textStyles.text}>
      {children}
    </CorvaneText>
  );
}

/**
 * Layout that is the same in both colour schemes is created once here; the text colour needs the
 * scheme and goes through useStyles.
 */
const styles = StyleSheet.create({ content: { gap: spacing.m, padding: spacing.l } });

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({ text: { color: commonColor[colorScheme].text.secondary } });
