import { type ComponentProps, type RefObject, useRef, useState } from 'react';
import {
  type ColorValue,
  Platform,
  type StyleProp,
  StyleSheet,
  type TextInputInstance,
  type TextInputProps,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';

import { CloseSvg, SearchSvg } from '@/artwork/drawings';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { typography } from '@/theme/typography';
import { HitArea } from '@/ui/buttons/hit-area';
import { CorvaneText } from '@/ui/corvane-text';
import { LoadingIndicator } from '@/ui/loading-indicator';
import { useComponentByContextType } from '@/ui/scroll/use-component-by-context-type';
import { useStyles } from '@/ui/use-styles';

const CLEAR_TOUCH_MARGIN = 20;

type FieldProps = Pick<
  TextInputProps,
  'defaultValue' | 'autoFocus' | 'editable' | 'onBlur' | 'onFocus' | 'onTouchStart' | 'onChangeText'
>;

export type SearchInputProps = FieldProps & {
  /** The text, for a caller that keeps it. A change that the user did not type leaves the clear button as it was. */
  input?: string;
  onClearPress?: () => void;
  onSubmit?: () => void;
  /** Shows a spinner in place of the clear button. */
  loading?: boolean;
  placeholderText?: string;
  placeholderPosition?: 'left' | 'right';
  style?: StyleProp<ViewStyle>;
  animatedStyle?: ComponentProps<typeof Animated.View>['style'];
  textInputStyle?: StyleProp<TextStyle>;
  searchIconStyle?: StyleProp<ViewStyle>;
  searchIconSize?: number;
  closeIconSize?: number;
  showSearchIcon?: boolean;
  showCloseIcon?: boolean;
  enableFocusStyle?: boolean;
  focusColor?: ColorValue;
  focusBackgroundColor?: ColorValue;
  inputRef?: RefObject<TextInputInstance | null>;
  /** "other", or else the field stands in a bottom sheet. */
  componentType?: string;
  /** Wins over the field's own settings. */
  inputProps?: TextInputProps;
};

/** The app's search field. It has no border, unless its caller gives it one. */
export function SearchInput({
  input,
  defaultValue,
  autoFocus = false,
  editable,
  onBlur,
  onFocus,
  onTouchStart,
  onChangeText,
  onClearPress,
  onSubmit,
  loading = false,
  placeholderText,
  placeholderPosition = 'left',
  style,
  animatedStyle,
  textInputStyle,
  searchIconStyle,
  searchIconSize = 17,
  closeIconSize = 16,
  showSearchIcon = true,
  showCloseIcon = true,
  enableFocusStyle = true,
  focusColor,
  focusBackgroundColor,
  inputRef,
  componentType = 'other',
  inputProps,
}: SearchInputProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const { text } = commonColor[colorScheme];
  const { TextInputComponent } = useComponentByContextType({ type: componentType });
  const ownRef = useRef<TextInputInstance>(null);
  const field = inputRef ?? ownRef;
  const [isInputCleared, setIsInputCleared] = useState(!(input ?? defaultValue));
  const [isInputFocused, setIsInputFocused] = useState(autoFocus);

  const isHighlighted = enableFocusStyle && isInputFocused;

  function onChangeTextCallback(next: string) {
    setIsInputCleared(next === '');
    onChangeText?.(next);
  }

  function onClearPressCallback() {
    field.current?.clear();
    onChangeTextCallback('');
    if (Platform.OS === 'web') field.current?.focus(); // a browser gives the focus to whatever is pressed
    onClearPress?.();
  }

  return (
    <Animated.View style={animatedStyle}>
      <View
        style={[
          styles.container,
          style,
          isHighlighted && { borderColor: focusColor ?? text.primary },
          isHighlighted && focusBackgroundColor !== undefined && { backgroundColor: focusBackgroundColor },
        ]}
      >
        {showSearchIcon && (
          <View style={[styles.searchIcon, searchIconStyle]}>
            <SearchSvg width={searchIconSize} height={searchIconSize} fill={text.secondary} />
          </View>
        )}
        <TextInputComponent
          ref={field}
          testID="search-input"
          allowFontScaling={false} // its type style has grown already
          accessibilityLabel={placeholderText}
          placeholder={placeholderPosition === 'left' ? placeholderText : undefined}
          placeholderTextColor={text.disabled}
          returnKeyType="search"
          value={input}
          {...{ defaultValue, autoFocus, editable, onTouchStart }}
          onChangeText={onChangeTextCallback}
          onSubmitEditing={() => onSubmit?.()}
          onFocus={(event) => {
            setIsInputFocused(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsInputFocused(false);
            onBlur?.(event);
          }}
          style={[styles.input, textInputStyle]}
          {...inputProps}
        />
        {placeholderPosition === 'right' && isInputCleared && (
          <View style={styles.rightPlaceholder}>
            <CorvaneText style={{ color: text.disabled }}>{placeholderText}</CorvaneText>
          </View>
        )}
        {/* Keeps its room while it is hidden, so that the text doesn't move. */}
        <View aria-hidden={isInputCleared} style={[styles.end, isInputCleared && styles.hidden]}>
          {loading && <LoadingIndicator isLoading indicatorSize={16} />}
          {!loading && showCloseIcon && (
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={ACTIONS_STRINGS.clear}
              testID="search-input-clear-icon"
              hitSlop={CLEAR_TOUCH_MARGIN}
              disabled={editable === false || isInputCleared}
              onPress={onClearPressCallback}
            >
              <HitArea slop={CLEAR_TOUCH_MARGIN} />
              <CloseSvg width={closeIconSize} height={closeIconSize} fill={text.secondary} />
            </TouchableOpacity>
          )}
        </View>
      </View>
    </Animated.View>
  );
}

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    container: {
      zIndex: 3,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      marginTop: spacing.l,
      marginHorizontal: spacing.m,
      paddingVertical: spacing.s,
      paddingLeft: 35,
      paddingRight: 20,
      borderRadius: 30,
      backgroundColor: surfaces.top,
    },
    searchIcon: { position: 'absolute', zIndex: 2, left: spacing.m },
    input: {
      ...typography['subtext-14-regular'],
      flex: 1,
      marginLeft: 5,
      paddingVertical: 1,
      textAlignVertical: 'center',
      // The box shows the focus. Browsers ignore the width of their own style of outline.
      outlineStyle: 'solid',
      outlineWidth: 0,
      color: text.secondary,
    },
    rightPlaceholder: { position: 'absolute', right: spacing.m, pointerEvents: 'none' },
    end: { marginLeft: spacing.xs },
    hidden: { opacity: 0, pointerEvents: 'none' },
  });
};
