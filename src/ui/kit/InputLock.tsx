import { createContext, type ReactNode, useContext } from 'react';

const InputLockContext = createContext(false);

/** Returns true while input components must not accept any input. */
export const useIsInputLocked = () => useContext(InputLockContext);

/**
 * Blocks all input components below it while a form is validated or submitted, even if the keyboard is still open,
 * and marks the form's submit button as busy. A correction made in that time would be lost without notice.
 */
export const InputLock = ({ when, children }: { when: boolean; children: ReactNode }) => (
  <InputLockContext value={useContext(InputLockContext) || when}>{children}</InputLockContext>
);
