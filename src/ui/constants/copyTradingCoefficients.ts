type Level = 'low' | 'normal' | 'high' | 'very-high';

const row = (risk: number, level: Level, badge: `${'low' | 'normal' | 'high' | 'veryHigh'}Risk`) => ({
  title: { key: `risks.${level}`, risk } as const,
  badge: `investmentResults.${badge}` as const,
  label: risk < 1 ? String(risk) : `${risk}x`,
});

type CopyTradingCoefficient = ReturnType<typeof row>;

/** The coefficients with which an investor can copy a strategy, and the risk level of each. */
export const CT_COEFFICIENTS: Partial<Record<string, CopyTradingCoefficient>> = {
  '0.25': row(0.25, 'low', 'lowRisk'),
  '0.5': row(0.5, 'low', 'lowRisk'),
  '1': row(1, 'normal', 'normalRisk'),
  '2': row(2, 'high', 'highRisk'),
  '3': row(3, 'high', 'highRisk'),
  '4': row(4, 'very-high', 'veryHighRisk'),
  '5': row(5, 'very-high', 'veryHighRisk'),
};
