import { table } from './table';

export const SpayzIndonesiaBanksList = table(`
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

export const SpayzMalaysiaBanksList = table(`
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

export const SpayzVietnamBanksList = table(`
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

export const SpayzThailandBanksList = table(`
BAAC Bank for Agriculture and Agricultural Cooperatives
BAY ธนาคารกรุงศรีอยุธยา
BBL ธนาคารกรุงเทพ
CIMBT ธนาคาร ซีไอเอ็มบี ไทย
CITI Citi Bank
GHB Government Housing Bank
GSB ธนาคารออมสิน
ISBT Islamic Bank of Thailand
KBANK ธนาคารกสิกรไทย
KNK ธนาคารเกียรตินาคิน
KTB ธนาคารกรุงไทย
LHB Land and Houses Bank
SCB ธนาคารไทยพาณิชย์
TISCO ธนาคารทิสโก้ จำกัด
TMB ธนาคารทหารไทย
UOB ธนาคารยูโอบี จำกัด
`);
