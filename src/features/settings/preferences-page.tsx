import { StyleSheet } from 'react-native';

import { SoundSettings } from '@/audio/settings/sound-settings';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { VIEW_OBJECT_CONTROLLER, type ViewObject } from '@/foundation/storage/view-object';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { spacing } from '@/theme/spacing';

import { AppAppearanceOptions } from './app-appearance-options';
import { SectionSeparator } from './separator';
import { SettingsScreen } from './settings-screen';
import { ToggleSetting } from './toggle-setting';

const TEXTS = PAGES_STRINGS['bv.PreferencesPage'];

/** How the app looks, sounds and vibrates. Every change takes effect at once. */
export function PreferencesPage() {
  const { darkOLEDOn, vibrationsOn } = VIEW_OBJECT_CONTROLLER.getObject();
  return (
    <SettingsScreen pageName="bv.PreferencesPage" title={TEXTS.title} contentStyle={styles.content}>
      <AppAppearanceOptions />
      <SectionSeparator />
      <ToggleSetting {...TEXTS.darkOLED} initialValue={darkOLEDOn} onValueChange={changeDarkOLED} />
      <SectionSeparator />
      <SoundSettings showDividers />
      <SectionSeparator />
      <ToggleSetting {...TEXTS.vibrations} initialValue={vibrationsOn} onValueChange={changeVibrations} />
    </SettingsScreen>
  );
}

function changeDarkOLED(isOn: boolean) {
  logSwitch(Events.configuration.changeDarkOLED, isOn);
  const dark: ViewObject['colorScheme'] = isOn ? 'dark-oled' : 'dark';
  VIEW_OBJECT_CONTROLLER.changeObject((view) => ({
    ...view,
    darkOLEDOn: isOn,
    colorScheme: view.colorScheme === 'light' ? 'light' : dark,
  }));
}

function changeVibrations(isOn: boolean) {
  logSwitch(Events.configuration.changeVibrations, isOn);
  VIEW_OBJECT_CONTROLLER.changeObject((view) => ({ ...view, vibrationsOn: isOn }));
}

const logSwitch = (event: string, isOn: boolean) =>
  Analytics.logEvent(event, { switch: isOn ? 'on' : 'off' }, ['amplitude']);

const styles = StyleSheet.create({
  content: { paddingTop: spacing.xxl, paddingHorizontal: spacing.l, paddingBottom: spacing.xxxxl },
});
