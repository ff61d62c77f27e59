import type { ReactNode } from 'react';

/** One icon or picture. It is built when it is first shown and reused from then on. */
export interface Drawing {
  width: number;
  height: number;
  /** What it draws with when the caller names no colour; the theme's icon colour when absent. */
  color?: string;
  /** Whether it points in the direction of reading, and so turns round with it. */
  directed?: boolean;
  /** Shapes that take line and colour from the canvas, or a function where a shape needs the colour itself. */
  shapes: ReactNode | ((color: string) => ReactNode);
}

export type LazyDrawing = () => Drawing;

export const lazily = (build: LazyDrawing): LazyDrawing => {
  let drawing: Drawing | undefined;
  return () => {
    drawing ??= build();
    return drawing;
  };
};
