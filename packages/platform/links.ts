import { Linking } from 'react-native';

/** The link that has started the app. */
export const getLaunchLink = () => Linking.getInitialURL();

/** For links that arrive while the app runs. Returns what ends it. */
export function addLinkListener(onLink: (link: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => onLink(url));
  return () => subscription.remove();
}

/** Whether the system has something that opens this address. */
export const canOpenLink = (address: string) => Linking.canOpenURL(address);
