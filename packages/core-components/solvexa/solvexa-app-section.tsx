/*
 * Lays out one app's part of the programme: a tinted header, a description if there is one, and a
 * row of cards that scrolls sideways. Ownership decides whether the header shows a mark or a
 * button, and whether pieces still to come can be pressed. The section's card style decides which
 * component draws its pieces. No state is kept here; presses go up to the parent, which decides
 * where they lead.
 */
import { memo } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';

import { CoreText } from '../components/core-text';
import { CheckIcon } from '../components/icons/sized-icons';
import { HeaderTextGroup } from '../components/text/header-text-group';
import { palettes } from '../tokens/palettes';
import { radius, spacing } from '../tokens/spacing';
import { AppIconBadge } from './app-icon-badge';
import { SolvexaContentPreviewCard } from './solvexa-content-preview-card';
import type { SolvexaContentItem } from './solvexa-item';
import type { SolvexaSection } from './solvexa-sections';
import { SolvexaStoryCard } from './solvexa-story-card';

type SolvexaAppSectionProps = {
  /**
   * Brings its own colours and card style, so nothing here depends on which app it is.
   */
  section: SolvexaSection;
  /** It is the running app's own. */
  isOwned: boolean;
  /**
   * Reached from the header's button alone, which an owned section doesn't have.
   */
  onGetPress: () => void;
  /**
   * Gets the pressed piece whether the app is owned or not; the parent has to tell the two cases
   * apart.
   */
  onItemPress: (item: SolvexaContentItem) => void;
};

/** One of the programme's apps, and what it makes of the myth. */
export const SolvexaAppSection = memo(function SolvexaAppSection({
  section,
  isOwned,
  onGetPress,
  onItemPress,
}: SolvexaAppSectionProps) {
  // `description` is a list of runs, bold or regular, nested in one text so that they wrap as a
  // single paragraph. An empty list leaves out the whole block with its coloured edge.
  const { app, name, subtitle, cardStyle, accentColor, tintColor, captionColor, description, items } = section;
  // Any other card style gets the preview card and the wider gap.
  const isStory = cardStyle === 'story';
  return (
    <View style={styles.section}>
      <View style={[styles.header, { backgroundColor: tintColor }]}>
        <AppIconBadge app={app} />
        <HeaderTextGroup
          title={name}
          titleVariant="heading/20-bold"
          titleColor={palettes.Gray[50]}
          titleProps={{ role: 'heading' }}
          subtitle={subtitle}
          subtitleVariant="heading/14-regular"
          subtitleColor={palettes.Gray[100]}
          style={styles.titles}
        />
        {isOwned ? (
          <View style={styles.owned}>
            <CheckIcon size={16} color={palettes.Green[500]} strokeWidth={3} />
            <CoreText variant="heading/14-semibold" style={styles.label}>
              Owned
            </CoreText>
          </View>
        ) : (
          <Pressable
            role="button"
            aria-label={`Get ${name}`}
            onPress={onGetPress}
            style={({ pressed }) => [styles.get, { backgroundColor: accentColor, opacity: pressed ? 0.85 : 1 }]}
          >
            <CoreText variant="heading/14-semibold" style={styles.label}>
              Get
            </CoreText>
          </Pressable>
        )}
      </View>
      {description.length > 0 && (
        <View style={[styles.description, { borderLeftColor: accentColor }]}>
          <CoreText variant="body/14-regular" style={styles.descriptionText}>
            {description.map(({ text, bold }, index) => (
              <CoreText key={index} variant={bold ? 'body/14-bold' : 'body/14-regular'} style={styles.descriptionText}>
                {text}
              </CoreText>
            ))}
          </CoreText>
        </View>
      )}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.carousel}
        contentContainerStyle={[styles.cards, { gap: spacing[isStory ? 'spacing-12' : 'spacing-16'] }]}
      >
        {items.map((item) => {
          // A locked piece of another app stays pressable, since the press can still lead to that
          // app; in the owned section `getCardPress` disables it on the preview card. The key is
          // passed apart from these props because React warns about a key that arrives in a
          // spread.
          const card = { item, onPress: onItemPress, pressableWhenLocked: !isOwned };
          return isStory ? (
            <SolvexaStoryCard key={item.id} {...card} captionColor={captionColor} />
          ) : (
            <SolvexaContentPreviewCard key={item.id} {...card} />
          );
        })}
      </ScrollView>
    </View>
  );
});
SolvexaAppSection.displayName = 'SolvexaAppSection';

/** Between the sections and the sides of the screen, which the cards may reach as they scroll. */
export const SECTION_INSET = spacing['spacing-12'];

/**
 * `carousel` and `cards` belong together: the negative margin cancels the inset that the page puts
 * around the sections, and the padding restores it inside the scrolled content. At rest the first
 * card lines up with the header, yet the cards can scroll to the edge of the screen. These styles
 * are built as the module loads, so `SECTION_INSET` has to be defined above them.
 */
const styles = StyleSheet.create({
  section: { gap: spacing['spacing-16'] },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing['spacing-12'],
    padding: spacing['spacing-12'],
    borderRadius: radius['radius-rounded'],
  },
  titles: { flex: 1 },
  owned: { flexDirection: 'row', alignItems: 'center', gap: spacing['spacing-4'] },
  get: {
    justifyContent: 'center',
    height: 40,
    paddingHorizontal: spacing['spacing-20'],
    borderRadius: radius['radius-rounded'],
  },
  label: { color: palettes.white },
  description: { borderLeftWidth: 3, paddingLeft: spacing['spacing-12'] },
  descriptionText: { color: palettes.Gray[100] },
  carousel: { marginHorizontal: -SECTION_INSET },
  cards: { paddingHorizontal: SECTION_INSET },
});
