import type { ImageProps } from 'expo-image';
import type { ComponentType } from 'react';

import { QUILLOTTA_APP_CONFIG } from '../cross-app/quillotta-apps';
import { SISTER_STATIC_ADDRESS, STATIC_ADDRESS } from '../cross-app/static-addresses';
import { BvBestCareerSvg } from '../pictures/drawings/brand/bv-best-career-svg';
import { BvEssentialEducationSvg } from '../pictures/drawings/brand/bv-essential-education-svg';
import { CrvBestHistoryLearningSvg } from '../pictures/drawings/brand/crv-best-history-learning-svg';
import { CrvTrustedBy3MSvg } from '../pictures/drawings/brand/crv-trusted-by3-m-svg';
import { SrBestCognitiveRatingSvg } from '../pictures/drawings/brand/sr-best-cognitive-rating-svg';
import { SrBestDailyLearningSvg } from '../pictures/drawings/brand/sr-best-daily-learning-svg';
import { SOLVEXA_APP_ICONS, SOLVEXA_APPS, type SolvexaApp } from '../solvexa/solvexa-programme';

type Drawing = ComponentType<{ width?: number; height?: number }>;

/** What stands between asterisks in a body is emphasised. */
type VariantPanel = { images: string[]; heading: string; body: string };

/** How a recommendation presents the app that it leads to. */
export type CrossAppVariant = {
  name: string;
  accent: string;
  appIcon: ImageProps['source'];
  /** Behind the cover. */
  cardGlow: ImageProps['source'];
  storeTitle: string;
  awards: [Drawing, Drawing];
  panels: VariantPanel[];
};

export const CROSS_APP_VARIANTS: Record<SolvexaApp, CrossAppVariant> = {
  corvane: {
    ...identify('corvane', 'Learn History'),
    cardGlow: require('../assets/corvane-card-glow.png'),
    awards: [CrvTrustedBy3MSvg, CrvBestHistoryLearningSvg],
    panels: listPanels('corvane', STATIC_ADDRESS, [
      ['History that stays with you', 'Short chapters with pictures and a voice, told *like a film*.'],
      ['Battle the legends', 'When a story is told, its hero *challenges you* to a battle of wits.'],
      ['Every age is here', 'Queens, pirates, inventors: *hundreds of stories*, and there is always another one.'],
    ]),
  },
  sarnoth: {
    ...identify('sarnoth', 'Hard Choices'),
    cardGlow: require('../assets/sarnoth-card-glow.png'),
    awards: [SrBestCognitiveRatingSvg, SrBestDailyLearningSvg],
    panels: listPanels('sarnoth', SISTER_STATIC_ADDRESS, [
      ['There is no clean answer', 'You are *in the middle of it*, and each way has its price.'],
      ['Find out who you are', 'Every choice adds a line to *your own profile*.'],
      ['From every side of life', 'A lifeboat, a letter, a bag in the street: it *could be you*.'],
    ]),
  },
  brenvik: {
    ...identify('brenvik', 'Grow Daily'),
    cardGlow: require('../assets/brenvik-card-glow.png'),
    awards: [BvBestCareerSvg, BvEssentialEducationSvg],
    panels: listPanels('brenvik', SISTER_STATIC_ADDRESS, [
      ['A great book in small pieces', 'Its strongest ideas, in *five minutes* each.'],
      ['Put the feed to sleep', 'Reach for *an idea* when your thumb wants to scroll.'],
      ['A very long shelf', 'Emperors, hermits, naturalists: there is *a book for every mood*.'],
    ]),
  },
};

/** An app without a row of its own is shown as this one. */
export const getCrossAppVariant = (app: string) =>
  CROSS_APP_VARIANTS[SOLVEXA_APPS.find((known) => known === app) ?? 'corvane'];

function identify(app: SolvexaApp, tagline: string) {
  const { name, accentColor } = QUILLOTTA_APP_CONFIG[app];
  return { name, accent: accentColor, appIcon: SOLVEXA_APP_ICONS[app], storeTitle: `${name}: ${tagline}` };
}

function listPanels(app: SolvexaApp, address: string, texts: [heading: string, body: string][]): VariantPanel[] {
  return texts.map(([heading, body], index) => ({
    images: [`${address}/apps/${app}/panel-${index + 1}.webp`],
    heading,
    body,
  }));
}
