import { StyleSheet } from 'react-native';

import { useAppSelector } from '@/store/hooks';
import { selectChosenCharacter } from '@/store/profile/profile-selectors';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { commonColor } from '@/theme/common-color';
import { hexToRgba } from '@/theme/hex-to-rgba';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { PrimaryButton } from '@/ui/buttons/primary-button';
import { CorvaneText } from '@/ui/corvane-text';

type ClaimButtonsProps = {
  startFirstClaimAnimation: () => void;
  onMakeCorvanePress: () => void;
  onClaimPress: () => void;
};

/** Readers without a Corvane are told first what one is. */
export function ClaimButtons({ startFirstClaimAnimation, onMakeCorvanePress, onClaimPress }: ClaimButtonsProps) {
  const hasCorvane = Boolean(useAppSelector(selectChosenCharacter));
  const text = hasCorvane ? ACTIONS_STRINGS.claimAndMakeCorvane : ACTIONS_STRINGS.claim;
  return (
    <>
      <PrimaryButton
        colorScheme="light"
        widthType="auto"
        text={text.toUpperCase()}
        onPress={hasCorvane ? onMakeCorvanePress : startFirstClaimAnimation}
        containerStyle={styles.button}
        textStyle={styles.buttonText}
      />
      {hasCorvane && (
        <PressableScale onPress={onClaimPress}>
          <CorvaneText type="heading-20-semi-bold" style={styles.justClaim}>
            {ACTIONS_STRINGS.justClaim}
          </CorvaneText>
        </PressableScale>
      )}
    </>
  );
}

const { primary, inverted } = commonColor.light.text;

const styles = StyleSheet.create({
  button: { backgroundColor: commonColor.white },
  buttonText: { color: primary },
  justClaim: {
    textAlign: 'left',
    color: inverted,
    textShadowColor: hexToRgba(primary, 0.5),
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 4,
  },
});
