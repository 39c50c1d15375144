import { openAddress } from '@corvane/platform/open-address';
import { useMemo } from 'react';
import { Platform, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';

import { type HtmlBlock, layoutHtml, type TextRun } from './layout-html';

/** The look of each tag; one without an entry looks like the text around it. */
export type TagStyles = Record<string, TextStyle>;

type HtmlViewProps = {
  html: string;
  baseStyle: TextStyle;
  tagsStyles: TagStyles;
  /** Off for styles that have grown with the system's text size already. */
  allowFontScaling?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Draws a short HTML text as native text. The markup itself never gets into a page. */
export function HtmlView({ html, baseStyle, tagsStyles, allowFontScaling, style }: HtmlViewProps) {
  const blocks = useMemo(() => layoutHtml(html), [html]);
  return (
    <View style={style}>
      <Blocks blocks={blocks} textStyle={baseStyle} {...{ tagsStyles, allowFontScaling }} />
    </View>
  );
}

type BlocksProps = Pick<HtmlViewProps, 'tagsStyles' | 'allowFontScaling'> & {
  blocks: HtmlBlock[];
  textStyle: TextStyle;
};

function Blocks({ blocks, textStyle, tagsStyles, allowFontScaling }: BlocksProps) {
  return blocks.map((block, index) => {
    if ('runs' in block) {
      return (
        <Text key={index} allowFontScaling={allowFontScaling} style={textStyle}>
          {block.runs.map((run, runIndex) => {
            const link = getLinkProps(run);
            return (
              <Text key={runIndex} {...link} style={[link && styles.link, run.tags.map((tag) => tagsStyles[tag])]}>
                {run.text}
              </Text>
            );
          })}
        </Text>
      );
    }
    const { text, box } = splitStyle(tagsStyles[block.tag]);
    const innerStyle = { ...textStyle, ...text };
    const isList = block.tag === 'ol' || block.tag === 'ul';
    return (
      <View key={index} style={[isList && styles.list, box]}>
        {block.marker && (
          <Text allowFontScaling={allowFontScaling} style={[innerStyle, styles.marker]}>
            {block.marker}
          </Text>
        )}
        <Blocks blocks={block.blocks} textStyle={innerStyle} {...{ tagsStyles, allowFontScaling }} />
      </View>
    );
  });
}

const TEXT_KEYS = [
  'color',
  'fontFamily',
  'fontSize',
  'fontStyle',
  'fontWeight',
  'lineHeight',
  'textAlign',
  'textDecorationLine',
];

/** Native boxes don't hand text styles down to the text inside, so both halves go their own way. */
function splitStyle(style: TextStyle = {}) {
  const entries = Object.entries(style);
  const pick = (isText: boolean): TextStyle =>
    Object.fromEntries(entries.filter(([key]) => TEXT_KEYS.includes(key) === isText));
  return { text: pick(true), box: pick(false) };
}

function getLinkProps({ href }: TextRun) {
  if (!href || !/^https?:\/\//i.test(href)) return undefined;
  // In a browser a real link answers to the keyboard and to a middle click too.
  if (Platform.OS === 'web') return { href, hrefAttrs: { target: '_blank', rel: 'noopener' } };
  return { role: 'link' as const, onPress: () => void openAddress(href).catch(() => {}) };
}

const styles = StyleSheet.create({
  link: { textDecorationLine: 'underline' },
  list: { paddingLeft: 30 },
  marker: { position: 'absolute', left: -30, width: 24, textAlign: 'right' },
});
