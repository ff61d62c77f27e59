import { z } from 'zod';
import { DbMetaTypeEnumOptions } from '@/api';

const mt4Password = z
  .string({ error: '' })
  .min(8, { error: '' })
  .max(15, { error: '' })
  .regex(/[A-Z]/, { error: '' })
  .regex(/[a-z]/, { error: '' })
  .regex(/\d/, { error: '' });

export const SPECIAL_SYMBOL_PATTERN = /[!-/:-@[-_{-}]/;

const mt5Password = mt4Password.regex(SPECIAL_SYMBOL_PATTERN, { error: '' });

export const needsSpecialSymbol = (platform: DbMetaTypeEnumOptions) =>
  platform === DbMetaTypeEnumOptions.meta5;

/**
 * A password for a trading account, by the rules of its platform. The rules have no messages, because a list beside
 * the field shows which of them are met.
 */
export const tradingPassword = (platform: DbMetaTypeEnumOptions) =>
  needsSpecialSymbol(platform) ? mt5Password : mt4Password;
