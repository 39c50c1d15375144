import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInputInstance, TouchableOpacity, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { CaretLeftThickOutlinedSvg } from '@/artwork/drawings';
import { ACTIVE_OPACITY } from '@/foundation/constants';
import { HOME_TEXTS } from '@/texts/pages/home';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { HitArea } from '@/ui/buttons/hit-area';
import { useStyles } from '@/ui/use-styles';

import { HOME_SCENE_STORIES_HORIZONTAL_SPACING } from '../home-spacing';
import { pickName, StorySearchField } from './story-search-field';

type HomeSearchBarProps = { query: string; onChangeQuery: (query: string) => void; onClose: () => void };

const INPUT_HEIGHT = 46;
export const SEARCH_BAR_HEIGHT = INPUT_HEIGHT + 2 * spacing.xs;
const BUTTON_HIT_SLOP = 5;
const FOCUS_INTERVAL = 100;

export function HomeSearchBar({ query, onChangeQuery, onClose }: HomeSearchBarProps) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const [placeholder] = useState(pickName);
  const field = useRef<TextInputInstance>(null);

  // In a browser nothing takes the focus before the search has begun to fade in.
  useEffect(() => {
    const timer = setInterval(() => {
      if (field.current?.isFocused()) clearInterval(timer);
      else field.current?.focus();
    }, FOCUS_INTERVAL);
    return () => clearInterval(timer);
  }, []);

  return (
    <View style={styles.bar}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={HOME_TEXTS.search.close}
        activeOpacity={ACTIVE_OPACITY}
        hitSlop={BUTTON_HIT_SLOP}
        onPress={onClose}
      >
        <HitArea slop={BUTTON_HIT_SLOP} />
        <CaretLeftThickOutlinedSvg width={24} height={24} fill={commonColor[colorScheme].text.primary} />
      </TouchableOpacity>
      <StorySearchField autoFocus {...{ query, onChangeQuery, placeholder }} inputRef={field} style={INPUT_STYLE} />
    </View>
  );
}

const INPUT_STYLE = { height: INPUT_HEIGHT };

const createStyleSheet = (colorScheme: ColorScheme, insets: EdgeInsets) => {
  const { surfaces } = commonColor[colorScheme];
  return StyleSheet.create({
    bar: {
      position: 'absolute',
      top: 0,
      left: 0,
      right: 0,
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.m,
      paddingTop: insets.top + spacing.xs,
      paddingBottom: spacing.xs,
      paddingHorizontal: HOME_SCENE_STORIES_HORIZONTAL_SPACING,
      backgroundColor: surfaces.surface,
    },
  });
};
