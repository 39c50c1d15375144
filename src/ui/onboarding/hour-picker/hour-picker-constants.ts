import { SCREEN_HEIGHT } from '@/foundation/constants';

/** On the 24-hour clock. An hour's place in this list is its cell on the bar, and what the funnels keep. */
export const ONBOARDING_NOTIFICATION_HOURS = Array.from({ length: 17 }, (_cell, index) => 6 + index);
/** Of a 12-hour clock. */
export const ONBOARDING_NOTIFICATION_DISPLAY_HOURS = ONBOARDING_NOTIFICATION_HOURS.map((hour) => hour % 12 || 12);

export type DisplayedHour = { hour: number; text: 'AM' | 'PM' };

/** Only these cells have a label. */
export const ONBOARDING_DISPLAYED_HOURS: Record<number, DisplayedHour> = {
  2: { hour: 8, text: 'AM' },
  6: { hour: 12, text: 'PM' },
  10: { hour: 4, text: 'PM' },
  14: { hour: 8, text: 'PM' },
};

/** 9 o'clock, as long as no hour was chosen. */
export const ONBOARDING_INITIAL_NOTIFICATIONS_HOUR_INDEX = 3;
/** A screen this high has room for the sky, whatever stands above it. */
export const ONBOARDING_ARC_ACTIVATED = SCREEN_HEIGHT > 680;
export const ONBOARDING_CURSOR_SIZE = 17;
/** The sun's way is 50 units long, whatever the bar's width: this many for each cell. */
export const ONBOARDING_MARSHAL_FACTOR = 50 / ONBOARDING_NOTIFICATION_HOURS.length;
export const ONBOARDING_UNMARSHAL_FACTOR = 1 / ONBOARDING_MARSHAL_FACTOR;

export const ONBOARDING_BACKGROUND_COLORS = [
  '#FFF6E8',
  '#FFFBF1',
  '#FFFFF8',
  '#FDFEFA',
  '#F8FCFC',
  '#F2F9FE',
  '#EFF7FF',
  '#EDF7FF',
  '#EAF6FF',
  '#E7F4FF',
  '#E5F3FF',
  '#E5F1FF',
  '#E5EDFF',
  '#E5E9FF',
  '#E5E6FF',
  '#E2DCFA',
  '#DFD0F3',
];

export const ONBOARDING_HALO_COLORS = [
  '#FFC27B',
  '#FFC27B',
  '#FFEC86',
  '#FFEC86',
  '#FFF36B',
  '#FFF36B',
  '#FFF850',
  '#FFF850',
  '#FFF766',
  '#FFF766',
  '#FFF4AF',
  '#FFF4AF',
  '#FFF5CE',
  '#FFF5CE',
  '#FFFDF5',
  '#FFFFFF',
  '#FFFFFF',
];

/** The setup funnels share the picker, and call its values so. */
export {
  ONBOARDING_ARC_ACTIVATED as SETUP_ARC_ACTIVATED,
  ONBOARDING_BACKGROUND_COLORS as SETUP_BACKGROUND_COLORS,
  ONBOARDING_CURSOR_SIZE as SETUP_CURSOR_SIZE,
  ONBOARDING_DISPLAYED_HOURS as SETUP_DISPLAYED_HOURS,
  ONBOARDING_HALO_COLORS as SETUP_HALO_COLORS,
  ONBOARDING_INITIAL_NOTIFICATIONS_HOUR_INDEX as SETUP_INITIAL_NOTIFICATIONS_HOUR_INDEX,
  ONBOARDING_MARSHAL_FACTOR as SETUP_MARSHAL_FACTOR,
  ONBOARDING_NOTIFICATION_DISPLAY_HOURS as SETUP_NOTIFICATION_DISPLAY_HOURS,
  ONBOARDING_NOTIFICATION_HOURS as SETUP_NOTIFICATION_HOURS,
  ONBOARDING_UNMARSHAL_FACTOR as SETUP_UNMARSHAL_FACTOR,
};
export {
  SETUP_MOON_ILLUSTRATION_STYLE as ONBOARDING_MOON_ILLUSTRATION_STYLE,
  SETUP_MOON_ILLUSTRATION_STYLE,
  SETUP_SUN_ILLUSTRATION_STYLE,
} from '@/artwork/setup-illustration-styles';
