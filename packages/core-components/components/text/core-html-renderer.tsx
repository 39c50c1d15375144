import { memo, useMemo } from 'react';
import type { TextStyle } from 'react-native';

import { spacing } from '../../tokens/spacing';
import { SCREEN_WIDTH } from '../../utilities/screen-size';
import {
  createDefaultBaseStyle,
  createDefaultTagsStyles,
  DEFAULT_FONT_FAMILIES,
  DEFAULT_SYSTEM_FONTS,
  type FontFamilies,
} from './html/html-defaults';
import { HtmlView, type TagStyles } from './html/html-view';

type CoreHtmlRendererProps = {
  html: string;
  contentWidth?: number;
  /** For the default styles only, as are the `fontFamilies`. */
  textColor?: string;
  baseStyle?: TextStyle;
  tagsStyles?: TagStyles;
  fontFamilies?: Partial<FontFamilies>;
  /** What a style may ask for besides `fontFamilies`. Any other family gives way to that of the text around it. */
  systemFonts?: string[];
};

/** A short HTML text in the typography of the design system. */
export const CoreHtmlRenderer = memo(function CoreHtmlRenderer({
  html,
  contentWidth = SCREEN_WIDTH - spacing['spacing-48'],
  textColor = '#000000',
  baseStyle,
  tagsStyles,
  fontFamilies,
  systemFonts = DEFAULT_SYSTEM_FONTS,
}: CoreHtmlRendererProps) {
  const looks = useMemo(() => {
    const fonts = { ...DEFAULT_FONT_FAMILIES, ...fontFamilies };
    const known = [...systemFonts, ...Object.values(fonts)];
    const withKnownFont = ({ fontFamily, ...style }: TextStyle): TextStyle =>
      fontFamily && known.includes(fontFamily) ? { ...style, fontFamily } : style;
    const tags = Object.entries(tagsStyles ?? createDefaultTagsStyles(textColor, fonts));
    return {
      baseStyle: withKnownFont(baseStyle ?? createDefaultBaseStyle(textColor, fonts)),
      tagsStyles: Object.fromEntries(tags.map(([tag, style]) => [tag, withKnownFont(style)])),
    };
  }, [textColor, baseStyle, tagsStyles, fontFamilies, systemFonts]);

  return <HtmlView html={html} {...looks} style={{ maxWidth: contentWidth }} />;
});
CoreHtmlRenderer.displayName = 'CoreHtmlRenderer';
