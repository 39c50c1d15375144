import { type Static, Type } from './schema.ts';

/** A chapter's one sound file. `marks` is JSON text of a list of `NarrationMark`. */
export const NarrationReply = Type.Object({ url: Type.String(), marks: Type.String() });
export type NarrationReply = Static<typeof NarrationReply>;

export const NarrationMark = Type.Object({
  value: Type.String({ description: 'what is spoken from here, such as "slide_412_0"' }),
  time: Type.Number({ description: 'milliseconds, rising' }),
});
export type NarrationMark = Static<typeof NarrationMark>;

/** What the static host tells of a demo story's one chapter. */
export const DemoNarrationObject = Type.Object({ url: Type.String(), marks: Type.Array(NarrationMark) });
export type DemoNarrationObject = Static<typeof DemoNarrationObject>;
