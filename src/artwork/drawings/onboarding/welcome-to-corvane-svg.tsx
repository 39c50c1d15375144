// Drawn by studio/art: change it there and export it again.
import { Circle, ClipPath, Defs, Ellipse, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { createDrawing } from '../../create-drawing';
import { Lit } from '../../lit';

export const WelcomeToCorvaneSvg = createDrawing(
  'WelcomeToCorvaneSvg',
  { width: 293, height: 196, own: { color1: '#F79009', color2: '#FDB022' } },
  ({ color1, color2 }, id) => (
    <>
      <Rect x={0.5} y={95} width={30} height={30} rx={15} fill="#E7E4DF" fillOpacity={0.9} />
      <G transform="translate(15.5 110)">
        <Defs>
          <LinearGradient id={`${id}a`} x1={0} y1={0} x2={0} y2={1}>
            <Stop offset={0} stopColor="#D6D6D6" />
            <Stop offset={1} stopColor="#ABABAB" />
          </LinearGradient>
        </Defs>
        <Path d="M-9 -5C-9 -6.6 -7.6 -8 -6 -8L6 -8C7.7 -8 9 -6.6 9 -5L9 5C9 6.7 7.7 8 6 8L-6 8C-7.6 8 -9 6.7 -9 5Z" fill={`url(#${id}a)`} />
        <Path d="M-7.4 -4.4C-7.4 -5.5 -6.5 -6.4 -5.4 -6.4L5.4 -6.4C6.5 -6.4 7.4 -5.5 7.4 -4.4L7.4 4.4C7.4 5.5 6.5 6.4 5.4 6.4L-5.4 6.4C-6.5 6.4 -7.4 5.5 -7.4 4.4Z" fill="#F2F2F2" />
        <Path d="M-7 5L-2 -1L1.6 3L4 0.6L7 4.4V6H-7Z" fill="#C4C4C4" />
        <Path d="M0 -10A10 10 0 1 1 0 10A10 10 0 1 1 0 -10ZM0 -7.6A7.6 7.6 0 1 1 0 7.6A7.6 7.6 0 1 1 0 -7.6Z" fill="#E2352B" fillRule="evenodd" />
        <Path d="M-6 -6L6 6" fill="none" stroke="#B5201C" strokeWidth={2.6} strokeLinecap="round" strokeLinejoin="round" />
      </G>
      <Rect x={264.5} y={84} width={28} height={28} rx={14} fill="#E7E4DF" fillOpacity={0.9} />
      <G transform="translate(278.5 98)">
        <Defs>
          <LinearGradient id={`${id}b`} x1={0} y1={0} x2={0} y2={1}>
            <Stop offset={0} stopColor="#8FD3F5" />
            <Stop offset={1} stopColor="#4BA8DC" />
          </LinearGradient>
        </Defs>
        <Path d="M-6 -6.4C-6 -7.3 -5.3 -8 -4.4 -8L5.4 -8C6.3 -8 7 -7.3 7 -6.4L7 6.4C7 7.3 6.3 8 5.4 8L-4.4 8C-5.3 8 -6 7.3 -6 6.4Z" fill={`url(#${id}b)`} />
        <Defs>
          <LinearGradient id={`${id}c`} x1={0} y1={0} x2={0} y2={1}>
            <Stop offset={0} stopColor="#319CD9" />
            <Stop offset={1} stopColor="#237CAE" />
          </LinearGradient>
        </Defs>
        <Path d="M-9 5H4A3 3 0 0 1 4 10H-6A3 3 0 0 1 -9 5Z" fill={`url(#${id}c)`} />
        <Path d="M-3 -4.4H3.6M-3 -1H3.6M-3 2.2H1" fill="none" stroke="#057093" strokeWidth={1.1} strokeLinecap="round" strokeLinejoin="round" />
        <Defs>
          <LinearGradient id={`${id}d`} x1={0} y1={0} x2={0} y2={1}>
            <Stop offset={0} stopColor="#2C86B8" />
            <Stop offset={1} stopColor="#1B6188" />
          </LinearGradient>
        </Defs>
        <Path d="M9.6 -10L11.4 -8.6L3 4L0.6 5.2L1 2.6Z" fill={`url(#${id}d)`} />
      </G>
      <Rect x={215} y={73} width={22} height={22} rx={11} fill="#E7E4DF" fillOpacity={0.9} />
      <G transform="translate(226 84)">
        <Defs>
          <LinearGradient id={`${id}e`} x1={0} y1={0} x2={1} y2={1}>
            <Stop offset={0} stopColor="#5AB34D" />
            <Stop offset={1} stopColor="#3D8B37" />
          </LinearGradient>
        </Defs>
        <Path d="M-7 -5.4C-7 -6.5 -6.1 -7.4 -5 -7.4L3 -7.4C4.1 -7.4 5 -6.5 5 -5.4L5 5.2C5 6.3 4.1 7.2 3 7.2L-5 7.2C-6.1 7.2 -7 6.3 -7 5.2Z" fill={`url(#${id}e)`} />
        <Path d="M-4.6 -4.2C-4.6 -5 -4 -5.6 -3.2 -5.6L5.6 -5.6C6.4 -5.6 7 -5 7 -4.2L7 5.8C7 6.6 6.4 7.2 5.6 7.2L-3.2 7.2C-4 7.2 -4.6 6.6 -4.6 5.8Z" fill="#fff" />
        <Defs>
          <LinearGradient id={`${id}f`} x1={0} y1={0} x2={1} y2={1}>
            <Stop offset={0} stopColor="#BFE6B8" />
            <Stop offset={1} stopColor="#5AB34D" />
          </LinearGradient>
        </Defs>
        <Path d="M-2.6 -2.5C-2.6 -2.8 -2.4 -3 -2.1 -3L4.5 -3C4.8 -3 5 -2.8 5 -2.5L5 -2.2C5 -1.9 4.8 -1.7 4.5 -1.7L-2.1 -1.7C-2.4 -1.7 -2.6 -1.9 -2.6 -2.2Z" fill={`url(#${id}f)`} />
        <Defs>
          <LinearGradient id={`${id}g`} x1={0} y1={0} x2={1} y2={1}>
            <Stop offset={0} stopColor="#BFE6B8" />
            <Stop offset={1} stopColor="#5AB34D" />
          </LinearGradient>
        </Defs>
        <Path d="M-2.6 0.1C-2.6 -0.2 -2.4 -0.4 -2.1 -0.4L4.5 -0.4C4.8 -0.4 5 -0.2 5 0.1L5 0.4C5 0.7 4.8 0.9 4.5 0.9L-2.1 0.9C-2.4 0.9 -2.6 0.7 -2.6 0.4Z" fill={`url(#${id}g)`} />
        <Defs>
          <LinearGradient id={`${id}h`} x1={0} y1={0} x2={1} y2={1}>
            <Stop offset={0} stopColor="#BFE6B8" />
            <Stop offset={1} stopColor="#5AB34D" />
          </LinearGradient>
        </Defs>
        <Path d="M-2.6 2.7C-2.6 2.4 -2.4 2.2 -2.1 2.2L4.5 2.2C4.8 2.2 5 2.4 5 2.7L5 3C5 3.3 4.8 3.5 4.5 3.5L-2.1 3.5C-2.4 3.5 -2.6 3.3 -2.6 3Z" fill={`url(#${id}h)`} />
        <Defs>
          <LinearGradient id={`${id}i`} x1={0} y1={0} x2={1} y2={1}>
            <Stop offset={0} stopColor="#BFE6B8" />
            <Stop offset={1} stopColor="#5AB34D" />
          </LinearGradient>
        </Defs>
        <Path d="M-2.6 5.3C-2.6 5 -2.4 4.8 -2.1 4.8L4.5 4.8C4.8 4.8 5 5 5 5.3L5 5.6C5 5.9 4.8 6.1 4.5 6.1L-2.1 6.1C-2.4 6.1 -2.6 5.9 -2.6 5.6Z" fill={`url(#${id}i)`} />
      </G>
      <Rect x={47.5} y={71.5} width={21} height={21} rx={10.5} fill="#E7E4DF" fillOpacity={0.9} />
      <G transform="translate(58 82)">
        <Defs>
          <LinearGradient id={`${id}j`} x1={0} y1={0} x2={0} y2={1}>
            <Stop offset={0} stopColor="#C9CCD1" />
            <Stop offset={1} stopColor="#8E949C" />
          </LinearGradient>
        </Defs>
        <Path d="M0 -8.4A8.4 8.4 0 1 1 0 8.4A8.4 8.4 0 1 1 0 -8.4Z" fill={`url(#${id}j)`} />
        <Circle cx={0} cy={0} r={6.8} fill="#F7F8F9" />
        <Path d="M0 1.6L2.6 -4" fill="none" stroke="#D83B01" strokeWidth={0.5} strokeLinecap="round" strokeLinejoin="round" />
        <Path d="M0 0V-4.4M0 0L3.4 1.8" fill="none" stroke="#45494D" strokeWidth={1} strokeLinecap="round" strokeLinejoin="round" />
        <Circle cx={0} cy={0} r={0.9} fill="#1E2021" />
      </G>
      <Path d="M92 96C88 84.8 77.9 79 66 80C55 81 50.8 90.1 46 100C40.9 110.6 39.6 118.4 42 130C45.3 146.1 47.2 157.8 60 168C72.5 177.9 100 176 100 176C100 176 102.5 125.6 92 96ZM190 110C196.4 97.2 207.7 92.5 222 92C233.2 91.6 240 98.5 246 108C252.3 118 253.6 126.4 251 138C247.8 152.2 244.8 163.2 232 170C214 179.6 180 176 180 176C180 176 178.4 133.3 190 110Z" fill={color1} fillRule="evenodd" />
      <G transform="translate(58 3) scale(0.7)">
        <G transform="translate(120 230)">
          <Path d="M-17.6 -142.1C-74 -136.7 -84.8 -115.3 -50 -78" fill="none" stroke="#D3C5A6" strokeWidth={12} strokeLinecap="round" strokeLinejoin="round" />
          <G transform="translate(-50 -78) rotate(67.75)">
            <Circle cx={0} cy={0} r={8.6} fill="#D3C5A6" />
          </G>
          <Path d="M16.3 -144.3C58.7 -120.7 82.6 -133.2 88 -182" fill="none" stroke="#D3C5A6" strokeWidth={12} strokeLinecap="round" strokeLinejoin="round" />
          <G transform="translate(88 -182) rotate(-68)">
            <Circle cx={2} cy={0} r={8.6} fill="#D3C5A6" />
            <Path d="M4 -5L15 -9" fill="none" stroke="#D3C5A6" strokeWidth={6.4} strokeLinecap="round" strokeLinejoin="round" />
            <Path d="M6 0L18 0" fill="none" stroke="#D3C5A6" strokeWidth={6.4} strokeLinecap="round" strokeLinejoin="round" />
            <Path d="M4 5L15 9" fill="none" stroke="#D3C5A6" strokeWidth={6.4} strokeLinecap="round" strokeLinejoin="round" />
            <Path d="M0 0L3 -13" fill="none" stroke="#D3C5A6" strokeWidth={6.4} strokeLinecap="round" strokeLinejoin="round" />
          </G>
          <G transform="translate(-0.22 -164.47) rotate(0.98)">
            <Path d="M0 4C0 4 0 -4.7 2.6 -9.3C5.5 -14.4 9.7 -15.2 13.6 -19.7C16.8 -23.4 20 -25.3 20.6 -30.2C20.8 -32.5 15 -32.5 15 -32.5C15 -32.5 22.2 -37.1 24.6 -41.8C26.5 -45.4 24.7 -48.1 25.1 -52.2C25.6 -56.3 31.3 -62.6 27.1 -62.6C20 -62.6 17.7 -56.7 12.1 -52.2C7.1 -48.1 3.9 -45.8 0 -40.6C-3.8 -35.5 -6.8 -32.4 -7.5 -26.1C-8.1 -20.2 -4.5 -17.3 -3.1 -11.6C-1.6 -5.6 0 4 0 4Z" fill="#319CD9" />
            <Path d="M0 4C0 4 0 -4.7 2.6 -9.3C5.5 -14.4 9.7 -15.2 13.6 -19.7C16.8 -23.4 20 -25.3 20.6 -30.2C20.8 -32.5 15 -32.5 15 -32.5C15 -32.5 22.2 -37.1 24.6 -41.8C26.5 -45.4 24.7 -48.1 25.1 -52.2C25.6 -56.3 30.5 -65 27.1 -62.6C19.4 -57.3 17.4 -51.5 12.6 -43.5C8.2 -36.1 5.8 -31.6 3.6 -23.2C0.8 -12.9 0 4 0 4Z" fill="#237CAE" />
            <Path d="M0 6C0 3.7 -0.2 2.3 0 0C0.8 -7.9 0.7 -12.6 2.7 -20.3C5 -28.5 7.3 -32.9 11 -40.6C13 -44.9 14.9 -47 17.4 -51" fill="none" stroke="#FFFCF0" strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" />
          </G>
          <Path d="M-9.7 -32.5C-12.5 -23.6 -13.9 -14.8 -14 -6" fill="none" stroke="#D3C5A6" strokeWidth={12} strokeLinecap="round" strokeLinejoin="round" />
          <G transform="translate(-14 -6)">
            <Path d="M7 6C8 -6 -2 -8 -9 -5C-17 -2 -19 6 -16 6Z" fill="#D3C5A6" />
          </G>
          <Path d="M10.3 -31.5C12.9 -23 14.1 -14.5 14 -6" fill="none" stroke="#D3C5A6" strokeWidth={12} strokeLinecap="round" strokeLinejoin="round" />
          <G transform="translate(14 -6)">
            <Path d="M-7 6C-8 -6 2 -8 9 -5C17 -2 19 6 16 6Z" fill="#D3C5A6" />
          </G>
          <Lit d="M-2.5 -168.3C6.8 -169.1 12.4 -171.7 21.4 -169.4C24.8 -168.6 25.1 -161.4 25.1 -161.4C25.1 -161.4 18.2 -158.5 16.6 -154.6C14.5 -149.4 13.3 -144.7 16.6 -140.2C22.3 -132.2 30.8 -133.1 37.3 -125.8C46.9 -115.1 55 -109 57.3 -94.9C59.6 -80.7 54.6 -72 48.2 -59.1C41.9 -46.4 34.9 -41.3 25.3 -30.8C22.6 -27.9 17 -25.1 17 -25.1C17 -25.1 6.6 -25.6 0 -26C-6.6 -26.3 -17 -26.9 -17 -26.9C-17 -26.9 -22.2 -30.2 -24.7 -33.1C-33.5 -43.5 -39.7 -48.7 -45.8 -60.9C-51.6 -72.6 -56.7 -80.2 -54.7 -93.2C-52.7 -106.5 -45.2 -112.1 -36.6 -122.5C-30.4 -129.9 -22.3 -129.8 -17.4 -138.2C-14.6 -142.8 -16.5 -147.3 -19.3 -151.9C-21.4 -155.5 -28.7 -157.1 -28.7 -157.1C-28.7 -157.1 -29.4 -164 -26.4 -165.2C-17.8 -168.9 -11.9 -167.5 -2.5 -168.3Z" tone="#FFFDF6" shade="#D3C5A6" x={-11} y={-4.95}>
            <Path d="M8.8 -172.3h0.1M11 -169h0.1M3.1 -156.8h0.1M1.1 -154h0.1M2 -151.8h0.1M2 -144.5h0.1M4.5 -144.1h0.1M6 -141.8h0.1M23.1 -131.9h0.1M24.1 -128.5h0.1M26.7 -126.6h0.1M37.2 -115.2h0.1M37.9 -113.2h0.1M40.7 -109.6h0.1M42.1 -107.5h0.1M42.2 -105.6h0.1M43.3 -103.6h0.1M44.3 -100.3h0.1M43.8 -98.9h0.1M44.3 -96.6h0.1M44.2 -94.4h0.1M43.6 -87.9h0.1M43.3 -84.6h0.1M43.4 -82.5h0.1M42.8 -81h0.1M41.2 -79.1h0.1M39.9 -77h0.1M39.8 -73.4h0.1M38.7 -70.7h0.1M36.7 -68.6h0.1M36 -65.7h0.1M34.6 -65.1h0.1M32.4 -59.8h0.1M30.6 -59.3h0.1M30.2 -56.7h0.1M28.2 -54.7h0.1M27.6 -52.1h0.1M25.3 -50.6h0.1M24.1 -48.3h0.1M22.4 -47.6h0.1M20.8 -45.9h0.1M18.6 -44.4h0.1M16.6 -42.7h0.1M14.9 -39.9h0.1M13.7 -36.9h0.1M13.1 -37.7h0.1M10.1 -36.2h0.1M7.7 -34.3h0.1M6.1 -31.3h0.1M5.5 -33.2h0.1M3.7 -31.8h0.1M1.1 -33.3h0.1M-10.8 -34.1h0.1M-14.1 -33.9h0.1M-17.4 -33.7h0.1M-20.8 -33h0.1M-29.7 -151.8h0.1M-31 -154.4h0.1M-32 -155.6h0.1" stroke="#D3C5A6" strokeWidth={1.86} strokeLinecap="round" />
            <Path d="M6.2 -169h0.1M7 -169.7h0.1M9 -167h0.1M-2.1 -155.6h0.1M-1.5 -146.7h0.1M-0.7 -142.7h0.1M21.3 -129.7h0.1M26.7 -123.2h0.1M34 -113.8h0.1M41.5 -100.3h0.1M40.2 -99.6h0.1M41.1 -94.8h0.1M41 -92.6h0.1M39.4 -83.6h0.1M40.1 -80.8h0.1M38.3 -79h0.1M34.6 -70h0.1M29.6 -62.6h0.1M28.5 -60.5h0.1M27.4 -58.3h0.1M25.5 -57h0.1M24.1 -54.5h0.1M23.1 -52.3h0.1M18.7 -47.4h0.1M11.1 -39.7h0.1M6.1 -36.3h0.1M3.9 -36.6h0.1M1.3 -35.1h0.1M-5.3 -35.8h0.1M-8.7 -36h0.1M-10.7 -36.1h0.1M-17.3 -35.8h0.1M-20.7 -36.6h0.1M-27.4 -35.6h0.1M-34.3 -152.9h0.1" stroke="#D3C5A6" strokeWidth={1.44} strokeLinecap="round" />
            <Path d="M-3.4 -159.3h0.1M-5.3 -156h0.1M-2.8 -141.8h0.1M27.8 -117.4h0.1M33.6 -111.2h0.1M37.8 -101.5h0.1M37.9 -99h0.1M37.6 -94.3h0.1M36.8 -86.5h0.1M36.6 -85.5h0.1M34.8 -78.8h0.1M32.6 -74.5h0.1M31 -68.9h0.1M29.2 -68.1h0.1M27.2 -63.8h0.1M24.7 -60.8h0.1M20.2 -56h0.1M16.2 -49.7h0.1M9.1 -42.4h0.1M1.4 -37.7h0.1M-1.7 -39.2h0.1M-20.5 -39.5h0.1M-27.3 -39.7h0.1M-35.9 -151.3h0.1" stroke="#D3C5A6" strokeWidth={1.08} strokeLinecap="round" />
            <Path d="M-60.8 -143.2L-20.7 -142.9L19.2 -145.5L59 -151.2L59.4 -143.8L19.7 -138.3L-20.3 -136L-60.4 -136.6Z" fill="#21324C" />
            <Path d="M-22.9 -28.2L-36.5 -37.6M-13.7 -27.7L-21.6 -38.9M-4.5 -27.2L-6.8 -40.3M4.7 -26.8L8 -39.7M13.8 -26.3L22.7 -37.1M23 -25.8L37.4 -34.4" fill="none" stroke="#21324C" strokeWidth={5} strokeLinecap="round" strokeLinejoin="round" />
            <G transform="translate(-35.08 -108.96) rotate(-1.76)">
              <Path d="M-3 10C-3 0 2 -6 8 -10" fill="none" stroke="#FFFFFF" strokeWidth={6} strokeLinecap="round" strokeLinejoin="round" />
            </G>
            <G transform="translate(34.6 -119.41) rotate(-2.21)">
              <Path d="M-12 -8L-4 -2L-8 5L2 10L0 17" fill="none" stroke="#FDB022" strokeWidth={2.6} strokeLinecap="round" strokeLinejoin="round" />
            </G>
          </Lit>
          <G transform="translate(-2.21 -164.31) rotate(-4.79)">
            <Ellipse cx={0} cy={0} rx={20} ry={4} fill="#21324C" />
          </G>
          <G transform="translate(1.3 -92.02) rotate(-0.75)">
            <G transform="translate(-22 0)">
              <Defs>
                <ClipPath id={`${id}k`}>
                  <Ellipse cx={0} cy={0} rx={13.4} ry={15} />
                </ClipPath>
              </Defs>
              <Path d="M16 4C16 4 11.1 -15.6 1 -17.8C-8.7 -19.9 -20.5 -4 -20.5 -4C-20.5 -4 -11.9 14.6 -1 17C7.2 18.8 16 4 16 4Z" fill="#21324C" />
              <Ellipse cx={0} cy={0} rx={13.4} ry={15} fill="#FFFCF0" />
              <G clipPath={`url(#${id}k)`}>
                <Circle cx={1.5} cy={0} r={8.4} fill="#21324C" />
                <Circle cx={-1.5} cy={-3.4} r={2.6} fill="#FFFCF0" />
              </G>
            </G>
            <G transform="translate(22 0)">
              <Defs>
                <ClipPath id={`${id}l`}>
                  <Ellipse cx={0} cy={0} rx={13.4} ry={15} />
                </ClipPath>
              </Defs>
              <Path d="M-16 4C-16 4 -11.1 -15.6 -1 -17.8C8.7 -19.9 20.5 -4 20.5 -4C20.5 -4 11.9 14.6 1 17C-7.1 18.8 -16 4 -16 4Z" fill="#21324C" />
              <Ellipse cx={0} cy={0} rx={13.4} ry={15} fill="#FFFCF0" />
              <G clipPath={`url(#${id}l)`}>
                <Circle cx={-1.5} cy={0} r={8.4} fill="#21324C" />
                <Circle cx={-4.5} cy={-3.4} r={2.6} fill="#FFFCF0" />
              </G>
            </G>
            <Path d="M-13 20H15C15 32 8 37 1 37C-6 37 -13 32 -13 20Z" fill="#21324C" />
            <Path d="M-5 33C-2 29 6 29 8 32C6 36 -1 37 -5 33Z" fill="#F26855" />
          </G>
        </G>
      </G>
      <Path d="M30 138C30 138 41.4 122.8 52 122C65.3 121 70.7 134 84 134C97.3 134 102.7 122.4 116 122C129.8 121.6 136.2 132.4 150 132C164.1 131.6 169.9 120 184 120C197.3 120 202.7 131.6 216 132C227.6 132.4 232.6 120.2 244 122C255 123.8 266 140 266 140C266 140 263.7 169.1 250 176C234.5 183.8 223.2 168.1 206 170C187.1 172.1 179 185.2 160 186C140 186.8 130 174.8 110 174C91.8 173.2 82.2 183.5 64 182C52.5 181 45 177.1 38 168C30.6 158.4 30 138 30 138Z" fill={color2} fillRule="evenodd" />
      <Rect x={88.5} y={135.5} width={59} height={59} rx={29.5} fill="#E7E4DF" fillOpacity={0.9} />
      <G transform="translate(118 165)">
        <Path d="M-15 -20H-10V18L-15 23Z" fill="#E0A878" />
        <Path d="M-10 -20H-5V13L-10 18Z" fill="#C98A58" />
        <Path d="M-5 -20H0V13L-5 8Z" fill="#A96A3C" />
        <Path d="M0 -20H5V18L0 13Z" fill="#8A4F2A" />
        <G transform="translate(8 4)">
          <Defs>
            <LinearGradient id={`${id}m`} x1={0} y1={0} x2={0} y2={1}>
              <Stop offset={0} stopColor="#FFE34C" />
              <Stop offset={1} stopColor="#F5A623" />
            </LinearGradient>
          </Defs>
          <Path d="M-1.5 -13.2C-0.7 -14.7 0.7 -14.7 1.5 -13.2L4.3 -7.9C4.6 -7.2 5.5 -6.6 6.2 -6.5L12.1 -5.5C13.8 -5.2 14.2 -3.9 13 -2.6L8.8 1.7C8.3 2.2 8 3.1 8.1 3.8L9 9.8C9.2 11.5 8.1 12.3 6.5 11.5L1.2 8.9C0.5 8.6 -0.5 8.6 -1.1 8.9L-6.5 11.5C-8.1 12.3 -9.2 11.5 -8.9 9.8L-8.1 3.8C-8 3.1 -8.3 2.2 -8.8 1.7L-13 -2.6C-14.2 -3.9 -13.8 -5.2 -12.1 -5.5L-6.1 -6.5C-5.5 -6.6 -4.6 -7.2 -4.3 -7.9Z" fill={`url(#${id}m)`} />
        </G>
      </G>
      <Rect x={35} y={128} width={44} height={44} rx={22} fill="#E7E4DF" fillOpacity={0.9} />
      <G transform="translate(57 150)">
        <G transform="translate(-2 1)">
          <Path d="M0 -14V14M-4 -11L0 -7L4 -11M-4 11L0 7L4 11" fill="none" stroke="#4FB8C4" strokeWidth={2.6} strokeLinecap="round" strokeLinejoin="round" />
        </G>
        <G transform="translate(-2 1) rotate(60)">
          <Path d="M0 -14V14M-4 -11L0 -7L4 -11M-4 11L0 7L4 11" fill="none" stroke="#4FB8C4" strokeWidth={2.6} strokeLinecap="round" strokeLinejoin="round" />
        </G>
        <G transform="translate(-2 1) rotate(120)">
          <Path d="M0 -14V14M-4 -11L0 -7L4 -11M-4 11L0 7L4 11" fill="none" stroke="#4FB8C4" strokeWidth={2.6} strokeLinecap="round" strokeLinejoin="round" />
        </G>
        <Defs>
          <LinearGradient id={`${id}n`} x1={0} y1={0} x2={0} y2={1}>
            <Stop offset={0} stopColor="#1F8A99" />
            <Stop offset={1} stopColor="#0E5C6B" />
          </LinearGradient>
        </Defs>
        <Path d="M0 -9C0 -9 4.6 -4.6 6 -1C7.1 1.9 7.6 4.3 6 7C4.4 9.7 2.1 11 -1 11C-4.5 11 -7.1 9.9 -9 7C-10.5 4.7 -9.2 2.5 -8 0C-7.1 -1.7 -5.3 -1.5 -4 -3C-2.1 -5.1 0 -9 0 -9Z" fill={`url(#${id}n)`} />
        <Defs>
          <LinearGradient id={`${id}o`} x1={0} y1={0} x2={0} y2={1}>
            <Stop offset={0} stopColor="#8FDCE4" />
            <Stop offset={1} stopColor="#4FB8C4" />
          </LinearGradient>
        </Defs>
        <Path d="M-1 0C-1 0 3 2.5 3 5C3 7.2 1.2 9 -1 9C-3.2 9 -5 7.2 -5 5C-5 2.5 -1 0 -1 0Z" fill={`url(#${id}o)`} />
        <Path d="M12 -15V-7M8 -11H16" fill="none" stroke="#F5B53D" strokeWidth={3} strokeLinecap="round" strokeLinejoin="round" />
      </G>
      <Rect x={157} y={143} width={50} height={50} rx={25} fill="#E7E4DF" fillOpacity={0.9} />
      <G transform="translate(182 168)">
        <Defs>
          <LinearGradient id={`${id}p`} x1={0} y1={0} x2={0} y2={1}>
            <Stop offset={0} stopColor="#C3CDD8" />
            <Stop offset={1} stopColor="#93A3B5" />
          </LinearGradient>
        </Defs>
        <Path d="M-12 -15H12A5 5 0 0 1 17 -10V6A5 5 0 0 1 12 11H0L-8 18V11H-12A5 5 0 0 1 -17 6V-10A5 5 0 0 1 -12 -15Z" fill={`url(#${id}p)`} />
        <Circle cx={-4.4} cy={4} r={3.8} fill={color2} />
        <Path d="M-2.6 -10H0.4V4H-2.6Z" fill={color2} />
        <Defs>
          <LinearGradient id={`${id}q`} x1={0} y1={0} x2={0} y2={1}>
            <Stop offset={0} stopColor="#319CD9" />
            <Stop offset={1} stopColor="#1B6188" />
          </LinearGradient>
        </Defs>
        <Path d="M0.4 -10C4 -9.4 7.6 -7.4 7 -1.6C5 -4.6 3 -5 0.4 -5Z" fill={`url(#${id}q)`} />
      </G>
      <Rect x={217} y={130} width={40} height={40} rx={20} fill="#E7E4DF" fillOpacity={0.9} />
      <G transform="translate(237 150)">
        <Path d="M-13 -6C-13 -7.6 -11.6 -9 -10 -9L-7 -9C-5.3 -9 -4 -7.6 -4 -6L-4 8C-4 9.7 -5.3 11 -7 11L-10 11C-11.6 11 -13 9.7 -13 8Z" fill="#AEA48A" />
        <Path d="M-9 -9C-9 -10.6 -7.6 -12 -6 -12L2 -12C3.7 -12 5 -10.6 5 -9L5 7C5 8.7 3.7 10 2 10L-6 10C-7.6 10 -9 8.7 -9 7Z" fill="#C7C0AF" />
        <Rect x={-6} y={-8} width={8} height={2.4} rx={1.2} fill="#999280" />
        <Rect x={-6} y={-4} width={6} height={2.4} rx={1.2} fill="#999280" />
        <Defs>
          <LinearGradient id={`${id}r`} x1={0} y1={0} x2={0} y2={1}>
            <Stop offset={0} stopColor="#FFE07A" />
            <Stop offset={1} stopColor="#EBAB23" />
          </LinearGradient>
        </Defs>
        <Path d="M4 -9A6.4 6.4 0 1 1 4 3.8A6.4 6.4 0 1 1 4 -9ZM4 -5A2.4 2.4 0 1 0 4 -0.2A2.4 2.4 0 1 0 4 -5Z" fill={`url(#${id}r)`} />
        <Defs>
          <LinearGradient id={`${id}s`} x1={0} y1={0} x2={0} y2={1}>
            <Stop offset={0} stopColor="#F7C64A" />
            <Stop offset={1} stopColor="#D9951A" />
          </LinearGradient>
        </Defs>
        <Path d="M2.4 3.4H5.8V15H2.4ZM5.8 9H9.2V11.6H5.8ZM5.8 12.8H8V15H5.8Z" fill={`url(#${id}s)`} />
      </G>
    </>
  ),
);
