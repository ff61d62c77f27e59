import { render } from '@testing-library/react';
import type { LpService } from '@/api';
import { inApp } from '@/ui/inApp';
import { TierBonus } from './TierBonus';

it('shows the tiers of a bonus, the last one without an upper limit', () => {
  const bonus: Pick<NonNullable<LpService['bonus']>, 'transactionValueType' | 'tiers'> = {
    transactionValueType: 'percent',
    tiers: [
      { minLimit: 100, maxLimit: 999.99, value: 12.5 },
      { minLimit: 1000, maxLimit: null, value: 30 },
    ],
  };
  const { container } = render(inApp(<TierBonus bonus={bonus} variant="card" />));
  expect(container.textContent).toMatch(/\$100\.00 - \$999\.9912\.5%> \$1,000\.0030%$/);
});
