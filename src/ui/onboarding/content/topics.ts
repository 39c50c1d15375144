import { LongevityIllustration } from '@/artwork/drawings';

export type TopicRecord = { Illustration: typeof LongevityIllustration; color: string; name: string };

type Category = { id: string; name: string; topics: Record<string, string> };

const CATEGORIES: Category[] = [
  {
    id: 'ancient-civilizations',
    name: 'Ancient Civilizations',
    topics: {
      mesopotamia: 'Mesopotamia',
      'ancient-egypt': 'Ancient Egypt',
      'indus-valley': 'Indus Valley',
      'ancient-china': 'Ancient China',
      'mesoamerican-cultures': 'Mesoamerican Cultures',
    },
  },
  {
    id: 'classical-antiquity',
    name: 'Classical Antiquity',
    topics: {
      'ancient-greece': 'Ancient Greece',
      'roman-empire': 'Roman Empire',
      'persian-empire': 'Persian Empire',
    },
  },
  { id: 'medieval-history', name: 'Medieval History', topics: { 'byzantine-empire': 'Byzantine Empire' } },
  {
    id: 'renaissance-and-reformation',
    name: 'Renaissance and Reformation',
    topics: {
      'european-renaissance': 'European Renaissance',
      'protestant-reformation': 'Protestant Reformation',
      'age-of-exploration': 'Age of Exploration',
    },
  },
  {
    id: 'early-modern-period',
    name: 'Early Modern Period',
    topics: {
      enlightenment: 'Enlightenment',
      'scientific-revolution': 'Scientific Revolution',
      'mughal-empire': 'Mughal Empire',
      'tokugawa-shogunate': 'Tokugawa Shogunate',
      'colonial-america': 'Colonial America',
    },
  },
  {
    id: 'industrial-revolution-and-modern-era',
    name: 'Industrial Revolution and Modern Era',
    topics: {
      'industrial-revolution': 'Industrial Revolution',
      'victorian-era': 'Victorian Era',
      'american-civil-war': 'American Civil War',
      'meiji-restoration': 'Meiji Restoration',
    },
  },
  {
    id: '20th-century-history',
    name: '20th Century History',
    topics: {
      'world-war-1': 'World War I',
      'interwar-period': 'Interwar Period',
      'world-war-2': 'World War II',
      'cold-war': 'Cold War',
      'decolonization-and-independence': 'Decolonization and Independence Movements',
    },
  },
  {
    id: 'contemporary-history',
    name: 'Contemporary History',
    topics: {
      'post-cold-war': 'Post-Cold War Era',
      globalization: 'Globalization',
      'technological-advancements': 'Technological Advancements',
      'modern-conflicts': 'Modern Conflicts',
    },
  },
];

export const TOPIC_CARD_HEIGHT = 40;

export const TOPICS_CATEGORIES = CATEGORIES.map(({ id }) => id);

export const TOPICS_BY_CATEGORY: Record<string, string[]> = Object.fromEntries(
  CATEGORIES.map(({ id, topics }) => [id, Object.keys(topics)]),
);

/** Each category, followed by its topics. The server hears of both by these ids. */
export const ALL_TOPICS = TOPICS_CATEGORIES.flatMap((id) => [id, ...TOPICS_BY_CATEGORY[id]]);

export const TOPICS_RECORD: Record<string, TopicRecord> = Object.fromEntries(
  CATEGORIES.flatMap(({ id, name, topics }) => Object.entries({ [id]: name, ...topics })).map(([id, name]) => [
    id,
    { Illustration: LongevityIllustration, color: '#8BC34A', name },
  ]),
);
