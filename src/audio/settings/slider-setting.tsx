import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { commonColor, type ColorScheme } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { Slider } from './slider';

type SliderSettingProps = {
  title: string;
  description?: string;
  /** Where the slider starts; a later change doesn't move it. */
  initialValue: number;
  /** In place of the value. */
  valueComponent?: ReactNode;
  /** What that says, for screen readers. */
  valueText?: string;
  onValueChange: (value: number) => void;
  minimumValue?: number;
  maximumValue?: number;
  step?: number;
  showAsPercentage?: boolean;
  sliderLeftIcon?: ReactNode;
  sliderRightIcon?: ReactNode;
};

export const VALUE_WIDTH = 56;

export function SliderSetting({
  title,
  description,
  initialValue,
  valueComponent,
  valueText,
  onValueChange,
  minimumValue = 0,
  maximumValue = 1,
  step,
  showAsPercentage = true,
  sliderLeftIcon,
  sliderRightIcon,
}: SliderSettingProps) {
  const { styles } = useStyles(createStyleSheet);
  const [value, setValue] = useState(initialValue);
  const ownText = showAsPercentage ? `${Math.round(value * 100)}%` : `${value}`;

  function changeValue(moved: number) {
    const next = Math.round(moved * 100) / 100;
    setValue(next);
    onValueChange(next);
  }

  return (
    <View style={styles.setting}>
      <View style={styles.titleLine}>
        <View style={styles.texts}>
          <CorvaneText type="heading-20-semi-bold" style={styles.title}>
            {title}
          </CorvaneText>
          {description ? (
            <CorvaneText type="body-16-regular" style={styles.description}>
              {description}
            </CorvaneText>
          ) : null}
        </View>
        {valueComponent ?? (
          <CorvaneText type="body-16-semi-bold" style={styles.value}>
            {ownText}
          </CorvaneText>
        )}
      </View>
      <View style={styles.sliderLine}>
        {sliderLeftIcon}
        <Slider
          initialValue={initialValue}
          minimumValue={minimumValue}
          maximumValue={maximumValue}
          step={step}
          onValueChange={changeValue}
          accessibilityLabel={title}
          valueText={valueText ?? ownText}
        />
        {sliderRightIcon}
      </View>
    </View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { text } = commonColor[colorScheme];
  return StyleSheet.create({
    setting: { gap: spacing.xs },
    titleLine: { flexDirection: 'row' },
    texts: { flex: 1 },
    title: { color: text.primary },
    description: { color: text.secondary },
    value: { width: VALUE_WIDTH, textAlign: 'right', color: text.primary },
    sliderLine: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs },
  });
};
