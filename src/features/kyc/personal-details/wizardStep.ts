import type { ReactNode } from 'react';

export interface WizardStepProps {
  /** The props for the step's `KycPage`. `isBusy` is true while the wizard confirms the profile. */
  page: { title: ReactNode; isBusy: boolean; onBackPress: () => void };
  /** Opens the next unconfirmed step. After the last step it confirms the profile. */
  onDone: () => void;
}
