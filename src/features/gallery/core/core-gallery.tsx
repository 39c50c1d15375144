import { CoreProvider, paletteNames, useStyles } from '@corvane/core-components';
import type { StyleContext } from '@corvane/core-components/hooks/use-styles';
import type { ThemeName } from '@corvane/core-components/tokens/palettes';
import { type ReactNode, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { spacing } from '@/theme/spacing';
import { useStyles as useAppStyles } from '@/ui/use-styles';

import { Choice } from '../choice';
import { ActionSection } from './action-section';
import { BannerSection } from './banner-section';
import { CardSection } from './card-section';
import { InputSection } from './input-section';
import { SignInSection } from './sign-in-section';
import { TabBarSection } from './tab-bar-section';
import { TextCardSection } from './text-card-section';
import { TextSection } from './text-section';

/** One for each group of components. */
const SECTIONS = [
  SignInSection,
  InputSection,
  TextSection,
  ActionSection,
  CardSection,
  TextCardSection,
  BannerSection,
  TabBarSection,
];

const THEMES: ThemeName[] = ['default', ...paletteNames];

/** The whole design system, in a palette of choice. The gallery's colour scheme chooses between light and dark. */
export function CoreGallery() {
  const { colorScheme } = useAppStyles();
  const [defaultTheme, setDefaultTheme] = useState<ThemeName>('default');
  const config = useMemo(
    () => ({ colorMode: colorScheme === 'light' ? ('light' as const) : ('dark' as const), defaultTheme }),
    [colorScheme, defaultTheme],
  );
  return (
    <CoreProvider config={config}>
      <ScrollView horizontal showsHorizontalScrollIndicator={false}>
        <Choice values={THEMES} chosen={defaultTheme} onChoose={setDefaultTheme} />
      </ScrollView>
      <Ground>
        {SECTIONS.map((Section) => (
          <Section key={Section.name} />
        ))}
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
