import { QUILLOTTA_APP_CONFIG } from '../cross-app/quillotta-apps';
import { SISTER_STATIC_ADDRESS, STATIC_ADDRESS } from '../cross-app/static-addresses';
import type { SolvexaContentItem, SolvexaContentState } from './solvexa-item';
import type { SolvexaApp } from './solvexa-programme';

/** What one of the apps makes of the myth. */
export type SolvexaSection = {
  app: SolvexaApp;
  name: string;
  subtitle: string;
  /** How its pieces are drawn. */
  cardStyle: 'story' | 'preview';
  accentColor: string;
  /** Behind the app's name. */
  tintColor: string;
  captionColor: string;
  /** One sentence. */
  description: { text: string; bold?: boolean }[];
  items: SolvexaContentItem[];
};

export const SOLVEXA_SECTIONS: Record<SolvexaApp, SolvexaSection> = {
  corvane: {
    app: 'corvane',
    name: QUILLOTTA_APP_CONFIG.corvane.name,
    subtitle: QUILLOTTA_APP_CONFIG.corvane.subtitle,
    cardStyle: 'story',
    accentColor: '#eb7318',
    tintColor: 'rgba(235,115,24,0.15)',
    captionColor: '#ff995b',
    description: [
      { text: 'You ' },
      { text: 'sail along', bold: true },
      { text: ' on the Argo, and at the end you meet its captain in ' },
      { text: 'battle', bold: true },
      { text: '.' },
    ],
    items: [
      {
        id: '142',
        title: 'Jason',
        caption: '6 Chapters',
        imageUrl: `${STATIC_ADDRESS}/stories/jason/media/cover.webp`,
        imageBlurhash: 'LiMYg4?H-VIp}tXRX8jEH[RPM|xu',
      },
      {
        id: '147',
        title: 'Medea',
        caption: '6 Chapters',
        badgeSubtitle: 'Premieres June 16th',
        imageUrl: `${STATIC_ADDRESS}/solvexa/medea.webp`,
        imageBlurhash: 'L9B:yo~U0zFeIVt6WVE201gN}s#8',
      },
    ],
  },
  brenvik: {
    app: 'brenvik',
    name: QUILLOTTA_APP_CONFIG.brenvik.name,
    subtitle: QUILLOTTA_APP_CONFIG.brenvik.subtitle,
    cardStyle: 'preview',
    accentColor: '#d04131',
    tintColor: 'rgba(242,104,85,0.15)',
    captionColor: '#fe3b28',
    description: [
      { text: 'Three ' },
      { text: 'great books', bold: true },
      { text: ' tell of the same voyage, and you have the ideas of each in ' },
      { text: 'minutes', bold: true },
      { text: '.' },
    ],
    items: [
      {
        id: '3101',
        title: 'Argonautica',
        imageUrl: `${SISTER_STATIC_ADDRESS}/solvexa/argonautica.webp`,
        imageBlurhash: 'LnEpyqa#Nfog%%fRWCj]9IofjEWC',
      },
      {
        id: '3102',
        title: 'The Heroes',
        imageUrl: `${SISTER_STATIC_ADDRESS}/solvexa/the-heroes.webp`,
        imageBlurhash: 'LrKlW=s.xYs.}oj@oKj?ICayNHay',
      },
      {
        id: '3103',
        title: 'The Life and Death of Jason',
        imageUrl: `${SISTER_STATIC_ADDRESS}/solvexa/life-and-death-of-jason.webp`,
        imageBlurhash: 'LSL36voL9hxZ~8jtItj[05a}SdRk',
      },
    ],
  },
  sarnoth: {
    app: 'sarnoth',
    name: QUILLOTTA_APP_CONFIG.sarnoth.name,
    subtitle: QUILLOTTA_APP_CONFIG.sarnoth.subtitle,
    cardStyle: 'preview',
    accentColor: '#009638',
    tintColor: 'rgba(22,183,118,0.15)',
    captionColor: '#019d67',
    description: [
      { text: 'On the same ship ' },
      { text: 'you decide', bold: true },
      { text: ', and nobody can tell you what is ' },
      { text: 'right', bold: true },
      { text: '.' },
    ],
    items: [
      {
        id: 'wait-for-heracles',
        title: 'Wait for Heracles?',
        imageUrl: `${SISTER_STATIC_ADDRESS}/solvexa/choice-heracles.webp`,
        imageBlurhash: 'L8IDOA_3nN+H}egMRkVu00MekWGG',
      },
      {
        id: 'betray-your-father',
        title: 'Betray Your Father?',
        imageUrl: `${SISTER_STATIC_ADDRESS}/solvexa/choice-stranger.webp`,
        imageBlurhash: 'L9F}4a0OQmkpDkxsE*ep02}=%2jF',
      },
    ],
  },
};

/** The app that shows the programme comes first. */
const SOLVEXA_SECTION_ORDER: Record<SolvexaApp, SolvexaApp[]> = {
  corvane: ['corvane', 'brenvik', 'sarnoth'],
  brenvik: ['brenvik', 'corvane', 'sarnoth'],
  sarnoth: ['sarnoth', 'corvane', 'brenvik'],
};

/** By the pieces' ids, as a remote configuration tells them: whatever else it says counts as no state. */
export type SolvexaContentStates = Record<string, unknown>;

export function getOrderedSolvexaSections(
  currentApp: SolvexaApp,
  currentAppContent: SolvexaContentItem[] = [],
  contentStates: SolvexaContentStates = {},
): SolvexaSection[] {
  return SOLVEXA_SECTION_ORDER[currentApp].map((app) => {
    const section = SOLVEXA_SECTIONS[app];
    const known = app === currentApp && currentAppContent.length > 0 ? currentAppContent : section.items;
    const items = known.map((item) => applyState(item, contentStates[item.id]));
    return items.every((item, index) => item === section.items[index]) ? section : { ...section, items };
  });
}

function applyState(item: SolvexaContentItem, told: unknown): SolvexaContentItem {
  const content = readState(told);
  if (!content) return item;
  if (typeof content === 'string') return { ...item, state: content };
  return { ...item, state: content.state, badgeSubtitle: content.subtitle ?? item.badgeSubtitle };
}

function readState(told: unknown): SolvexaContentState | undefined {
  if (typeof told === 'string') return told || undefined;
  const { state, subtitle }: { state?: unknown; subtitle?: unknown } = Object(told);
  if (typeof state !== 'string') return undefined;
  return { state, subtitle: typeof subtitle === 'string' ? subtitle : undefined };
}
