/** Typed text. The border of its field shows the focus; browsers ignore the width of their own style of outline. */
export const fieldText = {
  fontFamily: 'Lexend-Regular',
  fontSize: 16,
  lineHeight: 24,
  outlineStyle: 'solid',
  outlineWidth: 0,
} as const;
