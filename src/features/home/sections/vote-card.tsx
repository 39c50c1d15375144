import type { ImageProps } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { PressableScale } from '@/ui/buttons/pressable-scale';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { LedgeCard } from '@/ui/ledge-card';
import { useStyles } from '@/ui/use-styles';

import { HOME_SCENE_STORIES_HORIZONTAL_SPACING } from '../home-spacing';

type VoteCardProps = {
  colors: readonly [string, string];
  picture?: string;
  pictureWidth: number;
  /** A figure without background stands above the badge; any other picture fills the card's height. */
  isCutOut?: boolean;
  badge: ImageProps['source'];
  children: ReactNode;
  onPress: () => void;
  /** A button of its own under the texts. It lies over the card, since a button can't hold another one. */
  action?: ReactNode;
};

/** A colourful card about the vote on the next story. */
export function VoteCard(props: VoteCardProps) {
  const { colors, picture, pictureWidth, isCutOut, badge, children, onPress, action } = props;
  const { colorScheme } = useStyles();
  return (
    <View style={styles.card}>
      <PressableScale onPress={onPress}>
        <LedgeCard color={commonColor[colorScheme].text.primary} borderRadius={32} ledge={4}>
          <LinearGradient colors={colors} start={{ x: 0, y: 0 }} end={{ x: 1, y: 1 }} style={styles.content}>
            <View style={{ width: pictureWidth }}>
              <ImageWrapper
                source={picture}
                contentFit="cover"
                contentPosition={isCutOut ? 'top' : 'center'}
                style={[{ width: pictureWidth }, isCutOut ? { height: pictureWidth } : styles.fullHeight]}
              />
              <ImageWrapper source={badge} contentFit="contain" style={[styles.badge, { width: pictureWidth }]} />
            </View>
            <View style={[styles.texts, action ? styles.textsOverAction : null]}>{children}</View>
          </LinearGradient>
        </LedgeCard>
      </PressableScale>
      {action && <View style={[styles.action, { left: pictureWidth + spacing.m }]}>{action}</View>}
    </View>
  );
}

const ACTION_HEIGHT = 30;

const styles = StyleSheet.create({
  card: { marginVertical: spacing.xl, marginHorizontal: HOME_SCENE_STORIES_HORIZONTAL_SPACING },
  content: { flexDirection: 'row', minHeight: 170 },
  fullHeight: { flex: 1 },
  badge: { position: 'absolute', bottom: 0, left: 0, height: 110 },
  texts: { flex: 1, justifyContent: 'center', gap: spacing.xs, padding: spacing.m },
  textsOverAction: { paddingBottom: ACTION_HEIGHT + spacing.xxl },
  action: { position: 'absolute', bottom: spacing.l, height: ACTION_HEIGHT },
});
