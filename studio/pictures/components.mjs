// Drawings that the app keeps as components written by hand, as SVG text.
import { createRequire } from 'node:module';
import { fileURLToPath } from 'node:url';
import { build } from 'esbuild';

const root = fileURLToPath(new URL('../../', import.meta.url));
const { createElement } = createRequire(`${root}package.json`)('react');
const { renderToStaticMarkup } = createRequire(`${root}package.json`)('react-dom/server');

/** What the components import, made for plain SVG. */
const standIns = {
  'react-native-svg': ['Circle', 'ClipPath', 'Defs', 'Ellipse', 'G', 'LinearGradient', 'Path', 'RadialGradient', 'Rect', 'Stop'].map((tag) => `export const ${tag} = '${tag[0].toLowerCase()}${tag.slice(1)}';`).join(''),
  '../../create-drawing': 'export const createDrawing = (name, props, draw) => ({ props, picture: draw({}, name) });',
};
const plugin = {
  name: 'plain-svg',
  setup({ onResolve, onLoad }) {
    onResolve({ filter: /^(react-native-svg|\.\.\/\.\.\/create-drawing)$/ }, ({ path }) => ({ path, namespace: 'plain-svg' }));
    onLoad({ filter: /./, namespace: 'plain-svg' }, ({ path }) => ({ contents: standIns[path] }));
  },
};

/** Every drawing of a file in src/artwork/drawings, by its name. */
export async function components(file) {
  const { outputFiles: [{ text }] } = await build({ entryPoints: [`${root}src/artwork/drawings/${file}`], bundle: true, write: false, format: 'cjs', platform: 'node', jsx: 'transform', jsxFactory: 'createElement', plugins: [plugin], logLevel: 'error', tsconfigRaw: {} });
  const module = { exports: {} };
  new Function('module', 'createElement', text)(module, createElement);
  return Object.fromEntries(Object.entries(module.exports).map(([name, { props, picture }]) => [name, renderToStaticMarkup(createElement('svg', { xmlns: 'http://www.w3.org/2000/svg', fill: 'none', ...props }, picture))]));
}
