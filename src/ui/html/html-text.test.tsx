import { render, screen } from '@testing-library/react';

import { HtmlText } from './html-text';

test('only addresses of the web become links', () => {
  const links = ['https://a.example/map', 'javascript:alert(1)', 'tel:112', '/settings'];
  render(<HtmlText htmlString={links.map((link) => `<a href="${link}">${link}</a>`).join(' ')} />);
  expect(screen.getAllByRole('link').map((link) => link.getAttribute('href'))).toEqual([links[0]]);
  expect(screen.queryByText(links[1])).not.toBeNull();
});
