import type { RefObject } from 'react';
import { type StyleProp, StyleSheet, type TextInputInstance, type ViewStyle } from 'react-native';

import { screenWidth } from '@/foundation/constants';
import { HOME_TEXTS } from '@/texts/pages/home';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { SearchInput } from '@/ui/templates/search-input';
import { useStyles } from '@/ui/use-styles';

type StorySearchFieldProps = {
  query: string;
  onChangeQuery: (query: string) => void;
  placeholder: string;
  inputRef: RefObject<TextInputInstance | null>;
  autoFocus?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const StorySearchField = ({
  query,
  onChangeQuery,
  placeholder,
  inputRef,
  autoFocus,
  style,
}: StorySearchFieldProps) => {
  const { styles } = useStyles(createStyleSheet);
  return (
    <SearchInput
      input={query}
      onChangeText={onChangeQuery}
      inputRef={inputRef}
      autoFocus={autoFocus}
      placeholderText={placeholder}
      style={[styles.input, style]}
      textInputStyle={styles.text}
      inputProps={INPUT_PROPS}
    />
  );
};

const INPUT_PROPS = {
  accessibilityLabel: HOME_TEXTS.search.open,
  autoCapitalize: 'none',
  autoCorrect: false,
} as const;

/** Of somebody whose story can be found. */
export function pickName() {
  const { names } = HOME_TEXTS.search;
  return names[Math.floor(Math.random() * names.length)];
}

const createStyleSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({
    input: {
      width: 0.7 * screenWidth,
      marginTop: 0,
      marginHorizontal: 0,
      paddingVertical: 0,
      borderRadius: 24,
      borderWidth: 1,
      borderColor: commonColor[colorScheme].text.disabled,
    },
    // A browser would keep its fields wider than a small screen has room for.
    text: { minWidth: 0 },
  });
