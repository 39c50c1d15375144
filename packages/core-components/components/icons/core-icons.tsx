import { memo } from 'react';
import { Circle, Path } from 'react-native-svg';

import { type CoreIconProps, IconRoot } from './icon-root';

type Stroked = { color?: string; strokeWidth?: number };

const roundStroke = { strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

/** A book in the frame of a scanner. */
export const BookScanIcon = memo(function BookScanIcon({
  size = 24,
  color = 'currentColor',
  ...root
}: CoreIconProps<{ color?: string }>) {
  return (
    <IconRoot size={size} {...root}>
      <Path
        fillRule="evenodd"
        fill={color}
        d="M2 7V4a2 2 0 0 1 2-2h3v2H4v3zM17 2h3a2 2 0 0 1 2 2v3h-2V4h-3zM22 17v3a2 2 0 0 1-2 2h-3v-2h3v-3zM7 22H4a2 2 0 0 1-2-2v-3h2v3h3zM8.5 5.5h9v13h-9a2 2 0 0 1-2-2v-9a2 2 0 0 1 2-2zM8.5 7a.5.5 0 0 0-.5.5v6.6q.25-.1.5-.1H16V7zM8.5 15.5a.75.75 0 0 0 0 1.5H16v-1.5z"
      />
      <Path fill={color} d="M11.4 12.9 9.2 10.7l1-1 1.2 1.2 2.5-2.5 1 1z" />
    </IconRoot>
  );
});
BookScanIcon.displayName = 'BookScanIcon';

export const CoreCaretRightIcon = memo(function CoreCaretRightIcon({
  size = 24,
  strokeWidth = 4,
  color = '#21324C',
  ...root
}: CoreIconProps<Stroked>) {
  return (
    <IconRoot size={size} {...root}>
      <Path {...roundStroke} fill="none" stroke={color} strokeWidth={strokeWidth} d="m9 5 7 7-7 7" />
    </IconRoot>
  );
});
CoreCaretRightIcon.displayName = 'CoreCaretRightIcon';

/** A badge, a little wider than high. */
export const CoreCheckIcon = memo(function CoreCheckIcon({
  size = 24,
  fill = '#237CAE',
  color = '#fff',
  ...root
}: CoreIconProps<{ fill?: string; color?: string }>) {
  return (
    <IconRoot size={size} width={(size * 25) / 24} viewBox="0 0 25 24" {...root}>
      <Circle cx={12.5} cy={12} r={12} fill={fill} />
      <Path fill={color} d="m10.9 17.1-4.8-4.8 1.7-1.7 3.1 3.1 6.3-6.3 1.7 1.7z" />
    </IconRoot>
  );
});
CoreCheckIcon.displayName = 'CoreCheckIcon';

export const CoreCloseIcon = memo(function CoreCloseIcon({
  size = 24,
  color = '#292929',
  strokeWidth = 2,
  ...root
}: CoreIconProps<Stroked>) {
  const stroke = { ...roundStroke, stroke: color, strokeWidth };
  return (
    <IconRoot size={size} {...stroke} {...root}>
      <Path d="M6 6l12 12" />
      <Path d="M18 6 6 18" />
    </IconRoot>
  );
});
CoreCloseIcon.displayName = 'CoreCloseIcon';

export const CoreSearchIcon = memo(function CoreSearchIcon({
  size = 24,
  color = '#454545',
  strokeWidth = 2,
  ...root
}: CoreIconProps<Stroked>) {
  const stroke = { ...roundStroke, stroke: color, strokeWidth };
  return (
    <IconRoot size={size} {...stroke} {...root}>
      <Circle cx={11} cy={11} r={8} />
      <Path d="m21 21-4.3-4.3" />
    </IconRoot>
  );
});
CoreSearchIcon.displayName = 'CoreSearchIcon';

export const CoreStarFullIcon = memo(function CoreStarFullIcon({
  size = 16,
  fill = '#FFB102',
  ...root
}: CoreIconProps<{ fill?: string }>) {
  return (
    <IconRoot size={size} viewBox="0 0 16 16" {...root}>
      <Path
        fill={fill}
        fillRule="evenodd"
        clipRule="evenodd"
        d="M7.48 1.97Q8 .77 8.52 1.97L10.18 5.76 14.3 6.17Q15.6 6.29 14.62 7.16L11.53 9.91 12.42 13.95Q12.7 15.23 11.57 14.57L8 12.47 4.43 14.57Q3.3 15.23 3.58 13.95L4.47 9.91 1.38 7.16Q.4 6.29 1.7 6.17L5.82 5.76z"
      />
    </IconRoot>
  );
});
CoreStarFullIcon.displayName = 'CoreStarFullIcon';

/** `size` is the width. */
export const CoreQuotationMarkIcon = memo(function CoreQuotationMarkIcon({
  size = 48,
  fill = '#605E5C',
  ...root
}: CoreIconProps<{ fill?: string }>) {
  return (
    <IconRoot size={size} height={(size * 35) / 48} viewBox="0 0 48 35" {...root}>
      <Path fill={fill} d={`M20 0${QUOTATION_MARK}M47 0${QUOTATION_MARK}`} />
    </IconRoot>
  );
});
CoreQuotationMarkIcon.displayName = 'CoreQuotationMarkIcon';

const QUOTATION_MARK = 'v5.6c-5 1.6-8.2 4.6-8.8 8.4a10.5 10.5 0 1 1-11.2 10.5c0-13 7.5-22 20-24.5z';
