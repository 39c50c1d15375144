import { CoreProvider, paletteNames, useStyles } from '@corvane/core-components';
import type { StyleContext } from '@corvane/core-components/hooks/use-styles';
import type { ThemeName } from '@corvane/core-components/tokens/palettes';
import { type ComponentType, type ReactNode, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { spacing } from '@/theme/spacing';
import { useStyles as useAppStyles } from '@/ui/use-styles';

import { Choice } from '../choice';
import { ActionSection } from './action-section';
import { AlertSection } from './alert-section';
import { BannerSection } from './banner-section';
import { CardSection } from './card-section';
import { FilmSection } from './film-section';
import { InputSection } from './input-section';
import { QuestionSection } from './question-section';
import { RatingSection } from './rating-section';
import { SceneSection } from './scene-section';
import { SignInSection } from './sign-in-section';
import { SisterAppSection } from './sister-app-section';
import { TabBarSection } from './tab-bar-section';
import { TemplateSection } from './template-section';
import { TextCardSection } from './text-card-section';
import { TextSection } from './text-section';
import { WidgetSection } from './widget-section';

/** By their names, the groups of components. */
const GROUPS: Record<string, ComponentType> = {
  'Sign-in': SignInSection,
  Inputs: InputSection,
  Texts: TextSection,
  Actions: ActionSection,
  Cards: CardSection,
  'Content cards': TextCardSection,
  Ratings: RatingSection,
  Alerts: AlertSection,
  Widgets: WidgetSection,
  Banner: BannerSection,
  'Tab bar': TabBarSection,
  Scenes: SceneSection,
  'Sister apps': SisterAppSection,
  Questions: QuestionSection,
  Films: FilmSection,
  Pages: TemplateSection,
};

const THEMES: ThemeName[] = ['default', ...paletteNames];

/** The whole design system, in a palette of choice. The gallery's colour scheme chooses between light and dark. */
export function CoreGallery() {
  const { colorScheme } = useAppStyles();
  const [group, setGroup] = useState('Sign-in');
  const Group = GROUPS[group];
  const [defaultTheme, setDefaultTheme] = useState<ThemeName>('default');
  const config = useMemo(
    () => ({ colorMode: colorScheme === 'light' ? ('light' as const) : ('dark' as const), defaultTheme }),
    [colorScheme, defaultTheme],
  );
  return (
    <CoreProvider config={config}>
      <View testID="gallery-core-groups">
        <Choice values={Object.keys(GROUPS)} chosen={group} onChoose={setGroup} />
      </View>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <Choice values={THEMES} chosen={defaultTheme} onChoose={setDefaultTheme} />
      </ScrollView>
      <Ground>
        <Group />
      </Ground>
    </CoreProvider>
  );
}

/** The palette's own, from edge to edge. */
const Ground = ({ children }: { children: ReactNode }) => (
  <View style={useStyles(createGroundStyles).styles.ground}>{children}</View>
);

const createGroundStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    ground: {
      marginHorizontal: -spacing.m,
      paddingHorizontal: spacing.m,
      paddingBottom: spacing.xxxl,
      backgroundColor: colors.surface.background,
    },
  });
