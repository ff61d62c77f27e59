import type { ReactNode } from 'react';

export interface WizardStepProps {
  /** The wizard's bar, and whether it is confirming the profile. */
  page: { title: ReactNode; isBusy: boolean; onBackPress: () => void };
  /** Leads to the next step that is left; after the last one it confirms the profile. */
  onDone: () => void;
}
