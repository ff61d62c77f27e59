import { Fragment, type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Box } from '../Box';
import { Separator } from '../Separator';
import { Text } from '../Text';

interface DataTableHeader {
  key: string;
  label: string;
  width?: number;
}

interface DataTableProps<Row> {
  headers: DataTableHeader[];
  data: Row[];
  /** The cells must have the same widths as the headers. */
  renderRow: (row: Row, index: number) => ReactNode;
  emptyComponent?: ReactNode;
  tableTitle?: string;
}

/** A table in a card as wide as its content. It scrolls horizontally within a page that scrolls vertically. */
export function DataTable<Row>({
  headers,
  data,
  renderRow,
  emptyComponent,
  tableTitle,
}: DataTableProps<Row>) {
  const isEmpty = !data.length && !!emptyComponent;
  return (
    <Box marginTop="s24">
      {tableTitle ? (
        <Box paddingStart="s16" alignItems="flex-start">
          <Text variant="primary21-600">{tableTitle}</Text>
        </Box>
      ) : null}
      {isEmpty ? (
        emptyComponent
      ) : (
        <ScrollView
          horizontal
          keyboardShouldPersistTaps="handled"
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.content}
        >
          <Box backgroundColor="greyCards" marginTop="s20" padding="s16" borderRadius={12}>
            <Box flexDirection="row" justifyContent="space-between" marginBottom="s16">
              {headers.map(({ key, label, width = 100 }) => (
                <Text key={key} variant="secondary13-400" color="grayTitles" width={width}>
                  {label}
                </Text>
              ))}
            </Box>
            <Separator />
            {data.map((row, index) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: the rows have no ids.
              <Fragment key={index}>{renderRow(row, index)}</Fragment>
            ))}
          </Box>
        </ScrollView>
      )}
    </Box>
  );
}

const styles = StyleSheet.create({ content: { paddingStart: 16 } });
