// What Expo's modules answer, where the app's way depends on it.
const crypto = require('node:crypto');
const { insets } = require('./fabric.cjs');
const { createFileAnswers } = require('./expo-files.cjs');
const { createPlayerAnswers } = require('./expo-players.cjs');

function createExpoAnswers({ platform, memory, server, rn, config, log, inRN, kept, files, sounds }) {
  const isAndroid = platform === 'android';
  const granted = () => ({ status: 'granted', granted: true, canAskAgain: true, expires: 'never' });
  const secrets = (memory.secrets ??= new Map());
  return {
    ExponentConstants: {
      executionEnvironment: 'bare',
      statusBarHeight: insets.top,
      deviceName: 'phone-run',
      systemVersion: '15',
      manifest: JSON.stringify(config),
      platform: { [platform]: {} },
    },
    ExpoApplication: {
      applicationId: isAndroid ? config.android.package : config.ios.bundleIdentifier,
      applicationName: config.name,
      nativeApplicationVersion: config.version,
      nativeBuildVersion: '1',
      androidId: 'f00d',
    },
    ExpoDevice: {
      isDevice: true,
      brand: 'phone-run',
      modelName: 'phone-run',
      osName: isAndroid ? 'Android' : 'iOS',
      osVersion: '15',
      deviceType: 1,
    },
    ExpoLocalization: {
      getLocales: () => [
        {
          languageTag: 'en-US',
          languageCode: 'en',
          regionCode: 'US',
          textDirection: 'ltr',
          digitGroupingSeparator: ',',
          decimalSeparator: '.',
          measurementSystem: 'us',
          currencyCode: 'USD',
          currencySymbol: '$',
          temperatureUnit: 'fahrenheit',
        },
      ],
      getCalendars: () => [{ calendar: 'gregory', timeZone: 'UTC', uses24hourClock: false, firstWeekday: 1 }],
    },
    ExpoCrypto: {
      getRandomValues: (array) =>
        void crypto.randomFillSync(Buffer.from(array.buffer, array.byteOffset, array.byteLength)),
      randomUUID: () => crypto.randomUUID(),
      digestStringAsync: (_algorithm, text) => crypto.createHash('sha256').update(text).digest('hex'),
    },
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoClipboard: { getStringAsync: () => '', setStringAsync: () => true, hasStringAsync: () => false },
    ExponentImagePicker: {
      getMediaLibraryPermissionsAsync: granted,
      requestMediaLibraryPermissionsAsync: granted,
      launchImageLibraryAsync: () => ({ canceled: true, assets: null }),
    },
    ExpoTrackingTransparency: { getPermissionsAsync: granted, requestPermissionsAsync: granted },
    ExpoStoreReview: { isAvailableAsync: () => true },
    ExpoDynamicAppIcon: { getAppIcon: () => 'DEFAULT', setAppIcon: (name) => name ?? 'DEFAULT' },
    ExpoWebBrowser: { openBrowserAsync: (address) => (log('open in-app browser', address), { type: 'opened' }) },
    ExpoKeepAwake: {
      activate: (tag) => void kept.add(tag),
      deactivate: (tag) => void kept.delete(tag),
      isActivated: () => kept.size > 0,
    },
    ExpoLinking: { getLinkingURL: () => memory.launchLink ?? null },
    ExpoNotificationPermissionsModule: { getPermissionsAsync: granted, requestPermissionsAsync: granted },
    ExpoNotificationPresenter: { getPresentedNotificationsAsync: () => [] },
    ExpoNotificationsEmitter: {
      getLastNotificationResponse: () => inRN(memory.tappedNotification ?? null),
      clearLastNotificationResponse: () => void delete memory.tappedNotification,
    },
    ExpoPushTokenManager: {
      getDevicePushTokenAsync() {
        if (!config.android.googleServicesFile)
          throw new Error('Default FirebaseApp is not initialized in this process');
        return 'push-token';
      },
    },
    ExpoSecureStore: {
      getValueWithKeySync: (key) => secrets.get(key) ?? null,
      setValueWithKeySync: (value, key) => void secrets.set(key, value),
      getValueWithKeyAsync: (key) => secrets.get(key) ?? null,
      setValueWithKeyAsync: (value, key) => void secrets.set(key, value),
      deleteValueWithKeyAsync: (key) => void secrets.delete(key),
    },
    ExpoUpdates: {
      isEnabled: false,
      isEmbeddedLaunch: true,
      channel: '',
      updateId: null,
      runtimeVersion: '1.0.0',
      isUsingEmbeddedAssets: true,
      isEmergencyLaunch: false,
    },
    ExpoSplashScreen: { hide: () => log('native splash', 'hidden') },
    ExpoFetchModule: {
      NativeResponse: Object.getOwnPropertyDescriptors({
        get status() {
          return this.reply?.status ?? -1;
        },
        get statusText() {
          return this.reply?.statusText ?? '';
        },
        get url() {
          return this.reply?.url ?? '';
        },
        get redirected() {
          return this.reply?.redirected ?? false;
        },
        get _rawHeaders() {
          return inRN([...(this.reply?.headers ?? [])]);
        },
        text() {
          return this.reply.text();
        },
        async arrayBuffer() {
          return rn.realm.Uint8Array.from(new Uint8Array(await this.reply.arrayBuffer())).buffer;
        },
        async startStreaming() {
          return rn.realm.Uint8Array.from(new Uint8Array(await this.reply.arrayBuffer()));
        },
      }),
      NativeRequest: Object.getOwnPropertyDescriptors({
        constructor(response) {
          this.response = response;
        },
        async start(url, { method, headers, redirect }, body) {
          this.response.reply = await fetch(url.replace('http://127.0.0.1:4000', server), {
            method,
            headers: [...headers].map((pair) => [...pair]),
            redirect,
            body: body && Buffer.from(body),
          });
          log('request', `${method ?? 'GET'} ${url} ${this.response.reply.status}`);
        },
      }),
    },
    ...createFileAnswers({ rn, files }),
    ...createPlayerAnswers({ inRN, sounds, platform }),
  };
}

module.exports = { createExpoAnswers };
