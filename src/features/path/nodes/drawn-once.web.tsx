import { type ReactNode, useLayoutEffect, useRef, useState } from 'react';

type DrawnOnceProps = {
  /** The same for drawings that look the same. */
  name: string;
  children: ReactNode;
};

type Picture = { src: string; width: string; height: string };

const pictures = new Map<string, Picture>();

/**
 * The first drawing of each name makes the picture that all later ones show. A path has hundreds of them, of a dozen
 * elements each, and a browser looks at every element on the page whenever something on it moves.
 */
export function DrawnOnce({ name, children }: DrawnOnceProps) {
  const [picture] = useState(() => pictures.get(name));
  const box = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    const drawing = box.current?.firstElementChild;
    if (drawing && !pictures.has(name)) pictures.set(name, toPicture(drawing));
  }, [name]);
  return picture ? (
    <img {...picture} alt="" style={BLOCK} />
  ) : (
    <div ref={box} style={NO_BOX}>
      {children}
    </div>
  );
}

const BLOCK = { display: 'block' };
const NO_BOX = { display: 'contents' };

const toPicture = (drawing: Element): Picture => ({
  src: `data:image/svg+xml,${encodeURIComponent(new XMLSerializer().serializeToString(drawing))}`,
  width: drawing.getAttribute('width') ?? '',
  height: drawing.getAttribute('height') ?? '',
});
