import type { ReactNode } from 'react';

type DrawnOnceProps = { name: string; children: ReactNode };

/** Only browsers pay for every element of a drawing. */
export const DrawnOnce = ({ children }: DrawnOnceProps) => children;
