import { useId, type ReactNode } from 'react';
import { ClipPath, Defs, G, Path } from 'react-native-svg';

type LitProps = { d: string; tone: string; shade: string; x: number; y: number; children?: ReactNode };

/** A shape in its shade, and again in its own tone, moved towards the light. What lies on it is cut at its outline. */
export function Lit({ d, tone, shade, x, y, children }: LitProps) {
  const id = useId().replace(/\W/g, '');
  return (
    <>
      <Defs>
        <ClipPath id={id}>
          <Path d={d} />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#${id})`}>
        <Path d={d} fill={shade} />
        <Path d={d} fill={tone} transform={`translate(${x} ${y})`} />
        {children}
      </G>
    </>
  );
}
