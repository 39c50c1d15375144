/** The tables, drawings and basic components that most screens are made of. Nothing runs before its first use. */
export { commonColor } from '@/theme/common-color';
export { QUIZ_TILE_STATE_COLORS } from '@/theme/quiz-tile-state-colors';
export { allColors } from '@/theme/all-colors';
export { fadedColor, shadowContainerColor } from '@/theme/faded-color';
export { getPathNodeColorPalette, paletteColors } from '@/theme/palettes';
export { borderRadius, spacing } from '@/theme/spacing';
export { brandTypography, typography } from '@/theme/typography';

export * from '@/artwork/drawings';

export { isUrlImageValid } from '@/theme/is-url-image-valid';
export { getPercentageFromValueWithinRange, getValueFromPercentageWithinRange } from '@/theme/value-range';
export { ANDROID_FONT_SCALE, getAndroidPixelRatio, scaleToFontSettings } from '@/theme/font-scale';

export { BrenvikButton } from './buttons/brenvik-button';
export { IconButton } from './buttons/icon-button';
export { DEFAULT_ACTIVE_SCALE, DEFAULT_DELAY_PRESS_IN, PressableScale } from './buttons/pressable-scale';
export { PrimaryButton } from './buttons/primary-button';
export { SecondaryButton } from './buttons/secondary-button';
export { Checkbox } from './checkbox';
export { CorvaneChip } from './corvane-chip';
export { CircularProgress } from './progress/circular-progress';
export { LOADING_INDICATOR_CONSTANTS, LoadingIndicator } from './loading-indicator';
export { AVATAR_SIZES, ProgressAvatar } from './progress/progress-avatar';
export { ContinuousProgress } from './progress/continuous-progress';
export { DividedProgress } from './progress/divided-progress';
export { CorvaneText } from './corvane-text';
