import type { TextStyle } from 'react-native';

import { spacing } from '../../../tokens/spacing';
import type { TagStyles } from './html-view';

export const DEFAULT_FONT_FAMILIES = {
  regular: 'Lexend-Regular',
  semiBold: 'Lexend-SemiBold',
  bold: 'Lexend-Bold',
  medium: 'Lexend-Medium',
  extraBold: 'Lexend-ExtraBold',
};

export type FontFamilies = typeof DEFAULT_FONT_FAMILIES;

export const DEFAULT_SYSTEM_FONTS = [
  'Lexend-Regular',
  'Lexend-Bold',
  'Lexend-SemiBold',
  'Lexend-Medium',
  'Lexend-ExtraBold',
];

export const createDefaultBaseStyle = (color: string, fonts: FontFamilies): TextStyle => ({
  fontFamily: fonts.regular,
  fontSize: 16,
  lineHeight: 24,
  color,
});

export function createDefaultTagsStyles(color: string, fonts: FontFamilies): TagStyles {
  const heading = { fontFamily: fonts.semiBold, marginBottom: spacing['spacing-8'], color };
  const text = createDefaultBaseStyle(color, fonts);
  const strong = { fontFamily: fonts.semiBold, fontWeight: '600' } as const;
  return {
    h1: { ...heading, fontSize: 26, lineHeight: 32 },
    h2: { ...heading, fontSize: 20, lineHeight: 28 },
    h3: { ...heading, fontSize: 18, lineHeight: 26 },
    p: { ...text, marginBottom: spacing['spacing-16'] },
    ul: { marginLeft: spacing['spacing-24'], marginBottom: spacing['spacing-16'] },
    li: { ...text, marginBottom: spacing['spacing-4'] },
    strong,
    b: strong,
    em: { fontFamily: fonts.regular, fontStyle: 'italic' },
  };
}
