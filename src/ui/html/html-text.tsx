import { HtmlView, type TagStyles } from '@corvane/core-components/components/text/html/html-view';
import type { TextStyle } from 'react-native';

import { commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';

import { useStyles } from '../use-styles';
import { useTagStyles } from './use-tag-styles';

type HtmlSettings = {
  tagsStyles: TagStyles;
  /** Of text outside any tag with a style. */
  baseStyle: TextStyle;
};

type HtmlTextProps = {
  htmlString: string;
  /** Font size, line height and colour of the tags, at the normal text size. */
  textProps?: TextStyle;
  overrideProps?: Partial<HtmlSettings>;
};

/** A short HTML text of the content, in the app's typography. */
export function HtmlText({ htmlString, textProps, overrideProps }: HtmlTextProps) {
  const { colorScheme } = useStyles();
  const { tagsStyles } = useTagStyles({ textStyle: { fontSize: 16, lineHeight: 30, ...textProps } });
  const baseStyle = {
    color: commonColor[colorScheme].text.primary,
    fontSize: scaleToFontSettings(16),
    lineHeight: scaleToFontSettings(30),
    fontFamily: 'Rubik-Regular',
  };
  return <HtmlView html={htmlString} allowFontScaling={false} {...{ tagsStyles, baseStyle }} {...overrideProps} />;
}
