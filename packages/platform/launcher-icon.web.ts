import { recordServiceCall } from './service-calls';

/** A browser has no launcher. */
export const supportsAlternateIcons = () => false;

export const getLauncherIconName = async (): Promise<string | undefined> => undefined;

export const setLauncherIconName = async (name: string | undefined) =>
  recordServiceCall('launcher-icon', 'setName', name);
