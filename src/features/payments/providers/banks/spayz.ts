import { table } from './table';

/**
 * The provider has an English description of each bank. Where it differs from the displayed name, it follows after a
 * bar.
 */
const banks = (lines: string) =>
  table(lines).map((row) => {
    const [name = '', description = name] = row.name.split(' | ');
    return { code: row.code, name, description };
  });

export const SpayzIndonesiaBanksList = banks(`
ID_AGRIS AGRIS
ID_BCA BCA
ID_BGB Bangkok Bank
ID_BNI Bank Negara Indonesia
ID_BRI BRI Bank
ID_BSI Bank Syariah Indonesia
ID_BTPN Bank Tabungan Pensiunan Nasional
ID_CITIB CITIBANK
ID_DANA DANA
ID_DBS DBS INDONESIA
ID_DKI Bank DKI
ID_GOPAY GOPAY
ID_HSBC HSBC Holdings
ID_LINKAJA LINKAJA
ID_MAYBANK MAYBANK
ID_MNDR Bank Mandiri
ID_OCBC OCBC NISP
ID_OVO OVO
ID_PANIN Panin
ID_PMB PRIMA_MASTER
ID_QNB Quatar National Bank
ID_SHOPEE SHOPEEPAY
ID_UOB United Overseas Bank
PERMATA
`);

export const SpayzMalaysiaBanksList = banks(`
AFB AFFIN BANK BERHAD
ALB ALLIANCE BANK
ARB AMBANK BERHAD
BIMB BANK ISLAM MALAYSIA
BKR BANK RAKYAT MALAYSIA BERHAD
BSN BANK SIMPANAN NASIONAL BERHAD
CIMB CIMB Bank
HLB Hong Leong Bank
MBB Maybank Bank
MY_SCB STANDARD CHARTERED BANK
MY_UOB UNITED OVERSEAS BANK BERHAD
PBB Public Bank
RHB RHB Bank
`);

export const SpayzVietnamBanksList = banks(`
ABB An Binh
ACB
AGB Agribank
BIDV
BVB Bao Viet Bank
DAB DongA Bank
GPB GPBank
ICB VietinBank
KLB Kien Long
MSB MaritimeBank
NAB NamABank
NCB_VN National Citizen Bank
OCB Orient Commercial Joint Stock Bank
OJB OceanBank
PGB PGBank
SGB Saigon Bank
SHB_VN SHB
SHNB SHINHAN
STB Sacombank
TECHCOMBANK Techcombank
TPB_VN TPBank
VAB VietA Bank
VCB Vietcombank
VIB_VN VIB
VIETCAPITAL Viet Capital Bank
VPB VPBank
`);

export const SpayzThailandBanksList = banks(`
BAAC Bank for Agriculture and Agricultural Cooperatives
BAY ธนาคารกรุงศรีอยุธยา | Krungsri Bank
BBL ธนาคารกรุงเทพ | Bangkok Bank
CIMBT ธนาคาร ซีไอเอ็มบี ไทย | CIMB Thai
CITI Citi Bank
GHB Government Housing Bank
GSB ธนาคารออมสิน | Government Saving Bank
ISBT Islamic Bank of Thailand
KBANK ธนาคารกสิกรไทย | Kasikorn Bank
KNK ธนาคารเกียรตินาคิน | Kiatnakin Bank
KTB ธนาคารกรุงไทย | Krung Thai Bank
LHB Land and Houses Bank
SCB ธนาคารไทยพาณิชย์ | Siam Commercial Bank
TISCO ธนาคารทิสโก้ จำกัด | Tisco Bank
TMB ธนาคารทหารไทย | Thai Military Bank
UOB ธนาคารยูโอบี จำกัด | United Overseas Bank
`);
