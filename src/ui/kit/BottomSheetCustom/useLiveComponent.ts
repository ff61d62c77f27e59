import { type ComponentType, type ReactNode, useEffect, useState } from 'react';
import { create } from 'zustand';

/**
 * Returns a component that always renders the latest `draw` but keeps its identity between renders.
 * @gorhom/bottom-sheet 5.2 takes components as props, and React would remount a new component on every render.
 */
export const useLiveComponent = <Props extends object>(draw: (props: Props) => ReactNode) => {
  const [{ useDraw, Live }] = useState(() => {
    const useDraw = create(() => ({ draw }));
    // biome-ignore lint/correctness/noComponentHookFactories: created only once, so React does not remount it.
    const Live: ComponentType<Props> = (props) => useDraw().draw(props);
    return { useDraw, Live };
  });
  useEffect(() => useDraw.setState({ draw }), [useDraw, draw]);
  return Live;
};
