import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import type { CorvaneTextType } from '@/theme/corvane-typography';
import { CorvaneText } from '@/ui/corvane-text';

export type RichDescriptionRun = { text: string; type?: CorvaneTextType };

type AlertDescriptionProps = {
  runs: RichDescriptionRun[];
  textAlign: TextStyle['textAlign'];
  colorScheme: ColorScheme;
  style?: StyleProp<ViewStyle>;
};

const ROW_ALIGNMENTS: { [textAlign in string]?: ViewStyle['justifyContent'] } = { center: 'center', right: 'flex-end' };

/** Blocks of text in a row. Many of them scroll in a section of their own and don't push the buttons away. */
export const AlertDescription = ({ runs, textAlign = 'auto', colorScheme, style }: AlertDescriptionProps) => (
  <ScrollView
    nestedScrollEnabled
    alwaysBounceVertical={false}
    contentContainerStyle={styles.content}
    style={[styles.section, style]}
  >
    <View style={[styles.row, { justifyContent: ROW_ALIGNMENTS[textAlign] }]}>
      {runs.map(({ text, type = 'body-16-regular' }, index) => (
        <CorvaneText
          key={index}
          type={type}
          style={[styles.text, { textAlign, color: commonColor[colorScheme].text.secondary }]}
        >
          {text}
        </CorvaneText>
      ))}
    </View>
  </ScrollView>
);

const styles = StyleSheet.create({
  section: { flexGrow: 0, maxHeight: 100 },
  content: { flexGrow: 1, justifyContent: 'center' },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  text: { maxWidth: '100%', lineHeight: 21 },
});
