import { act, render, screen } from '@testing-library/react';
import { Animated } from 'react-native';

import { usePathHeaderAnimation } from './use-path-header-animation';

test('a header comes down and appears with the first hundred points', () => {
  const scrollY = new Animated.Value(0);
  function Header() {
    const { animatedHeaderStyle, animatedBorderStyle } = usePathHeaderAnimation({ scrollY });
    return (
      <Animated.View testID="header" style={animatedHeaderStyle}>
        <Animated.View testID="border" style={animatedBorderStyle} />
      </Animated.View>
    );
  }
  render(<Header />);
  const { style: header } = screen.getByTestId('header');
  const { style: border } = screen.getByTestId('border');
  for (const [y, opacity, transform] of [
    [-30, '0', 'translateY(-50px)'],
    [50, '0.5', 'translateY(-25px)'],
    [400, '1', 'translateY(0px)'],
  ] as const) {
    act(() => scrollY.setValue(y));
    expect([header.opacity, header.transform, border.opacity]).toEqual([opacity, transform, opacity]);
  }
});
