import { createContext, type ReactNode, useContext } from 'react';

const Still = createContext(false);

/** Returns true while input components must not accept any input. */
export const useStandstill = () => useContext(Still);

/**
 * Blocks all input components below it while a form is validated or submitted, even if the keyboard is still open,
 * and marks the form's submit button as busy. A correction made in that time would be lost without notice.
 */
export const Standstill = ({ when, children }: { when: boolean; children: ReactNode }) => (
  <Still value={useContext(Still) || when}>{children}</Still>
);
