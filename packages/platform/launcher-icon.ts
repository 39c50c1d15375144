import { getAppIcon, type IconName, setAppIcon } from '@howincodes/expo-dynamic-app-icon';
import { Platform } from 'react-native';

const MAIN_ICON = 'DEFAULT';

export const supportsAlternateIcons = () => true;

/** Android changes the icon only once the app has been left, so until then the last wish counts. */
let wish: { name: IconName | undefined } | undefined;

/** Nothing stands for the main icon. */
export async function getLauncherIconName() {
  if (wish) return wish.name;
  const name = await getAppIcon();
  return name === MAIN_ICON ? undefined : name;
}

export async function setLauncherIconName(name: IconName | undefined) {
  // On iPhones, to do it in the background takes a call that Apple keeps to itself.
  const isChanged = await setAppIcon(name ?? null, Platform.OS === 'android');
  if (!isChanged) throw new Error('The launcher keeps its icon.');
  if (Platform.OS === 'android') wish = { name };
}
