import { createContext, type ReactNode, useContext } from 'react';

const Still = createContext(false);

/** For whatever takes an entry: true while it must take none. */
export const useStandstill = () => useContext(Still);

/**
 * What is being checked or sent stands still: nothing below can be edited meanwhile, also with the keyboard still
 * open, and the form's own button is busy. A correction would be lost without a word.
 */
export const Standstill = ({ when, children }: { when: boolean; children: ReactNode }) => (
  <Still value={useContext(Still) || when}>{children}</Still>
);
