import { memo } from 'react';
import { Circle, Path } from 'react-native-svg';

import { type CoreIconProps, IconRoot } from './icon-root';

// The outlines come from the icon set "SVG Logos" (CC0), scaled to these boxes.

export const CoreAppleIcon = memo(function CoreAppleIcon({
  size = 24,
  fill = '#000',
  ...root
}: CoreIconProps<{ fill?: string }>) {
  return (
    <IconRoot size={size} {...root}>
      <Path
        fill={fill}
        d="M17.993 12.666c.031 3.323 2.915 4.429 2.947 4.443c-.024 .078-.461 1.576-1.52 3.123c-.915 1.338-1.865 2.67-3.361 2.698c-1.47 .027-1.943-.872-3.624-.872c-1.68 0-2.206 .844-3.598 .899c-1.444 .055-2.544-1.446-3.467-2.779c-1.886-2.726-3.327-7.703-1.392-11.063c.961-1.669 2.679-2.725 4.544-2.752c1.418-.027 2.757 .954 3.624 .954c.866 0 2.493-1.18 4.203-1.007c.716 .03 2.726 .289 4.016 2.178c-.104 .064-2.398 1.4-2.373 4.178M15.229 4.506c.767-.928 1.283-2.22 1.142-3.506c-1.105 .044-2.442 .737-3.235 1.664c-.71 .822-1.333 2.136-1.165 3.397c1.232 .095 2.491-.626 3.257-1.555"
      />
    </IconRoot>
  );
});
CoreAppleIcon.displayName = 'CoreAppleIcon';

/** `backgroundColor` lies behind the mark and shows through its letter. */
export const CoreFacebookIcon = memo(function CoreFacebookIcon({
  size = 24,
  fill = '#1877F2',
  backgroundColor,
  ...root
}: CoreIconProps<{ fill?: string; backgroundColor?: string }>) {
  return (
    <IconRoot size={size} {...root}>
      {!!backgroundColor && <Circle cx={12} cy={12} r={9} fill={backgroundColor} />}
      <Path
        fill={fill}
        d="M22 12C22 6.477 17.523 2 12 2S2 6.477 2 12c0 4.991 3.657 9.128 8.438 9.879V14.891H7.898v-2.891H10.438V9.797c0-2.506 1.493-3.891 3.777-3.891C15.309 5.906 16.453 6.102 16.453 6.102V8.563h-1.261C13.95 8.563 13.563 9.333 13.563 10.124V12h2.773l-.443 2.891H13.563v6.988c4.781-.75 8.438-4.887 8.438-9.879"
      />
    </IconRoot>
  );
});
CoreFacebookIcon.displayName = 'CoreFacebookIcon';

/** `fill` counts only for the mark in one colour. */
export const CoreGoogleIcon = memo(function CoreGoogleIcon({
  size = 24,
  monochrome = false,
  fill = '#000',
  ...root
}: CoreIconProps<{ monochrome?: boolean; fill?: string }>) {
  return (
    <IconRoot size={size} {...root}>
      {monochrome ? (
        <Path fill={fill} d={googleArcs.map(({ d }) => d).join('')} />
      ) : (
        googleArcs.map((arc) => <Path key={arc.fill} {...arc} />)
      )}
    </IconRoot>
  );
});
CoreGoogleIcon.displayName = 'CoreGoogleIcon';

const googleArcs = [
  {
    fill: '#4285F4',
    d: 'M22.738 12.206c0-.901-.073-1.559-.231-2.241H12.214v4.068h6.041c-.122 1.011-.779 2.534-2.241 3.557l-.02 .136l3.254 2.521l.225 .023c2.071-1.912 3.264-4.726 3.264-8.063z',
  },
  {
    fill: '#34A853',
    d: 'M12.214 22.924c2.96 0 5.444-.974 7.259-2.655l-3.459-2.68c-.926 .646-2.168 1.096-3.8 1.096c-2.899 0-5.359-1.912-6.236-4.555l-.129 .011l-3.384 2.619l-.044 .123C4.224 20.464 7.927 22.924 12.214 22.924z',
  },
  {
    fill: '#FBBC05',
    d: 'M5.978 14.13c-.231-.682-.365-1.413-.365-2.168c0-.755 .134-1.486 .353-2.168l-.006-.145L2.533 6.988l-.112 .053C1.678 8.527 1.252 10.196 1.252 11.962s.426 3.435 1.169 4.921z',
  },
  {
    fill: '#EA4335',
    d: 'M12.214 5.239c2.058 0 3.447 .889 4.239 1.632l3.094-3.021C17.647 2.084 15.174 1 12.214 1C7.927 1 4.224 3.46 2.421 7.041l3.544 2.753c.889-2.643 3.35-4.555 6.249-4.555z',
  },
];
