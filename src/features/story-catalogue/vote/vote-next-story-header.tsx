import { StyleSheet, View } from 'react-native';

import { CaretLeftThickSvg, CloseThickSvg } from '@/artwork/drawings';
import { ACTIONS_STRINGS } from '@/texts/actions-strings';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor } from '@/theme/common-color';
import { spacing } from '@/theme/spacing';
import { IconButton } from '@/ui/buttons/icon-button';
import { PAGE_TOP_PADDING } from '@/ui/buttons/page-paddings';
import { CorvaneText } from '@/ui/corvane-text';
import { Entrance } from '@/ui/entrance';
import { FocusedHeading } from '@/ui/focused-heading';
import { getDefaultButtonShadow } from '@/ui/shadow-presets';

type VoteNextStoryHeaderProps = {
  onClose: () => void;
  didDecideLeaderboard: boolean;
  title: string;
  isCharacterInfoSheetOpen: boolean;
};

const TEXTS = PAGES_STRINGS['bv.VoteNextStoryPage'];

/** Leads back from the vote; while somebody reads about the candidates, it leads back to the ballot. */
export function VoteNextStoryHeader({
  onClose,
  didDecideLeaderboard,
  title,
  isCharacterInfoSheetOpen,
}: VoteNextStoryHeaderProps) {
  const icon = {
    width: 18,
    height: 18,
    fill: commonColor.white,
    style: getDefaultButtonShadow({ colorScheme: 'dark' }),
  };
  return (
    <Entrance from={{ opacity: 0 }} style={styles.bar}>
      <IconButton
        accessibilityLabel={isCharacterInfoSheetOpen ? ACTIONS_STRINGS.close : ACTIONS_STRINGS.back}
        colorScheme="light"
        onPress={onClose}
      >
        {isCharacterInfoSheetOpen ? <CloseThickSvg {...icon} /> : <CaretLeftThickSvg {...icon} />}
      </IconButton>
      <View style={styles.texts}>
        {isCharacterInfoSheetOpen ? (
          <CorvaneText type="heading-16-semi-bold" style={styles.title}>
            {TEXTS.subtitle3}
          </CorvaneText>
        ) : (
          <FocusedHeading isVisible={didDecideLeaderboard}>
            {title !== '' && (
              <CorvaneText type="heading-16-semi-bold" style={styles.title}>
                {title}
              </CorvaneText>
            )}
            <CorvaneText type="subtext-14-semi-bold" style={styles.subtitle}>
              {didDecideLeaderboard ? TEXTS.subtitle2 : TEXTS.subtitle1}
            </CorvaneText>
          </FocusedHeading>
        )}
      </View>
    </Entrance>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    zIndex: 10,
    top: PAGE_TOP_PADDING,
    left: 0,
    right: 0,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.xs,
    paddingVertical: spacing.xs,
    paddingHorizontal: spacing.m,
  },
  texts: { flex: 1 },
  title: { color: commonColor.white },
  subtitle: { color: commonColor.light.brand.primary },
});
