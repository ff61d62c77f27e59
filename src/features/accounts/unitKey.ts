import { type FinancialUnit, getUnitType } from '@/core/utils';

/** Tells units apart: an account and a wallet may share an id. */
export const unitKey = (unit: FinancialUnit) => `${getUnitType(unit)} ${unit.id}`;
