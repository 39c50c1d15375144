import type { ComponentType } from 'react';
import type { ImageSourcePropType } from 'react-native';

import { BrenvikLogoSvg } from '../pictures/drawings/brand/brenvik-logo-svg';
import { CorvaneLogoSvg } from '../pictures/drawings/brand/corvane-logo-svg';
import { OrvellinLogoSvg } from '../pictures/drawings/brand/orvellin-logo-svg';
import { SarnothLogoSvg } from '../pictures/drawings/brand/sarnoth-logo-svg';
import { VelquarLogoSvg } from '../pictures/drawings/brand/velquar-logo-svg';
import { palettes, type ThemeName } from '../tokens/palettes';
import { type AppCode, isKnownAppCode } from './app-metadata';
import { SISTER_STATIC_ADDRESS, STATIC_ADDRESS } from './static-addresses';

/** What a page tells of one of the maker's apps. */
export type QuillottaAppConfig = {
  id: AppCode;
  name: string;
  subtitle: string;
  headline: string;
  description: string;
  accentColor: string;
  /** The ramp of `accentColor`. */
  theme: ThemeName;
  icon: ImageSourcePropType;
  /** Leans on the button that gets the app. */
  mascotImage: ImageSourcePropType;
  videoUri: string;
  videoPoster: string;
  benefits: [string, string, string];
  contentSectionTitle: string;
  contentItems: QuillottaContentItem[];
};

/** A piece of an app's content, such as a book. */
export type QuillottaContentItem = { id: string; title: string; imageUrl: string; imageBlurhash: string };

export const QUILLOTTA_APP_CONFIG: Record<AppCode, QuillottaAppConfig> = {
  brenvik: {
    id: 'brenvik',
    name: 'Brenvik',
    subtitle: 'Big ideas and great books',
    headline: 'Give your mind something to chew on',
    description:
      'The ideas of great books, in a few minutes a day. You find out which of them deserve a whole weekend.',
    accentColor: palettes.Coral[600],
    theme: 'Coral',
    icon: require('../assets/logos/brenvik-app-icon.png'),
    mascotImage: require('../assets/quillotta-mascots/brenvik-mascot-button.png'),
    ...filmOf('brenvik', SISTER_STATIC_ADDRESS),
    benefits: [
      'Books you always meant to read',
      'Ideas in a few minutes each',
      'Something new to think about every day',
    ],
    contentSectionTitle: 'Books',
    contentItems: listCovers('brenvik', 'bv', [
      ['Meditations', 'L39aXI]y0=O]0u0gi]?a004;]_^$'],
      ['The Art of War', 'LnM=%dnhRkxt}qjYe.of4=kBodWX'],
      ['Walden', 'LfF?%xt7W=jF.mxas.SND+t6jZWq'],
      ['Origin of Species', 'LoD_QpI;XSxu%%Rkjtt69Ispi{ay'],
      ['The Prince', 'LlKUJ%t6bcof?]j[oLoe0#a#V@js'],
    ]),
  },
  corvane: {
    id: 'corvane',
    name: 'Corvane',
    subtitle: 'Playful, interactive history',
    headline: 'History that stays with you',
    description: 'Stories in short, interactive chapters. When one is told, its hero has some questions for you.',
    accentColor: palettes.Vevudir[600],
    theme: 'Vevudir',
    icon: require('../assets/logos/corvane-app-icon.png'),
    mascotImage: require('../assets/quillotta-mascots/corvane-mascot-button.png'),
    ...filmOf('corvane', STATIC_ADDRESS),
    benefits: ['Stories, not lists of dates', 'Quizzes that help you remember', 'Lessons of five minutes'],
    contentSectionTitle: 'Epic stories',
    contentItems: listStories([
      ['Cleopatra', 'cleopatra', 'L8JGvT={}G~B~ExZ~Uaf0GE300E3'],
      ['Genghis Khan', 'genghis-khan', 'L7B48s%M*Jo}yEIBOZtR02M|MIs9'],
      ['Joan of Arc', 'joan-of-arc', 'LFH.B4-;%Ks;~Eocxws;0pNHD%NG'],
      ['Mansa Musa', 'mansa-musa', 'LPLf:T%1}q$*D=R+a%af0oay4;WY'],
      ['Zheng Yi Sao', 'zheng-yi-sao', 'LNIDgsxZwNof~WbHr=so0PWCJUR+'],
    ]),
  },
  velquar: {
    id: 'velquar',
    name: 'Velquar',
    subtitle: 'Business, case by case',
    headline: 'How the big decisions were made',
    description: 'Real business cases, told from the day when nobody knew how they would end.',
    accentColor: palettes.Amber[500],
    theme: 'Amber',
    icon: require('../assets/logos/velquar-app-icon.png'),
    mascotImage: require('../assets/quillotta-mascots/velquar-mascot-button.png'),
    ...filmOf('velquar', SISTER_STATIC_ADDRESS),
    benefits: ['Real cases, told as stories', 'The reasons behind each decision', 'Mistakes that others have paid for'],
    contentSectionTitle: 'Business Cases',
    contentItems: listCovers('velquar', 'vlq', [
      ['Ice for the Tropics', 'LdE;ccbwN_xu.TNIWXt65EMyn%of'],
      ['A Bank for Popes', 'LIMQR*~V%~%Lu6%3I-Rj01NHkRRj'],
      ['A Canal Through the Desert', 'LpMYo{s:vzoK}SoeNHjF9xWCV[az'],
      ['The Price of Pepper', 'LYJHUL-pbdWE.Aozn#WC59j[WVWV'],
      ['The Race for Tea', 'L7FrCsDk00~p00$*.8IV00gh%fIU'],
    ]),
  },
  sarnoth: {
    id: 'sarnoth',
    name: 'Sarnoth',
    subtitle: 'A thought experiment a day',
    headline: 'See what your choices say about you',
    description: 'Every day a choice without a right answer. What counts is why you make it.',
    accentColor: palettes.Green[600],
    theme: 'Green',
    icon: require('../assets/logos/sarnoth-app-icon.png'),
    mascotImage: require('../assets/quillotta-mascots/sarnoth-mascot-button.png'),
    ...filmOf('sarnoth', SISTER_STATIC_ADDRESS),
    benefits: ['A new dilemma every day', 'No right answers, only reasons', 'Good questions for the dinner table'],
    contentSectionTitle: 'Tricky Choices',
    contentItems: listCovers('sarnoth', 'srn', [
      ['The Last Seat in the Boat', 'L5Cryj^QETx^~DR-s8xs00EMxBRi'],
      ['Somebody Else’s Letter', 'LKHT?H}=9GRQIBxYxut702EN%2kC'],
      ['The Bag in the Street', 'L8Bf|ujFB@%g00bc+XRO05n~XTR.'],
      ['Your Only Coat', 'LYI}bQa#~Vt7A2a#9aRko#ofn#oK'],
      ['A Fair Share', 'L5Lg0K~D.A~X0HI[E1Ip00M{$vIo'],
    ]),
  },
  orvellin: {
    id: 'orvellin',
    name: 'Orvellin',
    subtitle: 'Smart habits for a long life',
    headline: 'Small habits go a long way',
    description: 'Daily habits with science behind them. Each is small enough to begin today.',
    accentColor: palettes.Blue[600],
    theme: 'Blue',
    icon: require('../assets/logos/orvellin-app-icon.png'),
    mascotImage: require('../assets/quillotta-mascots/orvellin-mascot-button.png'),
    ...filmOf('orvellin', SISTER_STATIC_ADDRESS),
    benefits: ['Habits that fit into your day', 'The science behind each of them', 'One small step at a time'],
    contentSectionTitle: 'Health Routines',
    contentItems: listCovers('orvellin', 'orvl', [
      ['Morning Light', 'L7K-IG020002p0%K4oWB00%J%#~V'],
      ['A Daily Walk', 'LTG]{UxuVsoy.T%1f,R-0ktRtPV@'],
      ['An Early Night', 'L68}ZAD-0O~qt:IUZz%M8wROROoI'],
      ['A Drink First', 'LkKLHs%2.7oz3ZNIRQbH9HniIUjZ'],
      ['Quiet by the Water', 'LGHLASnoD+-;^-V]M|t600WTtPM|'],
    ]),
  },
};

/** Around the maker's logo. */
export const QUILLOTTA_GALAXY_APP_ORDER: AppCode[] = ['brenvik', 'velquar', 'corvane', 'sarnoth', 'orvellin'];

export const QUILLOTTA_LOGO_COMPONENTS: Record<AppCode, ComponentType<{ width?: number; height?: number }>> = {
  brenvik: BrenvikLogoSvg,
  corvane: CorvaneLogoSvg,
  velquar: VelquarLogoSvg,
  sarnoth: SarnothLogoSvg,
  orvellin: OrvellinLogoSvg,
};

export const getQuillottaAppConfig = (id: string) => (isKnownAppCode(id) ? QUILLOTTA_APP_CONFIG[id] : undefined);

function filmOf(app: AppCode, address: string) {
  const film = `${address}/apps/${app}/trailer`;
  return { videoUri: `${film}.mp4`, videoPoster: `${film}.webp` };
}

function listCovers(app: AppCode, shortName: string, pieces: [title: string, imageBlurhash: string][]) {
  return pieces.map(([title, imageBlurhash], index) => ({
    id: `${shortName}-${index + 1}`,
    title,
    imageUrl: `${SISTER_STATIC_ADDRESS}/apps/${app}/${index + 1}.webp`,
    imageBlurhash,
  }));
}

function listStories(stories: [title: string, folder: string, imageBlurhash: string][]) {
  return stories.map(([title, folder, imageBlurhash], index) => ({
    id: `cor-${index + 1}`,
    title,
    imageUrl: `${STATIC_ADDRESS}/stories/${folder}/media/cover.webp`,
    imageBlurhash,
  }));
}
