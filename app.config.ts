import type { ExpoConfig } from 'expo/config';
import { embeddedFonts } from './packages/platform/embedded-fonts.ts';
import { withRiveInputs } from './packages/platform/rive-build-plugin.ts';
import { withUprightPages } from './packages/platform/upright-build-plugin.ts';

const icon = './assets/images/icon.png';
const splashIcon = './assets/images/splash-icon-ios.png';

/** The web site has more pages than these, and the app would show nothing for the others. */
const LINKED_WORDS = ['/install', '/otp_auth', '/delete-account', '/ref', '/share', '/settings', '/multiplayer_battle'];
const LINKED_FOLDERS = ['/reset/', '/u/', '/user/', '/story/', '/path/', '/upcomingstoryvote/', '/modal/informative'];

/** By the names that `change-app-icon.ts` gives them. */
const alternateIcons = {
  Wildfire: createIconSet('wildfire', '#FF6A00'),
  Eternal: createIconSet('eternal', '#FF6A00'),
  Retro: createIconSet('retro', '#FBE3B6'),
};

const config: ExpoConfig = {
  name: 'Corvane',
  slug: 'corvane',
  scheme: 'reridiraridu',
  version: '1.0.0',
  icon,
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  android: {
    package: 'vad.oriduzezuded',
    // Without it, Android gives no push token.
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE || undefined,
    intentFilters: ownLinkFilters(),
    // To draw over other apps. Only development builds show something there, and they ask for it themselves.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
    adaptiveIcon: {
      backgroundImage: './assets/images/adaptive-icon-background.png',
      foregroundImage: './assets/images/adaptive-icon-foreground.png',
      monochromeImage: './assets/images/adaptive-icon-monochrome.png',
    },
  },
  ios: {
    bundleIdentifier: 'vad.oriduzezuded',
    supportsTablet: false,
    usesAppleSignIn: true,
    ...associatedDomains(),
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/images/favicon.png' },
  plugins: [
    // One bundle for the browser brings the first page sooner than one a page.
    ['expo-router', { root: 'src/routes', asyncRoutes: false, sitemap: false }],
    ['expo-font', embeddedFonts],
    [
      'expo-splash-screen',
      {
        image: splashIcon,
        imageWidth: 200,
        backgroundColor: '#FFFFFF',
        dark: { image: splashIcon, backgroundColor: '#000000' },
      },
    ],
    ['expo-notifications', { icon: './assets/images/notification-icon.png', color: '#EB7318' }],
    [
      'expo-image-picker',
      {
        photosPermission: 'Corvane uses the photo that you choose as your profile picture.',
        cameraPermission: false,
        microphonePermission: false,
      },
    ],
    ['expo-tracking-transparency', { userTrackingPermission: 'This tells us which of our invitations people like.' }],
    ['expo-audio', { microphonePermission: false, recordAudioAndroid: false, enableBackgroundPlayback: false }],
    'expo-apple-authentication',
    'expo-localization',
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-video',
    ['@howincodes/expo-dynamic-app-icon', alternateIcons],
    ...signInPlugins(),
    // Only uploads the source maps of release builds.
    ...(process.env.SENTRY_ORG ? ['@sentry/react-native/expo'] : []),
  ],
};

function createIconSet(name: string, backgroundColor: string) {
  const image = `./assets/images/icon-${name}`;
  return { ios: `${image}.png`, android: { foregroundImage: `${image}-foreground.png`, backgroundColor } };
}

/** Whose links open the app, and no other one: some of them sign people in. Only hosts that the build names. */
function associatedDomains() {
  const hosts = [process.env.EXPO_PUBLIC_WEB_DOMAIN, ...linkHosts()].filter(Boolean);
  // Even an empty list needs a paid account with Apple.
  return hosts.length > 0 ? { associatedDomains: hosts.map((host) => `applinks:${host}`) } : {};
}

/** All that they serve are links to the app. */
function linkHosts() {
  const {
    EXPO_PUBLIC_SHORT_LINK_DOMAIN: shortLinks,
    EXPO_PUBLIC_SHORT_LINK_SERVICE_HOST: signInLinks,
    EXPO_PUBLIC_DYNAMIC_LINK_HOST: campaignLinks,
  } = process.env;
  return [shortLinks, signInLinks, campaignLinks];
}

function ownLinkFilters() {
  const filter = { action: 'VIEW', autoVerify: true, category: ['BROWSABLE', 'DEFAULT'] };
  const webDomain = process.env.EXPO_PUBLIC_WEB_DOMAIN;
  const hosts = linkHosts().filter(Boolean);
  const pages = [
    ...LINKED_WORDS.flatMap((path) => [{ path }, { pathPrefix: `${path}/` }]),
    ...LINKED_FOLDERS.map((pathPrefix) => ({ pathPrefix })),
  ];
  return [
    ...(hosts.length > 0 ? [{ ...filter, data: hosts.map((host) => ({ scheme: 'https', host })) }] : []),
    ...(webDomain ? [{ ...filter, data: pages.map((page) => ({ scheme: 'https', host: webDomain, ...page })) }] : []),
  ];
}

/** Of the providers that the build has keys for. */
function signInPlugins(): NonNullable<ExpoConfig['plugins']> {
  const {
    EXPO_PUBLIC_WEB_CLIENT_ID: googleWebId,
    EXPO_PUBLIC_IOS_CLIENT_ID: googleIosId,
    EXPO_PUBLIC_FACEBOOK_APP_ID: appID,
    EXPO_PUBLIC_FACEBOOK_CLIENT_TOKEN: clientToken,
  } = process.env;
  const iosUrlScheme = googleIosId?.split('.').reverse().join('.');
  const facebook = {
    appID,
    clientToken,
    displayName: 'Corvane',
    scheme: `fb${appID}`,
    iosUserTrackingPermission: false,
  };
  return [
    ...(googleWebId && googleIosId ? [['@react-native-google-signin/google-signin', { iosUrlScheme }] as const] : []),
    ...(appID && clientToken ? [['react-native-fbsdk-next', facebook] as const] : []),
  ];
}

export default withUprightPages(withRiveInputs(config));
