import type { ReactNode } from 'react';
import { screenReader } from '@/platform/screen-reader';
import { Box } from '../Box';
import { Text } from '../Text';
import { DataTable } from './DataTable';

interface Column<Row> {
  label: string;
  /** Default: 100. */
  width?: number;
  cell: (row: Row) => ReactNode;
}

interface ColumnTableProps<Row> {
  title?: string;
  columns: Column<Row>[];
  rows: Row[];
  /** Rendered instead of a table without rows. By default, such a table shows its headers. */
  empty?: ReactNode;
}

/** A table in which each column defines the content of its cells. */
export const ColumnTable = <Row,>({ title, columns, rows, empty }: ColumnTableProps<Row>) => (
  <DataTable
    tableTitle={title}
    headers={columns.map(({ label, width }) => ({ key: label, label, width }))}
    data={rows}
    emptyComponent={empty}
    renderRow={(row, index) => (
      <Box
        {...screenReader.frame({ role: 'row' })}
        flexDirection="row"
        alignItems="center"
        paddingVertical="s12"
        borderTopWidth={index > 0 ? 1 : 0}
        borderColor="gray200"
      >
        {columns.map(({ label, width = 100, cell }) => {
          const content = cell(row);
          return (
            <Box key={label} width={width} paddingEnd="s8" alignItems="flex-start">
              {typeof content === 'object' ? (
                content
              ) : (
                <Text variant="secondary14-400" color="mainForeground" maxWidth="100%">
                  {content}
                </Text>
              )}
            </Box>
          );
        })}
      </Box>
    )}
  />
);
