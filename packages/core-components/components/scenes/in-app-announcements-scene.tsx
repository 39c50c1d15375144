import { memo, useCallback, useMemo, useRef, useState } from 'react';
import { FlatList, Image, StyleSheet, useWindowDimensions, View } from 'react-native';

import { type StyleContext, useStyles } from '../../hooks/use-styles';
import { GLOBAL_STRINGS } from '../../strings/global-strings';
import { type ColorMode, getPalette, palettes, type ThemeName } from '../../tokens/palettes';
import { createSemanticTokens, type SemanticTokens } from '../../tokens/semantic-tokens';
import { spacing } from '../../tokens/spacing';
import { scaleToFontSettings } from '../../utilities/font-scale';
import { createSnapRow, SNAP_START } from '../../utilities/scroll-snap';
import { ElevatedButton } from '../buttons/elevated-button';
import { ContentCard, type ContentCardProps } from '../cards/content-card';
import { CoreText } from '../core-text';
import { ChevronRightIcon } from '../icons/sized-icons';
import { CircularGradientBackground } from './circular-gradient-background';

export type AnnouncementMessage = {
  title: string;
  description: ContentCardProps['description'];
  /** Shown above the cards while this one is in view. */
  imageUrl: string;
  /** An in-app path: its card has a button that leads there. */
  deepLink?: string;
};

type InAppAnnouncementsSceneProps = {
  title: string;
  messages: AnnouncementMessage[];
  /** "Continue" was pressed on the last card. */
  onClose: () => void;
  mode: ColorMode;
  theme: ThemeName;
  onMessagePress: (message: AnnouncementMessage) => void;
};

const GAP = spacing['spacing-20'];
/** What is new: a row of cards, each with a picture above it. */
export const InAppAnnouncementsScene = memo(function InAppAnnouncementsScene({
  title,
  messages,
  onClose,
  mode,
  theme,
  onMessagePress,
}: InAppAnnouncementsSceneProps) {
  const colors = useMemo(() => createSemanticTokens(theme, mode), [theme, mode]);
  const createStyles = useMemo(() => (context: StyleContext) => createStyleSheet(context, colors), [colors]);
  const { styles, screenWidth, screenHeight } = useStyles(createStyles);
  const { text, surface, cta, shadow } = colors;
  const chevronSize = 16 * useWindowDimensions().fontScale;

  const list = useRef<FlatList<AnnouncementMessage>>(null);
  const [current, setCurrent] = useState(0);
  const [areaHeight, setAreaHeight] = useState(0);
  const cardWidth = 0.9 * screenWidth;
  const cardHeight =
    areaHeight > 0
      ? Math.max(0, areaHeight - 2 * spacing['spacing-16'])
      : Math.max(0.35 * screenHeight, 0.55 * cardWidth);

  // The list refuses another function later on.
  const followCards = useCallback(({ viewableItems }: { viewableItems: { index?: number }[] }) => {
    const first = viewableItems.find(({ index }) => index !== undefined)?.index;
    if (first !== undefined) setCurrent(first);
  }, []);

  function goOn() {
    if (current >= messages.length - 1) return onClose();
    list.current?.scrollToOffset({ offset: (current + 1) * (cardWidth + GAP), animated: true });
  }

  const imageUrl = messages[current]?.imageUrl;
  return (
    <View style={styles.root}>
      <CircularGradientBackground
        innerColor={mode === 'dark' ? getPalette(theme)[100] : palettes.white}
        outerColor={surface.background}
        style={styles.pictureArea}
      >
        <Image source={imageUrl ? { uri: imageUrl } : undefined} resizeMode="contain" style={styles.picture} />
      </CircularGradientBackground>
      <CoreText variant="heading/32-bold" role="heading" style={styles.title}>
        {title}
      </CoreText>
      <View style={styles.cardArea} onLayout={({ nativeEvent }) => setAreaHeight(nativeEvent.layout.height)}>
        <FlatList
          ref={list}
          horizontal
          data={messages}
          keyExtractor={(_message, index) => String(index)}
          renderItem={({ item }) => (
            <View style={SNAP_START}>
              <ContentCard
                title={item.title}
                description={item.description}
                theme={theme}
                customTitleColor={text.primary}
                customDescriptionColor={text.secondary}
                customButtonColor={text.interactive}
                customBackgroundColor={surface.top}
                hasButton={item.deepLink !== undefined}
                buttonLabel="See in action"
                buttonIcon={<ChevronRightIcon size={chevronSize} color={text.interactive} />}
                onButtonPress={() => onMessagePress(item)}
                style={{ width: cardWidth, height: cardHeight }}
              />
            </View>
          )}
          onViewableItemsChanged={followCards}
          viewabilityConfig={HALF_IN_VIEW}
          showsHorizontalScrollIndicator={false}
          bounces={false}
          decelerationRate="fast"
          snapToInterval={cardWidth + GAP}
          snapToAlignment="start"
          disableIntervalMomentum
          style={createSnapRow(GAP)}
          contentContainerStyle={styles.cards}
        />
      </View>
      {messages.length > 1 && (
        <View style={styles.dots}>
          {messages.map((_message, index) => (
            <View key={index} style={[styles.dot, index === current && styles.currentDot]} />
          ))}
        </View>
      )}
      <View style={styles.footer}>
        <ElevatedButton
          isFullWidth
          theme={theme}
          containerStyle={{ backgroundColor: cta.primary }}
          shadowColor={shadow.dark}
          onPress={goOn}
        >
          {GLOBAL_STRINGS.CONTINUE}
        </ElevatedButton>
      </View>
    </View>
  );
});
InAppAnnouncementsScene.displayName = 'InAppAnnouncementsScene';

const HALF_IN_VIEW = { viewAreaCoveragePercentThreshold: 50 };

export const createStyleSheet = (
  { insets, screenWidth, screenHeight }: StyleContext,
  { text, surface, cta }: SemanticTokens,
) =>
  StyleSheet.create({
    root: {
      ...StyleSheet.absoluteFill,
      paddingBottom: Math.max(insets.bottom, spacing['spacing-16']),
      backgroundColor: surface.background,
    },
    // Gives way where a small screen leaves no room for the text.
    pictureArea: {
      flexShrink: 1,
      width: '100%',
      height: Math.min(0.38 * screenHeight, screenWidth),
      marginTop: insets.top + spacing['spacing-24'],
      justifyContent: 'center',
      alignItems: 'center',
    },
    picture: { width: '90%', height: '90%' },
    title: { marginHorizontal: spacing['spacing-40'], lineHeight: scaleToFontSettings(32), color: text.primary },
    cardArea: { flex: 1, minHeight: 0.35 * screenHeight },
    cards: { paddingHorizontal: GAP, paddingVertical: spacing['spacing-16'], gap: GAP },
    dots: { flexDirection: 'row', justifyContent: 'center', gap: spacing['spacing-8'] },
    dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: surface.underground },
    currentDot: { backgroundColor: cta.primary },
    footer: { paddingHorizontal: spacing['screen-padding-x'], paddingTop: spacing['spacing-16'] },
  });
