import type { UpcomingStory } from '@corvane/contract/story';
import { StyleSheet, View } from 'react-native';

import { PAGES_STRINGS } from '@/texts/pages-strings';
import { allColors } from '@/theme/all-colors';
import { commonColor } from '@/theme/common-color';
import { scaleToFontSettings } from '@/theme/font-scale';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { DialogTitle } from '@/ui/dialog';
import { ImageWrapper } from '@/ui/images/image-wrapper';

const texts = PAGES_STRINGS['bv.PathPage'];

export const UpcomingStoriesList = ({ stories }: { stories: Partial<UpcomingStory>[] }) => (
  <View style={styles.list}>
    <DialogTitle type="heading-20-semi-bold" style={styles.dark}>
      {texts.upcomingCharactersTitle}
    </DialogTitle>
    <CorvaneText type="body-16-regular" style={[styles.dark, styles.description]}>
      {texts.upcomingChractersDescription}
    </CorvaneText>
    {stories.map(({ id, title, subtitle, image_url }) => (
      <View key={id} style={styles.row}>
        <ImageWrapper source={image_url} contentFit="cover" style={styles.picture} />
        <View style={styles.card}>
          {title ? (
            <CorvaneText type="body-16-semi-bold" style={[styles.dark, styles.title]}>
              {title}
            </CorvaneText>
          ) : null}
          {subtitle ? (
            <CorvaneText type="subtext-14-semi-bold" style={styles.grey}>
              {subtitle}
            </CorvaneText>
          ) : null}
        </View>
      </View>
    ))}
    {stories.length === 0 && (
      <CorvaneText type="subtext-14-semi-bold" style={[styles.grey, styles.nothing]}>
        {texts.noUpcomingStories}
      </CorvaneText>
    )}
  </View>
);

const styles = StyleSheet.create({
  list: { gap: spacing.s },
  dark: { color: allColors.gray[1000] },
  grey: { color: allColors.gray[600] },
  description: { marginBottom: spacing.s, lineHeight: scaleToFontSettings(22) },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m },
  picture: { width: 64, height: 64, borderRadius: 32, backgroundColor: allColors.gray[300] },
  card: {
    flex: 1,
    paddingHorizontal: spacing.l,
    paddingVertical: spacing.s,
    borderRadius: 28,
    backgroundColor: commonColor.white,
  },
  title: { lineHeight: scaleToFontSettings(22) },
  nothing: { textAlign: 'center' },
});
