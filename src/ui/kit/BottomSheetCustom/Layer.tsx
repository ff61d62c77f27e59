import { View, type ViewProps } from 'react-native';
import { create } from 'zustand';

/** The last one lies on top. */
const useOpenSheets = create<object[]>(() => []);

/** Puts a sheet on top of all others until the returned function takes it away. */
export function layOnTop(sheet: object) {
  useOpenSheets.setState((open) => [...open, sheet], true);
  return () => useOpenSheets.setState((open) => open.filter((other) => other !== sheet), true);
}

interface LayerProps extends ViewProps {
  /** None for the page below all sheets. */
  sheet?: object;
}

/** The page or a sheet. A screen reader does not get to what is in it while a sheet lies on top of it. */
export function Layer({ sheet, ...view }: LayerProps) {
  const isCovered = useOpenSheets((open) => open.length > 0 && open.at(-1) !== sheet);
  return (
    <View
      // Otherwise Android would build its native views anew with each sheet that opens.
      collapsable={false}
      importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
      {...view}
    />
  );
}
