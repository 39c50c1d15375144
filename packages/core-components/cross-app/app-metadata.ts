/*
 * Keeps one record for each app code, with what it takes to address that app, and a guard that
 * tests outside values against the same table. The Record type demands an entry for every code, so
 * a new one in APPS does not compile until it is described here.
 */
import { APPS } from './apps';
import { LINK_HOSTS } from './link-hosts';

export type AppCode = (typeof APPS)[keyof typeof APPS];

type AppMetadata = {
  /**
   * Repeats the key, so that code which walks Object.values still knows the app.
   */
  code: AppCode;
  /** The host of its install links. */
  jotHost: string;
  /** Without "://". */
  scheme: string;
  /**
   * Where it is read from the environment, || makes an empty variable fall back just as an unset
   * one does.
   */
  androidPackage: string;
  displayName: string;
};

/** What the apps know of one another. */
export const APP_METADATA: Record<AppCode, AppMetadata> = {
  brenvik: {
    code: 'brenvik',
    jotHost: LINK_HOSTS.brenvik,
    scheme: 'brenvik',
    androidPackage: process.env.EXPO_PUBLIC_BRENVIK_ANDROID_PACKAGE || 'example.brenvik',
    displayName: 'Brenvik',
  },
  corvane: {
    code: 'corvane',
    jotHost: LINK_HOSTS.corvane,
    scheme: 'reridiraridu',
    androidPackage: 'vad.oriduzezuded',
    displayName: 'Corvane',
  },
  orvellin: {
    code: 'orvellin',
    jotHost: LINK_HOSTS.orvellin,
    scheme: 'orvellinmobile',
    androidPackage: process.env.EXPO_PUBLIC_ORVELLIN_ANDROID_PACKAGE || 'example.orvellin',
    displayName: 'Orvellin',
  },
  sarnoth: {
    code: 'sarnoth',
    jotHost: LINK_HOSTS.sarnoth,
    scheme: 'sarnoth',
    androidPackage: process.env.EXPO_PUBLIC_SARNOTH_ANDROID_PACKAGE || 'example.sarnoth',
    displayName: 'Sarnoth',
  },
  velquar: {
    code: 'velquar',
    jotHost: LINK_HOSTS.velquar,
    scheme: 'velquar',
    androidPackage: process.env.EXPO_PUBLIC_VELQUAR_ANDROID_PACKAGE || 'example.velquar',
    displayName: 'Velquar',
  },
};

/**
 * Object.hasOwn refuses inherited names such as 'constructor', which the in operator would accept.
 * Case matters: 'BRENVIK' is unknown.
 */
export const isKnownAppCode = (value: unknown): value is AppCode =>
  typeof value === 'string' && Object.hasOwn(APP_METADATA, value);
