import { Defs, RadialGradient, Rect, Stop } from 'react-native-svg';

import { createDrawing } from '@/artwork/create-drawing';

const WARM = '#F3A155';

/** The light behind the chosen candidate. */
export const AnimatedCharacterGlowSvg = createDrawing(
  'AnimatedCharacterGlowSvg',
  { width: 250, height: 500, viewBox: '0 0 250 500' },
  (_look, id) => (
    <>
      <Defs>
        <RadialGradient id={id} cx="50%" cy="50%" r="50%">
          <Stop offset={0} stopColor={WARM} stopOpacity={0.8} />
          <Stop offset={0.8} stopColor={WARM} stopOpacity={0.125} />
          <Stop offset={1} stopColor={WARM} stopOpacity={0} />
        </RadialGradient>
      </Defs>
      <Rect width={250} height={500} fill={`url(#${id})`} />
    </>
  ),
);
