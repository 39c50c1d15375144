// Writes the app's drawings and the list of their names: node studio/art/export.mjs
import { mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { format, resolveConfig } from 'prettier';
import { catalogue } from './catalogue/index.js';
import { toComponent } from './component.js';
import { anyRamp, crown, quiz, tower, video } from './nodes.js';

const artwork = new URL('../../src/artwork/', import.meta.url);
const drawings = new URL('drawings/', artwork);
// What the design system shows itself lies there, formatted like its other code.
const shared = new URL('../../packages/core-components/pictures/drawings/', import.meta.url);
const SHARED = new Set(['FlameLogoSvg', ...['Corvane', 'Brenvik', 'Sarnoth', 'Velquar', 'Orvellin'].map((app) => `${app}LogoSvg`),
  'CrvTrustedBy3MSvg', 'CrvBestHistoryLearningSvg', 'SrBestCognitiveRatingSvg', 'SrBestDailyLearningSvg', 'BvBestCareerSvg', 'BvEssentialEducationSvg']);
const MARK = '// Drawn by studio/art: change it there and export it again.\n';

const write = (file, text) => {
  let old;
  try { old = readFileSync(file, 'utf8'); } catch {}
  if (old !== text) writeFileSync(file, text);
};
const kebab = (name) => name.replace(/([a-z0-9])([A-Z])/g, '$1-$2').replace(/([A-Z])([A-Z][a-z])/g, '$1-$2').toLowerCase();

const fresh = new Set();
const lines = [];
for (const [folder, entries] of Object.entries(catalogue)) {
  mkdirSync(new URL(`${folder}/`, drawings), { recursive: true });
  // A name that stands for another name's drawing is listed in that drawing's module.
  const aliases = (name) => Object.keys(entries).filter((other) => entries[other] === name).map((other) => `\nexport const ${other} = ${name};\n`).join('');
  for (const [name, entry] of Object.entries(entries)) {
    if (typeof entry === 'string') continue;
    const path = `${folder}/${kebab(name)}.tsx`;
    const text = MARK + toComponent(name, entry) + aliases(name);
    if (SHARED.has(name)) {
      const file = new URL(path, shared);
      write(file, await format(text, { ...(await resolveConfig(file)), parser: 'typescript' }));
      lines.push(`export { ${name} } from '@corvane/core-components/pictures/drawings/${path.slice(0, -4)}';`);
      continue;
    }
    fresh.add(path);
    write(new URL(path, drawings), text);
  }
}

// Nodes of a path take their colours from the app's tables, so they lie above the plain drawings.
const nodeIcons = new URL('../../src/ui/paths/icons/', import.meta.url);
mkdirSync(nodeIcons, { recursive: true });
for (const [name, draw] of Object.entries({ TowerIcon: tower, QuizIcon: quiz, CrownIcon: crown, VideoIcon: video }))
  for (const [ending, isCompleted] of [['Svg', false], ['CompletedSvg', true]])
    write(new URL(`${kebab(name + ending)}.tsx`, nodeIcons), MARK + toComponent(name + ending, draw(anyRamp, isCompleted)));

// Drawings written by hand stand beside the exported ones and are listed with them.
for (const path of readdirSync(drawings, { recursive: true }).filter((file) => file.endsWith('.tsx') && !file.endsWith('.test.tsx')).sort()) {
  const text = readFileSync(new URL(path, drawings), 'utf8');
  if (text.startsWith(MARK) && !fresh.has(path)) { rmSync(new URL(path, drawings)); continue; }
  for (const [, name] of text.matchAll(/^export const (\w+)/gm)) lines.push(`export { ${name} } from './drawings/${path.slice(0, -4)}';`);
}
write(new URL('drawings.ts', artwork), `${lines.join('\n')}\n`);
