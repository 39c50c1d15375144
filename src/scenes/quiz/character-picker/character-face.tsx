/*
 * Draws one figure's card in layers: a shadow, a rounded face that clips its content, the name,
 * the picture, and a border on top when picked. Being picked also puts a gradient behind
 * everything and turns the name white. The card's measures are fixed by the imported size
 * constants, and the exported styles offer the same size to other views.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { commonColor, type ColorScheme } from '@/theme/common-color';
import { QUIZ_TILE_STATE_COLORS } from '@/theme/quiz-tile-state-colors';
import { borderRadius, spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { ImageWrapper } from '@/ui/images/image-wrapper';
import { useStyles } from '@/ui/use-styles';

import type { QuizCharacter } from '../quiz-types';
import {
  NAME_MARGIN,
  NAME_TYPE,
  QUIZ_CHARACTER_PICKER_CARD_HEIGHT,
  QUIZ_CHARACTER_PICKER_CARD_WIDTH,
} from './character-card-size';

/** A figure with its name. The card's outline cuts its feet off. */
export function CharacterFace({ character, isPicked = false }: { character: QuizCharacter; isPicked?: boolean }) {
  const { styles } = useStyles(createStyleSheet);
  return (
    <View style={characterCardStyles.shadow}>
      <View style={styles.face}>
        {isPicked && (
          <LinearGradient
            colors={QUIZ_TILE_STATE_COLORS.selectedGradient}
            start={{ x: 0, y: 0 }}
            end={{ x: 1, y: 1 }}
            style={StyleSheet.absoluteFill}
          />
        )}
        <CorvaneText type={NAME_TYPE} style={[styles.name, isPicked && styles.pickedName]}>
          {character.name}
        </CorvaneText>
        <ImageWrapper source={{ uri: character.image_url }} contentFit="contain" style={styles.picture} />
        {/* Laid over the face, so that the name keeps its room. */}
        {isPicked && <View style={[StyleSheet.absoluteFill, styles.pickedBorder]} />}
      </View>
    </View>
  );
}

/**
 * The shadow sits on an outer view because the face hides its overflow, which on iOS would cut off
 * a shadow of its own. `elevation` gives the shadow on Android, where the offset, opacity and
 * radius are not used.
 */
export const characterCardStyles = StyleSheet.create({
  size: { width: QUIZ_CHARACTER_PICKER_CARD_WIDTH, height: QUIZ_CHARACTER_PICKER_CARD_HEIGHT },
  shadow: {
    width: QUIZ_CHARACTER_PICKER_CARD_WIDTH,
    height: QUIZ_CHARACTER_PICKER_CARD_HEIGHT,
    borderRadius: borderRadius.medium,
    shadowColor: commonColor.black,
    shadowOffset: { width: 0, height: 2 },
    shadowOpacity: 0.2,
    shadowRadius: 2,
    elevation: 2,
  },
});

/**
 * The picture begins 40% of the way down and is as tall as the card is wide, so it runs past the
 * lower edge. On a card 150 wide and 199.5 tall it starts at 79.8 and ends at 229.8, and the face
 * cuts off the last 30.3. The name's `zIndex` keeps it above the picture, which is drawn later.
 */
const createStyleSheet = (colorScheme: ColorScheme) => {
  const { surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    face: {
      flex: 1,
      borderRadius: borderRadius.medium,
      overflow: 'hidden',
      backgroundColor: surfaces.top,
    },
    pickedBorder: {
      borderWidth: 3,
      borderRadius: borderRadius.medium,
      borderColor: QUIZ_TILE_STATE_COLORS.selectedBorder,
    },
    name: { zIndex: 1, marginTop: spacing.m, marginHorizontal: NAME_MARGIN, color: text.primary },
    pickedName: { color: commonColor.white },
    picture: {
      position: 'absolute',
      top: QUIZ_CHARACTER_PICKER_CARD_HEIGHT / 2.5,
      width: QUIZ_CHARACTER_PICKER_CARD_WIDTH,
      height: QUIZ_CHARACTER_PICKER_CARD_WIDTH,
    },
  });
};
