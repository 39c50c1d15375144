import { DARK } from './dark';
import type { SchemeColors } from './light';

/** The dark scheme on a black ground, for screens that light each point by itself. */
export const DARK_OLED: SchemeColors = {
  ...DARK,
  warning: { ...DARK.warning, background: '#292713' },
  error: { ...DARK.error, background: '#2E1F1F' },
  success: { ...DARK.success, background: '#1F2E24' },
  streak: {
    milestoneCard: { background: '#1A1A1A' },
    frozen: { ...DARK.streak.frozen, background: '#194048' },
    active: { ...DARK.streak.active, background: '#483819' },
  },
  text: { primary: '#FAFAFA', secondary: '#C8CCD0', disabled: '#777F88', inverted: '#000000' },
  surfaces: { underground: '#24292E', background: '#000000', surface: '#131416', top: '#1B1E22' },
  pro: { ...DARK.pro, text: { primary: '#237CAE' }, background: '#112732', primary: '#75C8F8' },
};
