import { memo, useId, type ComponentProps, type ReactNode } from 'react';
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';
import Svg from 'react-native-svg';
import { drawingStyle } from './drawing-style';

/** What any caller may pass to any drawing. */
export type DrawingProps = Omit<ComponentProps<typeof Svg>, 'children' | 'fill' | 'stroke' | 'style'> & {
  fill?: ColorValue | null;
  stroke?: ColorValue | null;
  style?: StyleProp<ViewStyle>;
};

type Attributes = Omit<DrawingProps, 'fill' | 'stroke'> & { [name: string]: unknown };

type Given<Own> = { [Name in keyof Own]?: Own[Name] | null };

type Defaults<Own> = Omit<DrawingProps, 'fill' | 'stroke'> & {
  width: number;
  height: number;
  /** The drawing's own props with their defaults. They never reach the root. */
  own?: Own;
  /** Without a height of its own the box keeps the drawing's proportions at any width. */
  heightFollowsWidth?: boolean;
};

/** A drawing component: the caller's attributes replace the defaults one by one, and whole. */
export function createDrawing<Own extends object = object>(
  name: string,
  { own, heightFollowsWidth, ...defaults }: Defaults<Own>,
  render: (look: DrawingProps & Own, id: string) => ReactNode,
) {
  const Drawing = memo(function Drawing(props: Omit<DrawingProps, keyof Own> & Given<Own>) {
    // A browser looks ids up in the whole page, so each instance needs its own.
    const id = useId().replace(/\W/g, '');
    const { style = defaults.style, ...attributes } = withoutEmpty(props);
    const look = { ...own, ...attributes } as DrawingProps & Own;
    for (const prop in own) delete attributes[prop];
    const height =
      heightFollowsWidth && typeof attributes.width === 'number'
        ? (attributes.width * defaults.height) / defaults.width
        : defaults.height;
    return (
      <Svg fill="none" {...defaults} height={height} {...attributes} style={drawingStyle(style)}>
        {render(look, id)}
      </Svg>
    );
  });
  Drawing.displayName = name;
  return Drawing;
}

/**
 * An icon of one colour: the caller's fill or its stroke, whichever it gives, else the icon's own.
 * Neither reaches the root, since callers mix them and an inherited stroke would thicken a filled shape.
 */
export function createIcon<Own extends object = object>(
  name: string,
  { color, ...defaults }: Defaults<Own> & { color: string },
  render: (color: ColorValue, look: Own) => ReactNode,
) {
  type Paint = { fill: ColorValue | undefined; stroke: ColorValue | undefined };
  const own = { ...defaults.own, fill: undefined, stroke: undefined } as Own & Paint;
  return createDrawing<Own & Paint>(name, { ...pen, ...defaults, own }, (look) =>
    render(look.fill ?? look.stroke ?? color, look),
  );
}

const pen = {
  strokeWidth: 2,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
  overflow: 'visible', // an icon fits its box, and a browser's clipping costs more than the drawing
} as const;

function withoutEmpty(props: object): Attributes {
  return Object.fromEntries(Object.entries(props).filter(([, value]) => value != null));
}
