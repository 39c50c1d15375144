import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { COMMON_STRINGS } from '@/texts/common-strings';
import { commonColor } from '@/theme/common-color';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { useStyles } from '@/ui/use-styles';

import { QUIZ_PICTURES } from '../quiz-pictures';

const SIZE = 84;

type TrueFalseButtonsProps = { answer?: boolean; disabled: boolean; onChoose: (isTrue: boolean) => void };

/** Their centre line lies on the card's lower edge. */
export const TrueFalseButtons = (props: TrueFalseButtonsProps) => (
  <View style={styles.row}>
    <AnswerButton {...props} isTrue={false} />
    <AnswerButton {...props} isTrue />
  </View>
);

function AnswerButton({ isTrue, answer, disabled, onChoose }: TrueFalseButtonsProps & { isTrue: boolean }) {
  const { colorScheme } = useStyles();
  const hasChosen = answer !== undefined;
  const isPassedOver = answer === !isTrue;
  const fadeStyle = useAnimatedStyle(() => ({ opacity: withTiming(isPassedOver ? 0 : 1) }));
  const { circleAnswerButtons } = commonColor[colorScheme].quiz;
  const backgroundColor = isTrue ? circleAnswerButtons.true : circleAnswerButtons.false;

  return (
    <Animated.View style={fadeStyle}>
      <PressableScale
        accessibilityLabel={isTrue ? COMMON_STRINGS.true : COMMON_STRINGS.false}
        disabled={disabled || hasChosen}
        onPress={() => onChoose(isTrue)}
        style={[styles.button, { backgroundColor }]}
      >
        <ImageWrapper
          source={isTrue ? QUIZ_PICTURES.trueButton : QUIZ_PICTURES.falseButton}
          contentFit="contain"
          style={styles.symbol}
        />
      </PressableScale>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: -SIZE / 2,
    flexDirection: 'row',
    justifyContent: 'space-evenly',
  },
  button: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 4,
    borderColor: commonColor.white,
    alignItems: 'center',
    justifyContent: 'center',
    shadowColor: commonColor.black,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.25,
    shadowRadius: 4,
    elevation: 4,
  },
  symbol: { width: '75%', height: '75%' },
});
