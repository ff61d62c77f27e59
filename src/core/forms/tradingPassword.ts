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
 * A password of a trading account, by the rules of its platform. It has no messages: the list of rules beside the
 * field tells them.
 */
export const tradingPassword = (platform: DbMetaTypeEnumOptions) =>
  needsSpecialSymbol(platform) ? mt5Password : mt4Password;
