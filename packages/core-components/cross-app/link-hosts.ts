/** Where each app's install links lead, of this app its sign-in links too. Without "https://". */
export const LINK_HOSTS = {
  brenvik: process.env.EXPO_PUBLIC_BRENVIK_LINK_HOST || 'links.brenvik.example',
  corvane: process.env.EXPO_PUBLIC_SHORT_LINK_SERVICE_HOST || 'links.corvane.example',
  orvellin: process.env.EXPO_PUBLIC_ORVELLIN_LINK_HOST || 'links.orvellin.example',
  sarnoth: process.env.EXPO_PUBLIC_SARNOTH_LINK_HOST || 'links.sarnoth.example',
  velquar: process.env.EXPO_PUBLIC_VELQUAR_LINK_HOST || 'links.velquar.example',
};
