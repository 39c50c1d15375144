import { LinearGradient } from 'expo-linear-gradient';
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { CoreBlurhashImage } from '../components/core-blurhash-image';
import { CoreText } from '../components/core-text';
import { ChevronRightIcon } from '../components/icons/sized-icons';
import { PaddedIcon } from '../components/padded-icon';
import { type StyleContext, useStyles } from '../hooks/use-styles';
import { palettes } from '../tokens/palettes';
import { radius, spacing } from '../tokens/spacing';
import { getCardPress, isComingSoon, type SolvexaCardProps, type SolvexaContentItem } from './solvexa-item';

type SolvexaStoryCardProps = SolvexaCardProps & { captionColor: string };

/** A large cover with the title on it. */
export const SolvexaStoryCard = memo(function SolvexaStoryCard({ captionColor, ...props }: SolvexaStoryCardProps) {
  const { styles } = useStyles(createSolvexaStoryCardStyles);
  const { title, caption, imageUrl, imageBlurhash, state = 'available' } = props.item;
  const badge = getBadge(props.item);
  return (
    <Pressable role="button" {...getCardPress(props)} style={styles.card}>
      <CoreBlurhashImage imageUrl={imageUrl} blurhash={imageBlurhash} style={StyleSheet.absoluteFill} />
      <LinearGradient {...(state === 'available' ? CLEAR_SHADE : TOP_SHADE)} style={styles.content}>
        <View>
          {badge && (
            <CoreText variant="heading/16-semibold" style={styles.text}>
              {badge.title}
            </CoreText>
          )}
          {badge?.subtitle && (
            <CoreText variant="body/12-regular" style={styles.badgeSubtitle}>
              {badge.subtitle}
            </CoreText>
          )}
        </View>
        <View style={styles.footer}>
          <View style={styles.titles}>
            {!!caption && (
              <CoreText variant="heading/14-semibold" style={{ color: captionColor }}>
                {caption}
              </CoreText>
            )}
            <CoreText variant="heading/20-bold" numberOfLines={2} style={styles.text}>
              {title}
            </CoreText>
          </View>
          {!isComingSoon(props.item) && (
            <PaddedIcon size={40} style={styles.chevron}>
              <ChevronRightIcon size={24} color={palettes.white} />
            </PaddedIcon>
          )}
        </View>
      </LinearGradient>
    </Pressable>
  );
});
SolvexaStoryCard.displayName = 'SolvexaStoryCard';

function getBadge(item: SolvexaContentItem): { title: string; subtitle?: string } | undefined {
  if (isComingSoon(item)) return { title: 'Coming Soon', subtitle: item.badgeSubtitle || 'Coming soon' };
  return item.state === 'early-access' ? { title: 'Early Access' } : undefined;
}

const CLEAR_SHADE = { colors: ['transparent', 'transparent', '#000000'], locations: [0, 0.65, 1] } as const;
/** Dark behind the badge too. */
const TOP_SHADE = {
  colors: ['rgba(0, 0, 0, 0.65)', 'transparent', 'transparent', '#000000'],
  locations: [0, 0.2, 0.65, 1],
} as const;

export const createSolvexaStoryCardStyles = ({ colors }: StyleContext) =>
  StyleSheet.create({
    card: {
      width: 300,
      height: 450,
      borderRadius: radius['radius-card'],
      borderWidth: 1,
      borderColor: colors.surface.selected,
      backgroundColor: colors.surface.top,
      overflow: 'hidden',
    },
    content: { flex: 1, justifyContent: 'space-between', padding: spacing['spacing-16'] },
    footer: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing['spacing-8'] },
    titles: { flex: 1 },
    text: { color: palettes.white },
    badgeSubtitle: { color: palettes.Gray[300] },
    chevron: { backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  });
