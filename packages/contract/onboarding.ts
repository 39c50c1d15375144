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
 * People whom the app can offer as guides without asking the server: each leads the story beside the name. The order
 * decides who answers to which person's character. Nobody is ever offered the two without a story.
 */
export const GUIDES = [
  { storyId: 25, id: 25, name: 'Zheng Yi Sao' },
  { storyId: 24, id: 24, name: 'Tupaia' },
  { storyId: 22, id: 22, name: 'Ibn al-Haytham' },
  { storyId: 23, id: 23, name: 'Juana Inés de la Cruz' },
  { storyId: 16, id: 16, name: 'Genghis Khan' },
  { storyId: 21, id: 21, name: 'Mansa Musa' },
  { storyId: 20, id: 20, name: 'Marie Curie' },
  { storyId: 19, id: 19, name: 'Hypatia' },
  { storyId: 18, id: 18, name: 'Joan of Arc' },
  { storyId: 15, id: 15, name: 'Julius Caesar' },
  { storyId: 14, id: 14, name: 'Cleopatra' },
  { storyId: 12, id: 12, name: 'Hatshepsut' },
  { storyId: 30, id: 52, name: 'Murasaki Shikibu' },
  { storyId: 44, id: 65, name: 'Diogenes' },
  { storyId: 41, id: 59, name: 'Michelangelo' },
];
