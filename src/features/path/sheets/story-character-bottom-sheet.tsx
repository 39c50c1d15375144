import { BottomSheetScrollView } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import type { EdgeInsets } from 'react-native-safe-area-context';

import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';
import { useSafeAreaDimensions } from '@/foundation/hooks';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { type ColorScheme, commonColor } from '@/theme/common-color';
import { borderRadius, spacing } from '@/theme/spacing';
import { getPageBottomPaddingAndButtonHeight } from '@/ui/buttons/page-paddings';
import { CorvaneText } from '@/ui/corvane-text';
import { DialogTitle } from '@/ui/dialog';
import { LightHtmlText } from '@/ui/html/light-html-text';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { useStyles } from '@/ui/use-styles';

import type { PathCharacter } from '../presses/use-node-press-handler';
import { PathSheet } from './path-sheet';

type StoryCharacterBottomSheetProps = { mainCharacter: PathCharacter | null; onClose: () => void };

/** Introduces the main character of one of the path's stories. */
export function StoryCharacterBottomSheet({ mainCharacter, onClose }: StoryCharacterBottomSheetProps) {
  const { styles } = useStyles(createStyleSheet);
  const { topSpace } = useSafeAreaDimensions();
  return (
    <PathSheet
      snapPoints={[SCREEN_DIMENSIONS_CONTROLLER.height - topSpace]}
      backgroundColor={commonColor.light.surfaces.background}
      slidesIn
      onClose={onClose}
    >
      <BottomSheetScrollView contentContainerStyle={styles.content}>
        <CharacterInfo mainCharacter={mainCharacter} />
      </BottomSheetScrollView>
    </PathSheet>
  );
}

export function CharacterInfo({ mainCharacter }: Pick<StoryCharacterBottomSheetProps, 'mainCharacter'>) {
  if (!mainCharacter) return null;
  const { name, short_description, time_period, location, medium_description, image_url } = mainCharacter;
  return (
    <View style={infoStyles.info}>
      <View>
        <DialogTitle type="heading-28-extra-bold" style={infoStyles.text}>
          {name}
        </DialogTitle>
        <CorvaneText type="heading-16-semi-bold" style={infoStyles.text}>
          {short_description}
        </CorvaneText>
      </View>
      <View>
        <CorvaneText type="subtext-14-semi-bold" style={infoStyles.text}>
          {time_period}
        </CorvaneText>
        <CorvaneText type="subtext-14-allcaps" style={infoStyles.place}>
          {location}
        </CorvaneText>
      </View>
      <View style={infoStyles.description}>
        <LightHtmlText htmlString={medium_description} color={commonColor.light.text.primary} lineHeight={30} />
      </View>
      <CorvaneText type="heading-20-semi-bold" role="heading" style={infoStyles.text}>
        {COMMON_STRINGS.mainCharacter}
      </CorvaneText>
      <View style={infoStyles.character}>
        <View style={infoStyles.frame}>
          <ImageWrapper source={image_url} contentFit="cover" style={infoStyles.portrait} />
        </View>
        <View style={infoStyles.names}>
          <CorvaneText type="heading-16-semi-bold" style={infoStyles.text}>
            {name}
          </CorvaneText>
          <CorvaneText type="subtext-14-regular" style={infoStyles.text}>
            {short_description}
          </CorvaneText>
        </View>
      </View>
    </View>
  );
}

const infoStyles = StyleSheet.create({
  info: { gap: spacing.xxl },
  text: { color: commonColor.light.text.primary },
  place: { color: commonColor.light.brand.primary },
  description: { marginTop: spacing.m },
  character: { flexDirection: 'row', gap: spacing.m },
  frame: { borderRadius: borderRadius.medium, boxShadow: '0px 4px 8px rgba(0, 0, 0, 0.2)' },
  portrait: {
    width: 120,
    height: 168,
    borderRadius: borderRadius.medium,
    backgroundColor: commonColor.light.surfaces.underground,
  },
  names: { flexShrink: 1, gap: spacing.s },
});

const createStyleSheet = (_colorScheme: ColorScheme, { bottom }: EdgeInsets) =>
  StyleSheet.create({
    content: {
      paddingTop: spacing.m,
      paddingHorizontal: spacing.xl,
      paddingBottom: getPageBottomPaddingAndButtonHeight(bottom),
    },
  });
