import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Appearance } from 'react-native';

import { EMPTY_VIEW_OBJECT, VIEW_OBJECT_CONTROLLER } from '@/foundation/storage/view-object';

import { PreferencesPage } from './preferences-page';

jest.mock('@/ui/use-close-page', () => ({ useClosePage: () => ({}) }));

test('the system’s dark scheme is the very dark one where that is wanted, until a scheme is chosen', async () => {
  jest.spyOn(Appearance, 'getColorScheme').mockReturnValue('dark');
  VIEW_OBJECT_CONTROLLER.changeObject({
    ...EMPTY_VIEW_OBJECT,
    colorScheme: 'light',
    isSystemColorActivated: false,
  });
  const expectScheme = (colorScheme: string, isSystemColorActivated: boolean) =>
    waitFor(() => expect(VIEW_OBJECT_CONTROLLER.getObject()).toMatchObject({ colorScheme, isSystemColorActivated }));
  const choose = (name: string) => fireEvent.click(screen.getByRole('radio', { name }));
  const toggleOLED = () => fireEvent.click(screen.getByRole('switch', { name: 'Dark OLED Theme' }));
  render(<PreferencesPage />);

  toggleOLED();
  await expectScheme('light', false);
  choose('System');
  await expectScheme('dark-oled', true);
  toggleOLED();
  await expectScheme('dark', true);
  choose('Light');
  await expectScheme('light', false);
});
