import type { ReactNode } from 'react';

/** In a browser every page lies in one stack of layers. */
export const AboveModalPages = ({ children }: { children?: ReactNode; hidesPage?: boolean }) => children;
