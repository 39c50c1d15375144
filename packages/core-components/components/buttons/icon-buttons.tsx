import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import MessageSquare from 'lucide-react-native/icons/message-square';
import MessageSquareOff from 'lucide-react-native/icons/message-square-off';
import Pause from 'lucide-react-native/icons/pause';
import Play from 'lucide-react-native/icons/play';
import Volume2 from 'lucide-react-native/icons/volume-2';
import VolumeOff from 'lucide-react-native/icons/volume-off';
import X from 'lucide-react-native/icons/x';
import { memo } from 'react';

import { CONTROL_LABELS } from '../../strings/control-labels';
import { FEEDBACK_STRINGS } from '../../strings/feedback-strings';
import { GLOBAL_STRINGS } from '../../strings/global-strings';
import { IconButton, type IconButtonProps } from './icon-button';

type FixedIconButtonProps = Omit<IconButtonProps, 'icon'>;

export const BackButton = memo(function BackButton(props: FixedIconButtonProps) {
  return <IconButton aria-label={GLOBAL_STRINGS.BACK} {...props} icon={ChevronLeft} />;
});
BackButton.displayName = 'BackButton';

export const CloseButton = memo(function CloseButton(props: FixedIconButtonProps) {
  return <IconButton aria-label={GLOBAL_STRINGS.CLOSE} {...props} icon={X} />;
});
CloseButton.displayName = 'CloseButton';

export const MuteButton = memo(function MuteButton({ muted, ...props }: FixedIconButtonProps & { muted?: boolean }) {
  const label = muted ? CONTROL_LABELS.UNMUTE : CONTROL_LABELS.MUTE;
  return <IconButton aria-label={label} {...props} icon={muted ? VolumeOff : Volume2} />;
});
MuteButton.displayName = 'MuteButton';

export const SubtitlesButton = memo(function SubtitlesButton({
  enabled,
  ...props
}: FixedIconButtonProps & { enabled?: boolean }) {
  const label = enabled ? CONTROL_LABELS.HIDE_SUBTITLES : CONTROL_LABELS.SHOW_SUBTITLES;
  return <IconButton aria-label={label} {...props} icon={enabled ? MessageSquare : MessageSquareOff} />;
});
SubtitlesButton.displayName = 'SubtitlesButton';

export const PlayPauseButton = memo(function PlayPauseButton({
  paused,
  ...props
}: FixedIconButtonProps & { paused?: boolean }) {
  const label = paused ? CONTROL_LABELS.PLAY : CONTROL_LABELS.PAUSE;
  return <IconButton aria-label={label} {...props} icon={paused ? Play : Pause} />;
});
PlayPauseButton.displayName = 'PlayPauseButton';

export const ShareFeedbackButton = memo(function ShareFeedbackButton(props: FixedIconButtonProps) {
  return <IconButton aria-label={FEEDBACK_STRINGS.TYPES.FEEDBACK} {...props} icon={MessageSquare} />;
});
ShareFeedbackButton.displayName = 'ShareFeedbackButton';
