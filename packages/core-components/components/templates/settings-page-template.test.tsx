import { fireEvent, render, screen } from '@testing-library/react';

import { CoreContext } from '../../provider/core-context';
import { SettingsPageTemplate } from './settings-page-template';

const links = {
  termsOfService: 'https://corvane.example/terms',
  faq: 'https://corvane.example/faq',
  contactEmail: 'help@corvane.example',
};
const context = { config: { settings: { appName: 'Salt & Sand', links } } };
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

test('rows without a handler open what the configuration names, and those without either are left out', () => {
  const opened = jest.spyOn(window, 'open').mockReturnValue(null);
  const onFaqPress = jest.fn();
  render(
    <CoreContext value={context}>
      <SettingsPageTemplate supportSection={{}} legalSection={{ onFaqPress }} />
    </CoreContext>,
  );
  for (const name of ['Contact Us', 'Terms of Service', 'FAQ']) press(name);

  expect(opened.mock.calls.map(([address]) => address)).toEqual([
    'mailto:help@corvane.example?subject=Salt%20%26%20Sand%20Feedback',
    links.termsOfService,
  ]);
  expect(onFaqPress).toHaveBeenCalledTimes(1);
  expect(screen.getAllByRole('button')).toHaveLength(4); // and the close button
});

test('a confirmed deletion runs once, however often the button is pressed while it fades out', () => {
  const onDeleteAccountPress = jest.fn();
  render(<SettingsPageTemplate accountSection={{ onLogoutPress() {}, onDeleteAccountPress }} />);
  press('Delete Account');
  expect(onDeleteAccountPress).not.toHaveBeenCalled();
  const confirm = screen.getAllByRole('button', { name: 'Delete Account' })[1];
  fireEvent.click(confirm);
  fireEvent.click(confirm);
  expect(onDeleteAccountPress).toHaveBeenCalledTimes(1);
});
