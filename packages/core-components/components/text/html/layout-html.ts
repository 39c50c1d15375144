import { type HtmlElement, type HtmlNode, parseHtml } from './parse-html';

/** A stretch of text with the inline tags around it, outermost first. */
export type TextRun = { text: string; tags: string[]; href?: string };

export type HtmlBlock = { runs: TextRun[] } | { tag: string; marker?: string; blocks: HtmlBlock[] };

const BLOCK_TAGS = ['div', 'p', 'h1', 'h2', 'h3', 'h4', 'blockquote', 'ol', 'ul', 'li', 'body'];

/** Splits an HTML text into paragraphs and the boxes around them, with white space as a browser counts it. */
export const layoutHtml = (html: string) => layoutNodes(parseHtml(html));

function layoutNodes(nodes: HtmlNode[], listTag?: string): HtmlBlock[] {
  const blocks: HtmlBlock[] = [];
  let runs: TextRun[] = [];
  let itemNumber = 0;

  function endParagraph() {
    const tidy = tidyRuns(runs);
    if (tidy.length > 0) blocks.push({ runs: tidy });
    runs = [];
  }

  for (const node of nodes) {
    if (typeof node === 'string' || !holdsBlock(node)) {
      runs.push(...readRuns(node, { text: '', tags: [] }));
      continue;
    }
    endParagraph();
    const isItem = node.tag === 'li' && listTag !== undefined;
    const marker = isItem ? (listTag === 'ol' ? `${++itemNumber}.` : '•') : undefined;
    blocks.push({ tag: node.tag, marker, blocks: layoutNodes(node.children, node.tag) });
  }
  endParagraph();
  return blocks;
}

const holdsBlock = (node: HtmlNode): node is HtmlElement =>
  typeof node !== 'string' && (BLOCK_TAGS.includes(node.tag) || node.children.some(holdsBlock));

function readRuns(node: HtmlNode, around: TextRun): TextRun[] {
  if (typeof node === 'string') return [{ ...around, text: node.replace(/[ \t\r\n\f]+/g, ' ') }];
  if (node.tag === 'br') return [{ ...around, text: '\n' }];
  const inside = { ...around, tags: [...around.tags, node.tag], href: node.attributes.href ?? around.href };
  return node.children.flatMap((child) => readRuns(child, inside));
}

/** One space between words, even across tags, and none at the ends of a line. */
function tidyRuns(runs: TextRun[]) {
  const tidy: TextRun[] = [];
  for (const run of runs) {
    const last = tidy.at(-1);
    if (run.text === '\n' && last) last.text = last.text.trimEnd() || last.text;
    const text = !last || /[ \n]$/.test(last.text) ? run.text.replace(/^ /, '') : run.text;
    if (text) tidy.push({ ...run, text });
  }
  const last = tidy.at(-1);
  if (last) last.text = last.text.replace(/[ \n]$/, '');
  return tidy.filter(({ text }) => text);
}
