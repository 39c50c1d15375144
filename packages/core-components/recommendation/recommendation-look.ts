import { createSemanticTokens } from '../tokens/semantic-tokens';

/** The page is dark and its store bar light, whatever the phone's own scheme. */
export const pageColors = createSemanticTokens('Gray', 'dark');
export const barColors = createSemanticTokens('Gray', 'light');

/** Of the cover, and of the description below it. */
export const COVER_WIDTH = 200;
