import { render } from '@testing-library/react';
import { createElement, type ComponentType, type ReactElement } from 'react';
import { drawingStyle } from '@corvane/core-components/pictures/drawing-style';
import * as drawings from './drawings';

const { AppIconEternalFlameSvg, AppIconWildfireSvg, CheckFullSvg, CloseThickSvg, HeartSvg, HomeSvg } = drawings;
const { LinkedTowersBlueSvg, LinkedTowersBronzeSvg, Moon1Illustration, WaitingForOpponentSvg } = drawings;

const rootOf = (picture: ReactElement) => {
  const root = render(picture).container.querySelector('svg');
  if (!root) throw new Error('nothing was drawn');
  return root;
};
const attributes = (root: Element, ...names: string[]) => names.map((name) => root.getAttribute(name));

let errors: jest.SpyInstance;
beforeEach(() => (errors = jest.spyOn(console, 'error').mockImplementation(() => {})));
afterEach(() => errors.mockRestore());

test('an attribute of the caller replaces the default, an empty one does not', () => {
  const heart = rootOf(<HeartSvg width={48} height={undefined} viewBox="0 0 12 12" fill={null} />);
  expect(attributes(heart, 'width', 'height', 'viewBox')).toEqual(['48', '24', '0 0 12 12']);
  expect(heart.querySelector('path')?.getAttribute('fill')).toBe('#C64B44');
  expect(attributes(rootOf(<WaitingForOpponentSvg width={714} />), 'width', 'height')).toEqual(['714', '46']);
});

test('a style replaces the default style whole', () => {
  const own = getComputedStyle(rootOf(<Moon1Illustration />));
  expect([own.marginLeft, own.transform, own.flexShrink]).toEqual(['-8px', 'rotate(90deg)', '0']);
  const given = getComputedStyle(rootOf(<Moon1Illustration style={{ marginTop: 3 }} />));
  expect([given.marginTop, given.marginLeft, given.transform]).toEqual(['3px', '', '']);
});

test('a shadow follows the outline in a browser, where it would else be cast by the box', () => {
  const shadow = { shadowColor: 'black', shadowOffset: { width: 0, height: 1 }, shadowOpacity: 0.3, shadowRadius: 2 };
  const { filter, ...rest } = Object.assign({}, ...drawingStyle([{ margin: 4 }, shadow]));
  expect(filter).toBe('drop-shadow(0px 1px 2px color-mix(in srgb, black 30%, transparent))');
  expect(rest).toEqual({ flexShrink: 0, margin: 4 });
});

test('an icon is painted in the one colour that its caller gives, by fill or by stroke', () => {
  for (const color of [{ fill: '#123456' }, { stroke: '#123456' }, { fill: '#123456', stroke: 'red' }]) {
    const icon = rootOf(<CloseThickSvg {...color} />);
    expect(attributes(icon, 'fill', 'stroke')).toEqual(['none', null]);
    expect(icon.querySelector('path')?.getAttribute('stroke')).toBe('#123456');
  }
});

test('drawings that stand side by side keep their own gradients and masks', () => {
  const { container } = render(
    <>
      <AppIconWildfireSvg />
      <AppIconEternalFlameSvg />
      <LinkedTowersBlueSvg />
      <LinkedTowersBronzeSvg />
    </>,
  );
  const ids = [...container.querySelectorAll('[id]')].map(({ id }) => id);
  expect(new Set(ids).size).toBe(ids.length);
  for (const root of container.querySelectorAll('svg')) {
    const links = [...root.innerHTML.matchAll(/url\(#(.+?)\)/g)].map(([, id]) => id);
    expect(links.length).toBeGreaterThan(0);
    expect(links.filter((id) => !root.querySelector(`[id="${id}"]`))).toEqual([]);
  }
});

test('every drawing shows something and leaves no trace in the console', () => {
  const components = Object.entries(drawings).filter(([, value]) => 'displayName' in value);
  expect(components.length).toBeGreaterThan(200);
  const blank = components.filter(
    ([, Drawing]) => !rootOf(<>{createElement(Drawing as ComponentType)}</>).querySelector('path, circle, rect'),
  );
  expect(blank.map(([name]) => name)).toEqual([]);
  render(
    <>
      <HomeSvg active fill="red" />
      <CheckFullSvg fillCheckSvg="red" />
      <drawings.ReadLaterSvg locked />
      <drawings.SearchingIllustration colorScheme="dark-oled" />
      <drawings.ChapterCardBottomSvg componentColor="#123" />
    </>,
  );
  expect(errors).not.toHaveBeenCalled();
});
