import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { create } from 'zustand';

/**
 * A component that shows what `draw` gives now and yet stays the same component from one drawing to the
 * next. The sheet kit takes components, and would build a new one from scratch each time.
 */
export const useLiveComponent = <Props extends object>(draw: (props: Props) => ReactNode) => {
  const [{ useDraw, Live }] = useState(() => {
    const useDraw = create(() => ({ draw }));
    // biome-ignore lint/correctness/noComponentHookFactories: made once, so that React knows it again.
    const Live: ComponentType<Props> = (props) => useDraw().draw(props);
    return { useDraw, Live };
  });
  useEffect(() => useDraw.setState({ draw }), [useDraw, draw]);
  return Live;
};
