import { type Static, Type } from './schema.ts';

/** What a sister app tells of the same subject. */
export const Recommendation = Type.Object({
  title: Type.String(),
  subtitle: Type.String(),
  description_html: Type.String(),
  image: Type.String(),
  app: Type.String({ description: "the sister app's code" }),
  cta_url: Type.String(),
  collection_title: Type.Optional(Type.String()),
});
export type Recommendation = Static<typeof Recommendation>;

/** Where there is nothing to recommend, the status is 204. */
export const RecommendationReply = Type.Object({ recommendation: Type.Optional(Recommendation) });
export type RecommendationReply = Static<typeof RecommendationReply>;
