import { scaleToFontSettings } from '@/theme/font-scale';

import { HtmlText } from './html-text';

type LightHtmlTextProps = { htmlString: string; color: string; lineHeight: number };

/** For surfaces that are light in every colour scheme, such as those of a path. */
export const LightHtmlText = ({ htmlString, color, lineHeight }: LightHtmlTextProps) => (
  <HtmlText
    htmlString={htmlString}
    textProps={{ color, lineHeight }}
    overrideProps={{
      baseStyle: {
        fontSize: scaleToFontSettings(16),
        lineHeight: scaleToFontSettings(lineHeight),
        fontFamily: 'Rubik-Regular',
        color,
      },
    }}
  />
);
