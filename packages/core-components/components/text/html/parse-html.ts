import { decodeHTMLStrict } from 'entities';

export type HtmlNode = string | HtmlElement;

export type HtmlElement = { tag: string; attributes: Record<string, string>; children: HtmlNode[] };

// No part looks further than the next tag, so that a text full of unfinished ones is read as quickly as any other.
const TOKENS = /<!--[\s\S]*?(?:-->|$)|<(\/?)([a-z][a-z\d]*)(?![a-z\d])((?:"[^"]*"|'[^']*'|[^'"<>])*)>|[^<]+|</gi;
const ATTRIBUTES = /\b([a-z][\w-]*)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>]+))/gi;
const VOID_TAGS = ['br', 'hr', 'img', 'input', 'meta', 'link'];
const CONTAINER_TAGS = ['', 'ol', 'ul', 'div', 'blockquote'];
/** What is nested deeper stands beside it: whoever walks the tree does so by recursion. */
const DEEPEST = 50;
const UNSHOWN_TAGS = ['script', 'style', 'head', 'title', 'template'];

/** Reads the short texts of the content. Whatever is no tag is text, and a tag that is left open ends with its parent. */
export function parseHtml(html: string): HtmlNode[] {
  const root: HtmlElement = { tag: '', attributes: {}, children: [] };
  const open = [root];
  const getParent = () => open[open.length - 1];
  for (const [token, slash, name, attributes = ''] of html.matchAll(TOKENS)) {
    const tag = name?.toLowerCase();
    if (token.startsWith('<!--')) continue;
    if (!tag) {
      getParent().children.push(decodeHTMLStrict(token));
    } else if (slash) {
      const start = open.findLastIndex((element) => element.tag === tag);
      if (start > 0) open.length = start;
    } else {
      endSibling(open, tag);
      const element: HtmlElement = { tag, attributes: readAttributes(attributes), children: [] };
      if (!UNSHOWN_TAGS.includes(tag)) getParent().children.push(element);
      if (!VOID_TAGS.includes(tag) && !attributes.endsWith('/') && open.length < DEEPEST) open.push(element);
    }
  }
  return root.children;
}

/** A new item or paragraph ends the one before it, whose end tag may be missing. */
function endSibling(open: HtmlElement[], tag: string) {
  if (tag !== 'li' && tag !== 'p') return;
  const sibling = open.findLastIndex((element) => element.tag === tag);
  const container = open.findLastIndex((element) => CONTAINER_TAGS.includes(element.tag));
  if (sibling > container) open.length = sibling;
}

const readAttributes = (text: string) =>
  Object.fromEntries(
    Array.from(text.matchAll(ATTRIBUTES), ([, name, double, single, bare]) => [
      name.toLowerCase(),
      decodeHTMLStrict(double ?? single ?? bare),
    ]),
  );
