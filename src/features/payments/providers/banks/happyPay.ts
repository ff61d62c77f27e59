import { table } from './table';

/** "065" appears twice, because the provider knows the bank under both names. */
export const happyPayBanks = table(`
002 Bangkok Bank Public Company Limited (BBL)
004 Kasikornbank Public Company Limited (KBANK)
006 Krung Thai Bank Public Company Limited (KTB)
065 THANACHART BANK PUBLIC COMPANY LTD.
014 Siam Commercial Bank Public Company Limited (SCB)
017 Citibank N.A. (CITI)
020 Standard Chartered Bank (Thai) Public Company Limited (SCBT)
022 BANKTHAI Public Company Limited (UOBT)
024 United Overseas Bank (Thai) PCL (UOBT)
025 Bank of Ayudhya Public Company Limited (BAY)
030 Government Saving Bank (GOV)
031 Hong Kong & Shanghai Corporation Limited (HSBC)
033 Government Housing Bank (GHB)
034 Bank for Agriculture and Agricultural Cooperatives (AGRI)
039 Mizuho Corporate Bank Limited (MHCB)
065 Thanachart Bank Public Company Limited (TBANK)
066 Islamic Bank of Thailand (ISBT)
067 Tisco Bank Public Company Limited (TISCO)
069 Kiatnakin Bank Public Company Limited (KK)
070 ACL Bank Public Company Limited (ACL)
071 The Thai Credit Retail Bank Public Company Limited (TCRB)
073 Land and Houses Bank Public Company Limited (LHBANK)
079 ANZ Bank (Thai) Public Company Limited (ANZ)
080 Sumitomo Mitsui Trust Bank (THAI) PCL. (SMTB)
098 Small and Medium Enterprise Development Bank of Thailand (SMEB)
`);
