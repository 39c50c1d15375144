import type { TagStyles } from '@corvane/core-components/components/text/html/html-view';
import { useMemo } from 'react';
import type { TextStyle } from 'react-native';

import { chooseByColorScheme } from '@/foundation/color-functions';
import { selectColorScheme, useSelectViewObject } from '@/foundation/storage/view-object';
import { allColors } from '@/theme/all-colors';
import { commonColor, type ColorScheme } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';

type GivenTextStyle = Pick<TextStyle, 'fontSize' | 'lineHeight' | 'color'>;

export function useTagStyles({ textStyle: { fontSize, lineHeight, color } = {} }: { textStyle?: GivenTextStyle }) {
  const colorScheme = useSelectViewObject(selectColorScheme);
  return useMemo(
    () => createTagStyles(colorScheme, { fontSize, lineHeight, color }),
    [colorScheme, fontSize, lineHeight, color],
  );
}

export function createTagStyles(colorScheme: ColorScheme, given: GivenTextStyle) {
  const { fontSize: baseSize = 18, color = commonColor[colorScheme].text.primary } = given;
  const fontSize = scaleToFontSettings(baseSize);
  const lineHeight = scaleToFontSettings(given.lineHeight ?? baseSize + 4);
  const { blue } = allColors;

  const fontStyle: TextStyle = { fontSize, lineHeight, color, fontFamily: 'Rubik-Regular' };
  const bold: TextStyle = { ...fontStyle, fontWeight: 'bold', fontFamily: 'Rubik' };
  const italic: TextStyle = { ...fontStyle, fontStyle: 'italic', fontFamily: 'Rubik' };
  const link: TextStyle = {
    ...fontStyle,
    color: chooseByColorScheme({ colorScheme, lightOption: blue[600], darkOption: blue[200] }),
    textDecorationLine: 'none',
  };
  const list: TextStyle = { ...fontStyle, width: '100%', marginTop: 7, marginBottom: 0 };

  const tagsStyles: TagStyles = {
    div: fontStyle,
    span: fontStyle,
    warningtag: fontStyle,
    p: { ...fontStyle, marginTop: 0, marginBottom: 0 },
    a: link,
    h1: bold,
    h2: bold,
    h3: bold,
    h4: bold,
    b: bold,
    strong: bold,
    i: italic,
    em: italic,
    blockquote: { ...italic, paddingHorizontal: 20, borderLeftWidth: 4, borderLeftColor: 'rgba(0,0,0,0.2)' },
    ol: { ...list, marginLeft: -8 },
    ul: { ...list, marginLeft: -15 },
    li: { ...fontStyle, marginRight: 5, marginTop: 0, marginBottom: 10, paddingTop: 0 },
    body: {},
  };
  return { fontStyle, tagsStyles };
}
