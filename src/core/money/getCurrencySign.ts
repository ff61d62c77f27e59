import { currencyCodeToSymbol } from './currencyCodeToSymbol';

export const getCurrencySign = (code: string) => currencyCodeToSymbol[code] ?? code;
