import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, TouchableHighlight, View, type ViewStyle } from 'react-native';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { DRAWER_HORIZONTAL_PADDING } from '@/ui/sheet/drawer-layout';
import { useStyles } from '@/ui/use-styles';

export type PickerOption = {
  name?: string;
  /** An address, or a drawing. */
  image?: ReactNode;
  count?: number | string;
  /** Without it the row can't be pressed. */
  onPress?: () => void;
  /** Takes the place of the whole row, and needs a style for its touch area. */
  customRender?: ReactNode;
  customRenderContainerStyle?: StyleProp<ViewStyle>;
  optionStyle?: StyleProp<ViewStyle>;
  optionTextStyle?: StyleProp<TextStyle>;
};

type OptionRowProps = { option: PickerOption; isFirst: boolean; onChoose: () => void };

export function OptionRow({ option, isFirst, onChoose }: OptionRowProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { onPress, customRender, customRenderContainerStyle, optionStyle } = option;
  const touchable = {
    accessibilityRole: 'button',
    underlayColor: commonColor[colorScheme].surfaces.top,
    onPress: onChoose,
  } as const;
  return (
    <View style={!isFirst && styles.separated}>
      {!customRender && (
        <TouchableHighlight {...touchable} disabled={!onPress} style={[styles.row, optionStyle]}>
          <View style={styles.content}>
            <OptionLabel {...option} />
          </View>
        </TouchableHighlight>
      )}
      {customRender && Boolean(customRenderContainerStyle) && (
        <TouchableHighlight {...touchable} style={customRenderContainerStyle}>
          <View>{customRender}</View>
        </TouchableHighlight>
      )}
    </View>
  );
}

function OptionLabel({ name, image, count, optionTextStyle }: PickerOption) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <>
      {typeof image === 'string' ? (
        <ImageWrapper source={image} contentFit="contain" style={styles.image} />
      ) : (
        typeof image === 'object' && image
      )}
      <CorvaneText type="body-16-regular" numberOfLines={1} style={[styles.name, optionTextStyle]}>
        {name}
      </CorvaneText>
      {count !== undefined && <CorvaneText style={styles.count}>{count}</CorvaneText>}
    </>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    separated: { borderTopWidth: 1, borderTopColor: surfaces.underground },
    // As wide as the screen, with the label in line with the title.
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      height: 50,
      marginHorizontal: -DRAWER_HORIZONTAL_PADDING,
      paddingHorizontal: DRAWER_HORIZONTAL_PADDING,
    },
    content: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
    image: { width: 24, height: 24, marginRight: spacing.m },
    name: { flexShrink: 1, marginLeft: spacing.xxs, color: text.primary },
    count: { marginLeft: spacing.xs, color: text.disabled },
  });
};
