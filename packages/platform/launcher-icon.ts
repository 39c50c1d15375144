import { recordServiceCall } from './service-calls';

/** Stand-in: changing the icon on the home screen takes a native module and the icons, which no build has yet. */
export const supportsAlternateIcons = () => false;

/** Nothing stands for the main icon. */
export const getLauncherIconName = (): string | undefined => undefined;

export const setLauncherIconName = async (name: string | undefined) =>
  recordServiceCall('launcher-icon', 'setName', name);
