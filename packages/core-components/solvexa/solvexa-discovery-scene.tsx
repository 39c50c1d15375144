/*
 * Composes the programme's page: banner, one section for each app and footer, with the trailer
 * lying over them while it plays. Which trailer showing is on is the only state; the rest comes
 * from props. A press on a piece of the running app goes to `onContentPress`, and one on anything
 * of another app opens that app's link. The back button stands outside the scrolled content and
 * stays in place.
 */
import { memo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { BackButton } from '../components/buttons/icon-buttons';
import type { AppCode } from '../cross-app/app-metadata';
import { useGetAppPress } from '../cross-app/use-get-app-press';
import { type StyleContext, useStyles } from '../hooks/use-styles';
import { CoreProvider } from '../provider/core-provider';
import { palettes } from '../tokens/palettes';
import { spacing } from '../tokens/spacing';
import { OUT_OF_REACH } from '../utilities/out-of-reach';
import { SECTION_INSET, SolvexaAppSection } from './solvexa-app-section';
import { SolvexaFooter } from './solvexa-footer';
import { SolvexaHeaderBanner } from './solvexa-header-banner';
import type { SolvexaContentItem } from './solvexa-item';
import type { SolvexaApp } from './solvexa-programme';
import { getOrderedSolvexaSections, type SolvexaContentStates } from './solvexa-sections';
import { SolvexaTrailerPlayer, type TrailerWatchSummary } from './solvexa-trailer-player';

type SolvexaDiscoverySceneProps = {
  /** The app that it runs in. */
  currentApp: SolvexaApp;
  /** In place of the pieces that the programme names for it. */
  currentAppContent?: SolvexaContentItem[];
  contentStates?: SolvexaContentStates;
  /**
   * Read once, as the page mounts, and true where it's left out. A later change neither opens nor
   * closes the trailer.
   */
  showTrailerOnMount?: boolean;
  /** Another page lies above it. */
  isCovered?: boolean;
  onBack: () => void;
  /** A piece of the running app was pressed. */
  onContentPress?: (item: SolvexaContentItem) => void;
  /** Runs before the other app's link opens. A promise holds that up for a second at most. */
  onGetAppPress?: (app: AppCode) => unknown;
  /**
   * Runs when the trailer closes. `isReplay` is true if it was started from the banner.
   */
  onTrailerWatched?: (summary: TrailerWatchSummary & { isReplay: boolean }) => void;
};

/** The programme that the sister apps share: one myth, and what each of them makes of it. */
export const SolvexaDiscoveryScene = memo(function SolvexaDiscoveryScene(props: SolvexaDiscoverySceneProps) {
  // Hooks see only the providers above the component that calls them. `Programme` is a component
  // of its own so that its hooks run below this one.
  return (
    <CoreProvider config={LOOK}>
      <Programme {...props} />
    </CoreProvider>
  );
});
SolvexaDiscoveryScene.displayName = 'SolvexaDiscoveryScene';

/**
 * Kept outside the component so that each render hands the provider the same object.
 */
const LOOK = { colorMode: 'dark', defaultTheme: 'Gray' } as const;

function Programme({
  currentApp,
  currentAppContent,
  contentStates,
  showTrailerOnMount = true,
  isCovered,
  onBack,
  onContentPress,
  onGetAppPress,
  onTrailerWatched,
}: SolvexaDiscoverySceneProps) {
  const { styles } = useStyles(createSolvexaDiscoverySceneStyles);
  const openInstallLink = useGetAppPress('meldra-discovery-page');
  // Says both whether the trailer is open and what opened it: `first` with the page, `replay` from
  // the banner, undefined while closed.
  const [trailer, setTrailer] = useState<'first' | 'replay' | undefined>(showTrailerOnMount ? 'first' : undefined);

  // Arguments are evaluated first, so `onGetAppPress` has already run when `openInstallLink`
  // receives its result, be it a promise or not. If it throws at once, the link isn't opened.
  const getApp = (app: AppCode) => void openInstallLink(app, onGetAppPress?.(app));

  function closeTrailer(summary: TrailerWatchSummary) {
    setTrailer(undefined);
    // `trailer` still holds this render's value here, although the state has just been cleared, so
    // the comparison sees how the trailer was opened.
    onTrailerWatched?.({ ...summary, isReplay: trailer === 'replay' });
  }

  // The page stays mounted below the trailer and merely takes the `OUT_OF_REACH` props, so it
  // keeps its scroll position. The trailer is its sibling: as a child it would be put out of reach
  // too.
  return (
    <View style={styles.scene}>
      <View {...(trailer && OUT_OF_REACH)} style={styles.scene}>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
          <SolvexaHeaderBanner onReplay={() => setTrailer('replay')} />
          <View style={styles.sections}>
            {getOrderedSolvexaSections(currentApp, currentAppContent, contentStates).map((section) => {
              // In `corvane`, a piece of `corvane` is handed on as it is, while one of `sarnoth`
              // does the same as that section's button and the piece itself is dropped.
              const isOwned = section.app === currentApp;
              return (
                <SolvexaAppSection
                  key={section.app}
                  section={section}
                  isOwned={isOwned}
                  onGetPress={() => getApp(section.app)}
                  onItemPress={(item) => (isOwned ? onContentPress?.(item) : getApp(section.app))}
                />
              );
            })}
          </View>
          <SolvexaFooter />
        </ScrollView>
        <View style={styles.back}>
          <BackButton variant="flat" onPress={onBack} />
        </View>
      </View>
      {trailer && <SolvexaTrailerPlayer isCovered={isCovered} onDismiss={closeTrailer} />}
    </View>
  );
}

/**
 * The content is padded by the inset at the bottom but not at the top, so the banner reaches up
 * behind the status bar. The back button adds the top inset itself.
 */
export const createSolvexaDiscoverySceneStyles = ({ insets }: StyleContext) =>
  StyleSheet.create({
    scene: { flex: 1, backgroundColor: palettes.Gray[1100] },
    content: { gap: spacing['screen-section-gap'], paddingBottom: insets.bottom + spacing['spacing-32'] },
    sections: { gap: spacing['screen-section-gap'], paddingHorizontal: SECTION_INSET },
    back: { position: 'absolute', top: insets.top + spacing['spacing-8'], left: spacing['spacing-24'] },
  });
