import type { ReactNode } from 'react';

export interface Direction {
  /** Lays the app out from right to left or from left to right. Android applies a change only at the next start. */
  set(rightToLeft: boolean): void;
  /** Wraps the whole app. */
  Root(props: { rightToLeft: boolean; children: ReactNode }): ReactNode;
}
