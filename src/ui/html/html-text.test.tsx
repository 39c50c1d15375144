import { layoutHtml } from '@corvane/core-components/components/text/html/layout-html';
import { render, screen } from '@testing-library/react';

import { removeHtmlTags } from '@/foundation/texts/text-functions';

import { HtmlText } from './html-text';

test('only addresses of the web become links', () => {
  const links = ['https://a.example/map', 'javascript:alert(1)', 'tel:112', '/settings'];
  render(<HtmlText htmlString={links.map((link) => `<a href="${link}">${link}</a>`).join(' ')} />);
  expect(screen.getAllByRole('link').map((link) => link.getAttribute('href'))).toEqual([links[0]]);
  expect(screen.queryByText(links[1])).not.toBeNull();
});

test.each(['<b>', '<ul><li>', '<b ', "<a href='", '<!--'])('a text full of open "%s" holds nobody up', (tag) => {
  const html = `Rome ${tag.repeat(100_000)}`;
  const start = performance.now();
  expect(JSON.stringify(layoutHtml(html))).toContain('Rome');
  expect(removeHtmlTags(html)).toContain('Rome');
  expect(performance.now() - start).toBeLessThan(5000);
});
