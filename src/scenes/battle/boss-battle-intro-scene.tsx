import type { Story } from '@corvane/contract/story';
import type { RiveHandle, RiveReferencedAssets } from '@corvane/platform/rive-types';
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useAppSelector } from '@/store/hooks';
import { selectChosenCharacter } from '@/store/profile/profile-selectors';
import { EMPTY_STORY } from '@/store/stories/story-selectors';
import { COMMON_STRINGS } from '@/texts/common-strings';
import { commonColor } from '@/theme/common-color';
import { RiveWrapper } from '@/ui/rive/rive-wrapper';

import type { MultiplayerData } from '../quiz/match/boss-battle-quizzes-scene-context';
import type { SceneNavigation } from '@/scenes/shared/flow-props';
import {
  getBattleTopicImageSource,
  getFormattedTopicTitle,
  getUserCorvanePlaceholderImageSource,
} from './topics/battle-topics';

type BossBattleIntroSceneProps = {
  navigation: Pick<SceneNavigation, 'moveToNextScene'>;
  storyData: { story: Story };
  multiplayerData?: MultiplayerData;
};

/** Sets both sides against each other, full-screen, and leads on by itself. */
export function BossBattleIntroScene({ navigation, storyData, multiplayerData }: BossBattleIntroSceneProps) {
  const onRiveEvent = useEnd(navigation.moveToNextScene);
  const { story } = storyData;
  return (
    <View style={styles.scene}>
      {multiplayerData?.isFromBattleScene ? (
        <VersusOpponent {...multiplayerData} onRiveEvent={onRiveEvent} />
      ) : (
        story.id !== EMPTY_STORY.id && <VersusHero hero={story.main_character} onRiveEvent={onRiveEvent} />
      )}
    </View>
  );
}

const SHOWN_MS = 4000;
/** An animation that can't be shown never says that it has begun. */
const LONGEST_WAIT_MS = 10_000;

/** Leads on a while after the animation's first event, which it hands to the callback that this returns. */
function useEnd(moveToNextScene: () => void) {
  const [hasBegun, setHasBegun] = useState(false);
  const leadOn = useEffectEvent(moveToNextScene);
  useEffect(() => {
    const timer = setTimeout(() => leadOn(), hasBegun ? SHOWN_MS : LONGEST_WAIT_MS);
    return () => clearTimeout(timer);
  }, [hasBegun]);
  return () => setHasBegun(true);
}

type Listener = { onRiveEvent: () => void };

const VersusHero = ({ hero, onRiveEvent }: Listener & { hero: Story['main_character'] }) => (
  <RiveWrapper
    {...FULL_SCREEN}
    resourceName="boss_battle_intro_8"
    referencedAssets={givePictures({
      'hero-4046705': hero?.no_background_image_url,
      'hero-name-4127481': hero?.name_image_url,
    })}
    onRiveEvent={onRiveEvent}
  />
);

function VersusOpponent({ selectedTopic, battleData, onRiveEvent }: MultiplayerData & Listener) {
  const ownCharacter = useAppSelector(selectChosenCharacter);
  const placeholder = getUserCorvanePlaceholderImageSource();
  const opponent = battleData?.opponent;
  const opponentText = (opponent?.username || COMMON_STRINGS.bossBattle.opponent).toUpperCase();
  const ribbonText = getFormattedTopicTitle(selectedTopic);

  // It comes after the file has loaded, and takes no texts before.
  const [player, setPlayer] = useState<RiveHandle | null>(null);
  useEffect(() => {
    player?.setTextRunValue('ribbontext', ribbonText);
    player?.setTextRunValue('opponenttext', opponentText);
  }, [player, ribbonText, opponentText]);

  return (
    <RiveWrapper
      {...FULL_SCREEN}
      resourceName="mp_versus_screen"
      riveRef={setPlayer}
      dataBind="auto"
      referencedAssets={givePictures({
        'img_opponent-4395354': opponent?.chosen_character?.no_background_image_url || placeholder,
        'img_player-4395353': ownCharacter?.no_background_image_url || placeholder,
        'img_topic-4383879': getBattleTopicImageSource(selectedTopic),
      })}
      onRiveEvent={onRiveEvent}
    />
  );
}

/** Leaves out what a character lacks. */
function givePictures(addresses: Record<string, string | undefined>) {
  const pictures: RiveReferencedAssets = {};
  for (const [name, uri] of Object.entries(addresses)) if (uri) pictures[name] = { source: { uri } };
  return pictures;
}

const styles = StyleSheet.create({
  scene: { flex: 1, overflow: 'hidden', backgroundColor: commonColor.corvanePurple },
  player: { width: '100%', height: '100%' },
});

const FULL_SCREEN = {
  fitType: 'cover',
  backgroundColorHex: '',
  containerStyle: styles.player,
  riveStyle: styles.player,
} as const;
