import type { ReactNode } from 'react';

/** An icon or a picture. It is built when it is first shown, and then reused. */
export interface Drawing {
  width: number;
  height: number;
  /** The colour if the caller does not pass one. Defaults to the theme's icon colour. */
  color?: string;
  /** Whether the drawing points in the reading direction and must be mirrored in right-to-left languages. */
  directed?: boolean;
  /** Shapes that inherit stroke and colour from the `Svg`, or a function for shapes that need the colour itself. */
  shapes: ReactNode | ((color: string) => ReactNode);
}

type LazyDrawing = () => Drawing;

export const lazily = (build: LazyDrawing): LazyDrawing => {
  let drawing: Drawing | undefined;
  return () => {
    drawing ??= build();
    return drawing;
  };
};
