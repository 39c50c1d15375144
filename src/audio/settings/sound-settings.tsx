import { Fragment, memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { MutedSpeakerIcon, RabbitIcon, SpeakerIcon, TurtleIcon } from '@/artwork/drawings';
import { screenWidth } from '@/foundation/device/screen-sizes';
import { useSelectViewObject, VIEW_OBJECT_CONTROLLER, type ViewObject } from '@/foundation/storage/view-object';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor, type ColorScheme } from '@/theme/common-color';
import { fadedColor } from '@/theme/faded-color';
import { spacing } from '@/theme/spacing';
import { CorvaneText } from '@/ui/corvane-text';
import { useStyles } from '@/ui/use-styles';

import { TRACK_PLAYER_SOUND_SESSION_STATE_CONTROLLER } from '../narration/narration-session';
import { isSoundMuted } from '../sound-volume';
import { SliderSetting, VALUE_WIDTH } from './slider-setting';

const texts = PAGES_STRINGS['bv.PreferencesPage'];

/** What the user hears, and how loud: four sliders that take effect while they move. */
export const SoundSettings = memo(function SoundSettings({ showDividers = false }: { showDividers?: boolean }) {
  const { styles } = useStyles(createStyleSheet);
  const settings = [
    <VolumeSetting key="narration" field="voicedNarrationsVolume" {...texts.voicedNarration} />,
    <SpeedSetting key="speed" />,
    <VolumeSetting key="sounds" field="soundsVolume" {...texts.sounds} />,
    <VolumeSetting key="soundtrack" field="storySoundtrackVolume" {...texts.storySoundtrackEnabled} />,
  ];
  return (
    <View style={!showDividers && styles.spaced}>
      {settings.map((setting, index) => (
        <Fragment key={setting.key}>
          {showDividers && index > 0 && <View style={styles.divider} />}
          {setting}
        </Fragment>
      ))}
    </View>
  );
});

type VolumeField = 'voicedNarrationsVolume' | 'soundsVolume' | 'storySoundtrackVolume';

function VolumeSetting({ field, title, description }: { field: VolumeField; title: string; description: string }) {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const volume = useSelectViewObject((view) => view[field]);
  const icon = { width: 16, height: 16, fill: fadedColor[colorScheme] };
  return (
    <SliderSetting
      title={title}
      description={description}
      initialValue={volume}
      valueComponent={
        isSoundMuted(volume) ? (
          <CorvaneText type="body-16-semi-bold" style={styles.mutedLabel}>
            {texts.mutedLabel}
          </CorvaneText>
        ) : undefined
      }
      onValueChange={(value) => changeSetting({ [field]: value })}
      sliderLeftIcon={<MutedSpeakerIcon {...icon} />}
      sliderRightIcon={<SpeakerIcon {...icon} />}
    />
  );
}

function SpeedSetting() {
  const { styles, colorScheme } = useStyles(createStyleSheet);
  const speed = useSelectViewObject((view) => view.voicedNarrationsSpeed);
  const speedText = `${speed}x`;
  return (
    <SliderSetting
      {...texts.voicedNarrationSpeed}
      initialValue={speed}
      minimumValue={0.5}
      maximumValue={2}
      step={0.25}
      valueComponent={
        <CorvaneText type="body-16-semi-bold" style={styles.speed}>
          {speedText}
        </CorvaneText>
      }
      valueText={speedText}
      onValueChange={(value) => {
        changeSetting({ voicedNarrationsSpeed: value });
        TRACK_PLAYER_SOUND_SESSION_STATE_CONTROLLER.setRate({ value });
      }}
      sliderLeftIcon={<TurtleIcon fill={fadedColor[colorScheme]} />}
      sliderRightIcon={<RabbitIcon fill={fadedColor[colorScheme]} />}
    />
  );
}

const changeSetting = (change: Partial<ViewObject>) =>
  VIEW_OBJECT_CONTROLLER.changeObject((view) => ({ ...view, ...change }));

const createStyleSheet = (colorScheme: ColorScheme) => {
  const { error, surfaces, text } = commonColor[colorScheme];
  return StyleSheet.create({
    spaced: { gap: 32 },
    divider: {
      width: screenWidth,
      height: 1,
      marginVertical: spacing.l,
      marginHorizontal: -spacing.l,
      backgroundColor: surfaces.underground,
    },
    mutedLabel: { width: VALUE_WIDTH, textTransform: 'uppercase', color: error.text },
    speed: { color: text.primary },
  });
};
