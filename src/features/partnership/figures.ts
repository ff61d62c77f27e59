import Decimal from 'decimal.js';

/** Shown instead of a figure that has not loaded, because a zero would be a false statement. */
export const UNKNOWN = '–';

/** A figure exactly as the backend has returned it, without grouping, rounding or an exponent. */
export const plain = (figure: number | null | undefined) =>
  typeof figure === 'number' ? new Decimal(figure).toFixed() : '';
