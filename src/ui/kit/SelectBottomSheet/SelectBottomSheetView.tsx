import { BottomSheetFlatList, BottomSheetView } from '@gorhom/bottom-sheet';
import { type ReactElement, type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import type { FlatListProps } from 'react-native';
import { useTranslation } from '@/i18n';
import { RV } from '@/ui/theme';
import type { BottomSheetRef } from '../BottomSheetCustom';
import { Sheet } from '../BottomSheetCustom/Sheet';
import { Box } from '../Box';
import { LoadingFailed } from '../LoadingFailed';
import { type Read, Spinner } from '../QueryView/QueryView';
import { Text } from '../Text';

export interface SelectSheetProps {
  ref?: Ref<BottomSheetRef>;
  label?: string;
  /**
   * Called when the sheet is closed through its `ref` or by the selection of a single option, before it closes. It is
   * not called when the user drags the sheet away or presses beside it.
   */
  onClose?: () => void;
  /** Called after the sheet has closed, however it was closed. */
  onDismiss?: () => void;
  isLoading?: boolean;
  /** The query that loads the options. The sheet waits for its data, and offers to try again if it has failed. */
  query?: Read<unknown>;
  maxDynamicContentSize?: number;
  snapPoints?: (string | number)[];
}

interface SelectBottomSheetViewProps<Item>
  extends SelectSheetProps,
    Pick<FlatListProps<Item>, 'data' | 'renderItem' | 'keyExtractor' | 'extraData'> {
  headerComponent?: (props: { label: string }) => ReactNode;
  /** Stays fixed between the header and the list, and gives the sheet a fixed height. */
  searchComponent?: ReactElement;
}

const SEARCH_HEIGHT = ['70%'];
/**
 * The `windowSize` of the list, in heights of the list. A bank has hundreds of branches, and by default a cheap phone
 * would render most of them at once.
 */
const WINDOW = 5;

/** The sheet in which either one or several options are selected. */
export function SelectBottomSheetView<Item>({
  ref,
  label,
  headerComponent,
  searchComponent,
  isLoading,
  query,
  onClose,
  onDismiss,
  maxDynamicContentSize,
  snapPoints,
  ...list
}: SelectBottomSheetViewProps<Item>) {
  const { t } = useTranslation();
  const sheet = useRef<BottomSheetRef>(null);

  useImperativeHandle(
    ref,
    () => ({
      present: () => sheet.current?.present(),
      dismiss: () => {
        onClose?.();
        sheet.current?.dismiss();
      },
    }),
    [onClose],
  );

  const title = label || t('common:select');
  const header = <>{headerComponent?.({ label: title }) || <SelectSheetTitle>{title}</SelectSheetTitle>}</>;
  const heights = snapPoints ?? (searchComponent && SEARCH_HEIGHT);
  const padding = { paddingBottom: RV(16) };

  return (
    <Sheet
      ref={sheet}
      onDismiss={onDismiss}
      snapPoints={heights}
      enableDynamicSizing={!heights}
      maxDynamicContentSize={maxDynamicContentSize}
    >
      {isLoading || (query && query.data === undefined) ? (
        <BottomSheetView style={padding}>
          {header}
          {searchComponent}
          {query?.isError ? (
            <LoadingFailed error={query.error} onRetry={() => query.refetch()} />
          ) : (
            <Spinner />
          )}
        </BottomSheetView>
      ) : (
        <>
          {searchComponent ? header : null}
          {searchComponent}
          <BottomSheetFlatList
            {...list}
            ListHeaderComponent={searchComponent ? undefined : header}
            contentContainerStyle={padding}
            windowSize={WINDOW}
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode="on-drag"
          />
        </>
      )}
    </Sheet>
  );
}

export const SelectSheetTitle = ({ children }: { children: string }) => (
  <Box paddingVertical="s12" backgroundColor="mainBackground">
    <Text variant="primary20-600" textAlign="center">
      {children}
    </Text>
  </Box>
);
