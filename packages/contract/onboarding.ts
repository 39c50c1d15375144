import { type Static, Type } from './schema.ts';

export const RecommendationBody = Type.Object({
  answers: Type.Array(Type.Object({ question: Type.String(), answer: Type.String() }), {
    description: 'none from somebody who was asked nothing',
  }),
});
export type RecommendationBody = Static<typeof RecommendationBody>;

export const RecommendedCharacter = Type.Object({
  story_id: Type.Integer(),
  character: Type.Object({
    id: Type.Integer(),
    name: Type.String(),
    background_image_url: Type.Optional(Type.String()),
    no_background_image_url: Type.Optional(Type.String()),
    name_image_url: Type.Optional(Type.String()),
  }),
});
export type RecommendedCharacter = Static<typeof RecommendedCharacter>;

export const RecommendationReply = Type.Object({
  recommended_characters: Type.Optional(Type.Array(RecommendedCharacter)),
  user_profile_title: Type.Optional(Type.String()),
});
export type RecommendationReply = Static<typeof RecommendationReply>;

/**
 * People whom the app offers as guides without asking: each leads the story beside the name. The order decides whom
 * a reader's answers lead to. Those without pictures are never offered: their stories aren't written.
 */
export const GUIDES: { storyId: number; id: number; name: string; pictures?: string }[] = [
  { storyId: 25, id: 25, name: 'Zheng Yi Sao', pictures: 'zheng-yi-sao/media/*-zheng.webp' },
  { storyId: 24, id: 24, name: 'Tupaia', pictures: 'tupaia/media/*-tupaia.webp' },
  { storyId: 22, id: 22, name: 'Ibn al-Haytham', pictures: 'ibn-al-haytham/media/*-haytham.webp' },
  { storyId: 23, id: 23, name: 'Juana Inés de la Cruz', pictures: 'sor-juana/media/*-juana.webp' },
  { storyId: 16, id: 16, name: 'Genghis Khan', pictures: 'genghis-khan/media/*-genghis.webp' },
  { storyId: 21, id: 21, name: 'Mansa Musa', pictures: 'mansa-musa/media/*-musa.webp' },
  { storyId: 20, id: 20, name: 'Marie Curie', pictures: 'marie-curie/media/*-curie.webp' },
  { storyId: 19, id: 19, name: 'Hypatia' },
  { storyId: 18, id: 18, name: 'Joan of Arc', pictures: 'joan-of-arc/media/*-joan.webp' },
  { storyId: 15, id: 15, name: 'Julius Caesar', pictures: 'caesar/media/*-caesar.webp' },
  { storyId: 14, id: 14, name: 'Cleopatra', pictures: 'cleopatra/media/*-cleopatra.webp' },
  { storyId: 12, id: 12, name: 'Hatshepsut' },
  { storyId: 30, id: 52, name: 'Murasaki Shikibu', pictures: 'murasaki-shikibu/media/*-murasaki.webp' },
  { storyId: 44, id: 65, name: 'Diogenes', pictures: 'diogenes/media/*-diogenes.webp' },
  { storyId: 41, id: 59, name: 'Michelangelo', pictures: 'michelangelo/media/*-michelangelo.webp' },
];
