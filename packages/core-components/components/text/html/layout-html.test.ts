import { layoutHtml } from './layout-html';

const text = (value: string, ...tags: string[]) => ({ text: value, tags, href: undefined });

test.each([
  ['named characters', 'A caf&eacute; &amp; a &lt;b&gt;', [{ runs: [text('A café & a <b>')] }]],
  [
    'white space across tags and between blocks',
    '<p>\n  The <b> old </b> city\n</p>\n\n<p>fell.</p> ',
    [
      { tag: 'p', blocks: [{ runs: [text('The '), text('old ', 'b'), text('city')] }] },
      { tag: 'p', blocks: [{ runs: [text('fell.')] }] },
    ],
  ],
  [
    'lists',
    '<ol><li>one<li>two</ol>',
    [
      {
        tag: 'ol',
        blocks: [
          { tag: 'li', marker: '1.', blocks: [{ runs: [text('one')] }] },
          { tag: 'li', marker: '2.', blocks: [{ runs: [text('two')] }] },
        ],
      },
    ],
  ],
  [
    'links and line breaks',
    'See<br/><a href="https://a.example/?q=1&amp;r=2">the <i>map</i></a>',
    [
      {
        runs: [
          text('See'),
          text('\n'),
          { text: 'the ', tags: ['a'], href: 'https://a.example/?q=1&r=2' },
          { text: 'map', tags: ['a', 'i'], href: 'https://a.example/?q=1&r=2' },
        ],
      },
    ],
  ],
])('%s', (_, html, blocks) => {
  expect(layoutHtml(html)).toEqual(blocks);
});

test('what only looks like markup stays text, and a script is left out', () => {
  const [block] = layoutHtml('1 < 2 <script>alert(1)</script>&unknown; &#8364;</b>');
  expect('runs' in block && block.runs.map((run) => run.text).join('')).toBe('1 < 2 &unknown; €');
});
