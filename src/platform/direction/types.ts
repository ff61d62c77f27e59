import type { ReactNode } from 'react';

export interface Direction {
  /** Lays the app out from right to left or from left to right, from the next start on where the system asks for one. */
  set(rightToLeft: boolean): void;
  /** Stands around all that is drawn. */
  Root(props: { rightToLeft: boolean; children: ReactNode }): ReactNode;
}
