/*
 * Holds the programme's fixed data: its apps with their icons, the trailer and the texts. The type
 * of an app is derived from the list, so a new entry there widens it everywhere.
 */
import type { ImageProps } from 'expo-image';

import { STATIC_ADDRESS } from '../cross-app/static-addresses';
import type { ThemeName } from '../tokens/palettes';

/** The apps that tell the programme's myth, in the order of their icons. */
export const SOLVEXA_APPS = ['corvane', 'brenvik', 'sarnoth'] as const;
export type SolvexaApp = (typeof SOLVEXA_APPS)[number];

/**
 * The record demands an icon for each app in the list. The paths are written out because Metro
 * resolves `require` as it bundles and can't follow a computed one.
 */
export const SOLVEXA_APP_ICONS: Record<SolvexaApp, ImageProps['source']> = {
  corvane: require('../assets/logos/corvane-app-icon.png'),
  brenvik: require('../assets/logos/brenvik-app-icon.png'),
  sarnoth: require('../assets/logos/sarnoth-app-icon.png'),
};

export const SOLVEXA_TRAILER_VIDEO_URI = `${STATIC_ADDRESS}/solvexa/trailer.mp4`;
export const SOLVEXA_TRAILER_POSTER: ImageProps['source'] = require('../assets/solvexa/solvexa-trailer-poster.png');
/** For dark backgrounds. */
export const SOLVEXA_QUILLOTTA_LOGO: ImageProps['source'] = require('../assets/quillotta-display-dark.png');

export const SOLVEXA_COLLECTION_KICKER = 'CROSS-APP COLLECTION';
export const SOLVEXA_COLLECTION_TITLE = 'The Solvexa';
/**
 * Written by hand, so it has to be changed along with the pieces it counts.
 */
export const SOLVEXA_COLLECTION_META = '2 stories · 3 books · 2 dilemmas';
export const SOLVEXA_FOOTER_TITLE = 'One myth, three lenses';
/**
 * Must open the title, with one space after it, as the footer cuts the title by this length.
 */
export const SOLVEXA_FOOTER_TITLE_PREFIX = 'One myth,';
export const SOLVEXA_FOOTER_SUBTITLE = 'Live it in Corvane. Learn it in Brenvik.\nDecide it in Sarnoth.';

export const SOLVEXA_HEADER_DEFAULT_THEME: ThemeName = 'default';
