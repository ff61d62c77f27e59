import { DbMetaTypeEnumOptions, type MetaAccount } from '@/api';

/** Contains only the fields that the account cards read. */
export const account = {
  login: 5512043,
  type: 'ECN',
  platform: DbMetaTypeEnumOptions.meta5,
  currency: 'USD',
  balance: 1234.567,
  availableForWithdrawal: 999.999,
  isDemo: false,
  partnerEmail: 'vera@brimora.example',
  userEmail: 'vera@brimora.example',
} as MetaAccount;
