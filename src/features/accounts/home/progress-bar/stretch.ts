/** The height on which the edges are designed. */
const DESIGN_HEIGHT = 68;

/** Fits a shape to a height: its rounded caps stay as they are, only what lies between them grows or shrinks. */
export const stretch = (height: number, cap: number) => (y: number) => {
  if (y <= cap) return y;
  if (y >= DESIGN_HEIGHT - cap) return height - (DESIGN_HEIGHT - y);
  return cap + ((y - cap) * Math.max(0, height - 2 * cap)) / (DESIGN_HEIGHT - 2 * cap);
};
