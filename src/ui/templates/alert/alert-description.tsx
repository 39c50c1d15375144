import { ScrollView, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { type ColorScheme, commonColor } from '@/theme/common-color';
import type { CorvaneTextType } from '@/theme/corvane-typography';
import { scaleToFontSettings } from '@/theme/font-scale';
import { CorvaneText } from '@/ui/corvane-text';

export type RichDescriptionRun = { text: string; type?: CorvaneTextType };

type AlertDescriptionProps = {
  runs: RichDescriptionRun[];
  textAlign: TextStyle['textAlign'];
  colorScheme: ColorScheme;
  /** One paragraph, in place of blocks beside one another. */
  isInline?: boolean;
  style?: StyleProp<ViewStyle>;
};

const ROW_ALIGNMENTS: { [textAlign in string]?: ViewStyle['justifyContent'] } = { center: 'center', right: 'flex-end' };

/** Much text scrolls in a section of its own and doesn't push the buttons away. */
export function AlertDescription({ runs, textAlign = 'auto', colorScheme, isInline, style }: AlertDescriptionProps) {
  const textStyle = [styles.text, { textAlign, color: commonColor[colorScheme].text.secondary }];
  const texts = runs.map(({ text, type = 'body-16-regular' }, index) => (
    <CorvaneText key={index} type={type} style={textStyle}>
      {text}
    </CorvaneText>
  ));
  return (
    <ScrollView
      nestedScrollEnabled
      alwaysBounceVertical={false}
      contentContainerStyle={styles.content}
      style={[styles.section, style]}
    >
      {isInline ? (
        <CorvaneText type="body-16-regular" style={textStyle}>
          {texts}
        </CorvaneText>
      ) : (
        <View style={[styles.row, { justifyContent: ROW_ALIGNMENTS[textAlign] }]}>{texts}</View>
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  section: { flexGrow: 0, maxHeight: 100 },
  content: { flexGrow: 1, justifyContent: 'center' },
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  text: { maxWidth: '100%', lineHeight: scaleToFontSettings(21) },
});
