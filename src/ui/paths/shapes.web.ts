// The browser's own elements. The library would wrap each of the dozen in an icon in a component of its own.
export const Circle = 'circle';
export const Defs = 'defs';
export const Ellipse = 'ellipse';
export const LinearGradient = 'linearGradient';
export const Path = 'path';
export const Stop = 'stop';
