import { View, type ViewProps } from 'react-native';
import { create } from 'zustand';
import { forgetPress } from '@/core/hooks/useTerms';

interface OpenSheet {
  sheet: object;
  isInsistent: boolean;
  dismiss: () => void;
}

/** The open sheets. The last one is the topmost. */
const useOpenSheets = create<OpenSheet[]>(() => []);

/** Marks a sheet as the topmost one. Returns a function that removes the sheet from the open sheets. */
export function layOnTop(added: OpenSheet) {
  forgetPress();
  useOpenSheets.setState((open) => [...open, added], true);
  return () => useOpenSheets.setState((open) => open.filter((other) => other !== added), true);
}

export const isSheetOpen = () => useOpenSheets.getState().length > 0;

const asks = (open: OpenSheet[]) => open.some(({ isInsistent }) => isInsistent);

/** Whether a sheet is open that the user has to answer. Links wait until it has closed. */
export const isQuestionOpen = () => asks(useOpenSheets.getState());
export const useIsQuestionOpen = () => useOpenSheets(asks);

/** Closes all sheets, for a link whose screen would open below them. */
export function closeSheets() {
  for (const { dismiss } of useOpenSheets.getState()) dismiss();
}

interface LayerProps extends ViewProps {
  /** `undefined` for the page that lies below all sheets. */
  sheet?: object;
}

/** Wraps the page or a sheet. While another sheet lies on top, screen readers cannot reach the content. */
export function Layer({ sheet, ...view }: LayerProps) {
  const isCovered = useOpenSheets((open) => open.length > 0 && open.at(-1)?.sheet !== sheet);
  return (
    <View
      // Otherwise React Native 0.86 would recreate the layer's native views each time a sheet opens or closes.
      collapsable={false}
      importantForAccessibility={isCovered ? 'no-hide-descendants' : 'auto'}
      {...view}
    />
  );
}
