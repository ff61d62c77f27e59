import { useMemo, useState } from 'react';

/** The current step of a wizard, starting at 0. */
export function useSteps({ steps, initialStep = 0 }: { steps: number; initialStep?: number }) {
  const [step, setStep] = useState(initialStep);

  const moves = useMemo(() => {
    const within = (index: number) => Math.max(0, Math.min(index, steps - 1));
    return {
      next: () => setStep((current) => within(current + 1)),
      previous: () => setStep((current) => within(current - 1)),
      go: (index: number) => setStep(within(index)),
      reset: () => setStep(0),
    };
  }, [steps]);

  return { step, navigation: { ...moves, isFirst: step === 0, isLast: step === steps - 1 } };
}
