import type { StyleProp, TextStyle } from 'react-native';

import { CorvaneText } from '@/ui/corvane-text';

type EmphasisedTextProps = {
  size?: 'body-16' | 'subtext-14';
  /** Every second one stands out. */
  parts: readonly (string | number)[];
  /** Goes to the emphasised parts too, so it can't hold a margin. */
  style?: StyleProp<TextStyle>;
};

export const EmphasisedText = ({ size = 'body-16', parts, style }: EmphasisedTextProps) => (
  <CorvaneText type={`${size}-regular`} style={style}>
    {parts.map((part, index) =>
      index % 2 === 0 ? (
        part
      ) : (
        <CorvaneText key={index} type={`${size}-semi-bold`} style={style}>
          {part}
        </CorvaneText>
      ),
    )}
  </CorvaneText>
);
