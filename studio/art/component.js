// Prints a drawing as the source of an app component.
import { round } from './kit.js';

const PEN = { strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' }; // what createIcon() gives its root
const TAGS = ['Circle', 'ClipPath', 'Defs', 'Ellipse', 'G', 'LinearGradient', 'Mask', 'Path', 'RadialGradient', 'Rect', 'Stop'];

/**
 * Beside its picture a drawing may name: `size` (the size on screen, where it isn't the viewBox), `own` (props with their
 * defaults), `color` (an icon's own colour), `attributes` of its root, `heightFollowsWidth`, `viewBox: false`. One that
 * takes its colours from a ramp `c` is a path's node.
 */
export function toComponent(name, { width, height, kids, size = [width, height], own, color, heightFollowsWidth, viewBox, attributes: root = {} }) {
  const fine = Math.max(width, height) >= 100 ? 1 : 2;
  const ids = new Map();
  const used = new Set();
  const read = new Set();
  const idOf = (id) => { if (!ids.has(id)) ids.set(id, String.fromCharCode(97 + ids.size)); return ids.get(id); };

  const value = (key, v) => {
    if (typeof v === 'number') return `{${round(v)}}`;
    if (key === 'id') return `{\`\${id}${idOf(v)}\`}`;
    const link = /^url\(#(.+)\)$/.exec(v);
    if (link) return `{\`url(#\${id}${idOf(link[1])})\`}`;
    if (v[0] === '{') { for (const [word] of v.replace(/'[^']*'/g, '').matchAll(/[a-z]\w*/gi)) read.add(word); return v; }
    return `"${key === 'd' ? shorter(v, fine) : v}"`;
  };
  const attributes = (attrs) => Object.entries(attrs)
    .filter(([k, v]) => v !== undefined && v !== false && v !== null && !(color && (PEN[k] === v || (k === 'fill' && v === 'none'))))
    .map(([k, v]) => ` ${k}=${value(k, v)}`).join('');
  const print = ({ tag, attrs, kids: inner }, indent) => {
    if (tag === 'When') {
      read.add(attrs.prop);
      const branch = (list) => `(\n${wrapped(list, `${indent}  `)}${indent})`;
      if (!attrs.no.length) return `${indent}{${attrs.prop} && ${branch(attrs.yes)}}\n`;
      if (!attrs.yes.length) return `${indent}{!${attrs.prop} && ${branch(attrs.no)}}\n`;
      return `${indent}{${attrs.prop} ? ${branch(attrs.yes)} : ${branch(attrs.no)}}\n`;
    }
    if (tag === 'ClipPath' || tag.endsWith('Gradient') || tag === 'Mask') {
      used.add('Defs').add(tag);
      return `${indent}<Defs>\n${indent}  <${tag}${attributes(attrs)}>\n${inner.map((kid) => print(kid, `${indent}    `)).join('')}${indent}  </${tag}>\n${indent}</Defs>\n`;
    }
    if (tag === 'G' && !attributes(attrs)) return inner.map((kid) => print(kid, indent)).join('');
    used.add(tag);
    return `${indent}<${tag}${attributes(attrs)}${inner.length ? `>\n${inner.map((kid) => print(kid, `${indent}  `)).join('')}${indent}</${tag}>` : ' />'}\n`;
  };
  const wrapped = (list, indent) => {
    const plain = list.length === 1 && list[0].tag !== 'When' ? print(list[0], indent) : '';
    const single = plain && plain.split('\n').filter((row) => row.startsWith(`${indent}<`) && !row.startsWith(`${indent}</`)).length === 1;
    return single ? plain : `${indent}<>\n${list.map((kid) => print(kid, `${indent}  `)).join('')}${indent}</>\n`;
  };

  const body = wrapped(kids, '    ');
  const defaults = [
    `width: ${size[0]}`, `height: ${size[1]}`, viewBox !== false && `viewBox: '0 0 ${width} ${height}'`, color && `color: '${color}'`,
    ...Object.entries(root).map(([k, v]) => `${k}: '${v}'`), heightFollowsWidth && 'heightFollowsWidth: true', own && `own: { ${Object.entries(own).map(([k, v]) => `${k}: ${typeof v === 'string' ? `'${v}'` : v}`).join(', ')} }`,
  ].filter(Boolean).join(', ');
  const props = [...read].filter((word) => word !== 'color' && (own?.[word] !== undefined || word === 'fill' || word === 'stroke'));
  const look = props.length ? `{ ${props.join(', ')} }` : '';
  const isPathNode = read.has('c');
  const parameters = color ? ['color', look] : [isPathNode ? 'c' : look || (ids.size ? '_' : ''), ids.size ? 'id' : ''];
  const make = isPathNode ? 'createPathNodeIcon' : color ? 'createIcon' : 'createDrawing';
  const elements = TAGS.filter((tag) => used.has(tag));
  return [
    elements.length && `import { ${elements.join(', ')} } from '${isPathNode ? '../shapes' : 'react-native-svg'}';`,
    `import { ${make} } from '${isPathNode ? '../create-path-node-icon' : '../../create-drawing'}';`,
    used.has('Lit') && `import { Lit } from '../../lit';`,
  ].filter(Boolean).join('\n')
    + `\n\nexport const ${name} = ${make}(\n  '${name}',\n  { ${defaults} },\n  (${parameters.filter(Boolean).join(', ')}) => (\n${body}  ),\n);\n`;
}

const shorter = (d, digits) => d.replace(/-?\d*\.\d+/g, (n) => String(Math.round(n * 10 ** digits) / 10 ** digits));
