import Decimal from 'decimal.js';

/** Stands for a figure that has not come: nought would be a statement. */
export const UNKNOWN = '–';

/** A figure as it came, without grouping, rounding or an exponent. */
export const plain = (figure: number | null | undefined) =>
  typeof figure === 'number' ? new Decimal(figure).toFixed() : '';
