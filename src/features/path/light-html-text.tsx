import { scaleToFontSettings } from '@/theme/font-scale';
import { HtmlText } from '@/ui/html/html-text';

type LightHtmlTextProps = { htmlString: string; color: string; lineHeight: number };

/** For the surfaces of a path, which are light in every colour scheme. */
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
