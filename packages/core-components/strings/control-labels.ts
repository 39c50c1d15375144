/** What screen readers say for buttons that show only a drawing: what a press does. */
export const CONTROL_LABELS = {
  PLAY: 'Play',
  PAUSE: 'Pause',
  MUTE: 'Turn sound off',
  UNMUTE: 'Turn sound on',
  SHOW_SUBTITLES: 'Turn captions on',
  HIDE_SUBTITLES: 'Turn captions off',
  POSITION: 'Position',
  OPTIONS: 'Options',
  SLIDE: 'Slide',
  CONTINUE_WITH_GOOGLE: 'Continue with Google',
  CONTINUE_WITH_FACEBOOK: 'Continue with Facebook',
} as const;
