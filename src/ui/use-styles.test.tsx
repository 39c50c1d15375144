import { act, render, screen } from '@testing-library/react';
import { StyleSheet, View } from 'react-native';

import { SCREEN_DIMENSIONS_CONTROLLER } from '@/foundation/constants';
import { VIEW_OBJECT_CONTROLLER } from '@/foundation/storage/view-object';
import { commonColor, type ColorScheme } from '@/theme/common-color';

import { useStyles } from './use-styles';

const createSheet = (colorScheme: ColorScheme) =>
  StyleSheet.create({ box: { backgroundColor: commonColor[colorScheme].surfaces.background } });
const createTallSheet = () => (height: number) => StyleSheet.create({ box: { minHeight: height / 2 } });

function Box({ id, colorScheme }: { id: string; colorScheme?: ColorScheme }) {
  return <View testID={id} style={useStyles(createSheet, colorScheme).styles.box} />;
}
const TallBox = () => <View testID="tall" style={useStyles(createTallSheet).styles.box} />;

const styleOf = (id: string) => getComputedStyle(screen.getByTestId(id));
const setScheme = (colorScheme: ColorScheme) =>
  act(() => void VIEW_OBJECT_CONTROLLER.changeObject((view) => ({ ...view, colorScheme })));

test('a change of scheme recolours what is mounted, but for a piece with a scheme of its own', () => {
  setScheme('light');
  render(
    <>
      <Box id="screen" />
      <Box id="always-dark" colorScheme="dark" />
    </>,
  );
  expect(styleOf('screen').backgroundColor).toBe('rgb(246, 237, 223)');

  setScheme('dark-oled');
  expect(styleOf('screen').backgroundColor).toBe('rgb(0, 0, 0)');
  expect(styleOf('always-dark').backgroundColor).toBe('rgb(45, 53, 62)');
});

test('a sheet that depends on the screen height follows it', () => {
  render(<TallBox />);
  act(() => SCREEN_DIMENSIONS_CONTROLLER.change({ height: 600 }));
  expect(styleOf('tall').minHeight).toBe('300px');
});
