import type { ProviderOption } from '@/api';
import { table } from './table';

type ByMethod = Partial<Record<string, ProviderOption[]>>;

/** A code that starts with "ALL" opens the provider's page with all channels of its kind. */
const CHANNELS: ByMethod = {
  AwePayMalaysiaEW: table(`
ALLEWALLET.MY Consolidated EWallet channel page
BST.QR.MY Boost EWallet
GRB.QR.MY GrabPay Wallet
TNG.QR.MY Touch N Go EWallet
SHP.QR.MY ShopeePay EWallet
`),
  AwePayMalaysiaFPX: table(`
ALLFPX.MY Consolidated FPX channel page
CIMB.FPX.MY CIMB Bank (FPX)
HLB.FPX.MY Hong Leong Bank (FPX)
MBB.FPX.MY Maybank (FPX)
PBB.FPX.MY Public Bank (FPX)
RHB.FPX.MY RHB Bank (FPX)
HSBC.FPX.MY HSBC Bank Malaysia (FPX)
UOB.FPX.MY UOB Bank (FPX)
SCB.FPX.MY Standard Chartered Bank (FPX)
OCBC.FPX.MY OCBC Bank (Malaysia) (FPX)
ALB.FPX.MY Alliance Bank (FPX)
ARB.FPX.MY Ambank (FPX)
BSN.FPX.MY Bank Simpanan Nasional (FPX)
AFB.FPX.MY Affin Bank Berhad (FPX)
BIMB.FPX.MY Bank Islam Malaysia (FPX)
BKR.FPX.MY Bank Rakyat (FPX)
`),
  AwePayMalaysiaOB: table(`
ALLIBANKING.MY Consolidated Online Banking channel page
CIMB.MY CIMB Bank
HLB.MY Hong Leong Bank
MBB.MY Maybank
PBB.MY Public Bank
RHB.MY RHB Bank
`),
  PspFromAwePayMalaysiaQR: table(`
QR.MY DuitNow QR Pay
`),
  AwePayIndonesiaVA: table(`
ALLVA.ID Consolidated Virtual Account channel page
VA.ID Indonesia Virtual Account
BCA.VA.ID Bank Central Asia Virtual Account
`),
  AwePayIndonesiaQR: table(`
QRIS.QR.ID QR Bank
`),
  AwePayVietnamMomoEW: table(`
MM.QR.VN Momo QR Payment (QR Service)
`),
  AwePayVietnamOB: table(`
ALLIBANKING.VN Consolidated Online Banking channel page
TCB.VN Techcom Bank
SCM.VN Sacombank
VCB.VN Vietcom Bank
ACB.VN Asia Commercial Bank
DAB.VN Dong A Bank
VTB.VN Vietin Bank
BIDV.VN BIDV Bank
`),
  AwePayVietnamQR: table(`
ALLQR.VN Consolidated QR Payment channel page
ACB.QR.VN Asia Commercial Bank (QR service)
BIDV.QR.VN BIDV Bank (QR service)
VCB.QR.VN Vietcombank (QR service)
VTB.QR.VN Vietinbank (QR service)
MB.QR.VN Military Commercial Joint Stock Bank (also known as MB Bank) (QR Service)
VPB.QR.VN Vietnam Prosperity Joint-Stock Commercial Bank (QR Service)
TCB.QR.VN Techcom Bank (QR Service)
`),
};

const MALAYSIA = table(`
AFB.MY Affin Bank / Affin Islamic Bank
ALB.MY Alliance Bank
ARB.MY Ambank
BIMB.MY Bank Islam Malaysia
BKR.MY Bank Rakyat
BSN.MY Bank Simpanan Nasional
CIMB.MY CIMB Bank
CITI.MY CITI Bank
HLB.MY Hong Leong Bank
HSBC.MY HSBC Bank Malaysia
MBB.MY Maybank
OCBC.MY OCBC Bank (MALAYSIA)
PBB.MY Public Bank
RHB.MY RHB Bank
SCB.MY Standard Chartered Bank
UOB.MY United Overseas Bank
BMMB.MY Bank Muamalat Malaysia Berhad
`);

/**
 * The codes come from the provider. Most names are derived from the codes, and the provider has not confirmed them.
 */
const INDONESIA = table(`
BCA.ID Bank Central Asia
BNI.ID Bank Negara Indonesia
MDR.ID Bank Mandiri
BRI.ID Bank Rakyat Indonesia
BAG.ID Bank Artha Graha
BBKP.ID Bank Bukopin
BCW.ID Bank Commonwealth
BDNM.ID Bank Danamon
BM.ID Bank Mega
BMP.ID Bank Maspion
BMTK.ID Bank Mestika
BPNN.ID Bank Panin
BSMT.ID Bank Sumut
BSNM.ID Bank Sinarmas
BTPN.ID Bank BTPN
CIMBN.ID CIMB Niaga
HSBC.ID HSBC Indonesia
MBBI.ID Maybank /bii
OCBC.ID Bank OCBC NISP
PMTB.ID Bank Permata
UOB.ID Bank UOB Indonesia
BBJB.ID Bank BJB
BDKI.ID Bank DKI
BPDDIY.ID Bank BPD DIY
BJTG.ID Bank Jateng
BJTM.ID Bank Jatim
BNGI.ID Bank Nagari
BRKP.ID Bank Riau Kepri
BSSBB.ID Bank Sumsel Babel
BKLB.ID Bank Kalbar
BKTR.ID Bank Kaltimtara
BKTG.ID Bank Kalteng
BSSBR.ID Bank Sulselbar
BPDBL.ID Bank BPD Bali
BMLKM.ID Bank Maluku Malut
BPPUA.ID Bank Papua
BBTEN.ID Bank Banten
BBNP.ID Bank Nusantara Parahyangan
BMMLT.ID Bank Muamalat
BSNHN.ID Bank Shinhan Indonesia
BQNBI.ID Bank QNB Indonesia
BBTN.ID Bank Tabungan Negara
BWSDR.ID Bank Woori Saudara
BJSJKT.ID Bank Jasa Jakarta
BKEBI.ID Bank KEB Hana Indonesia
BMNC.ID Bank MNC
BSBII.ID Bank SBI Indonesia
BROYAL.ID Bank Digital BCA (Blu) / Bank Royal
BNNB.ID Bank Nationalnobu
BINAP.ID Bank Ina Perdana
BPRMS.ID Bank Prima Master
BSS.ID Bank Sahabat Sampoerna
BMTTS.ID Bank Multiarta Sentosa
BIDSLD.ID Bank Index Selindo
BVICT.ID Bank Victoria
BHDIT.ID Bank Harda Internasional
BIBKI.ID Bank IBK Indonesia
BCTBCI.ID Bank CTBC Indonesia
CITII.ID Citibank Indonesia
BCCBI.ID China Construction Bank Indonesia
BMUFG.ID Bank MUFG
BDBSI.ID Bank DBS Indonesia
BSCI.ID Standard Chartered Indonesia
BCPI.ID Bank Capital Indonesia
BCJBR.ID Bank of China Jakarta Branch
BBMAT.ID Bank Bumi Arta
BRABO.ID Rabobank
BJTRI.ID Bank JTrust Indonesia
BMAPA.ID Bank Mayapada
`);

const VIETNAM = table(`
TCB.VN Techcom Bank
SCM.VN Sacombank
VCB.VN Vietcom Bank
ACB.VN Asia Commercial Bank
DAB.VN Dong A Bank
VTB.VN Vietin Bank
BIDV.VN BIDV Bank
EXIM.VN EximBank
VBARD.VN Agribank
VNIB.VN Vietnam International Bank
VPB.VN Vietnam Prosperity Joint-Stock Commercial Bank
SHBA.VN Saigon Hanoi Commercial Joint Stock Bank
ABBL.VN AB Bank
MSCB.VN Military Commercial Joint Stock Bank
GBNK.VN Global Petro Bank
SGB.VN Saigon Bank
PG.VN PG Bank
OCBK.VN Ocean Bank
NAMA.VN Nam A Commercial Joint Stock Bank
TPC.VN Tien Phong Commercial
HDBC.VN Ho Chi Minh City Development Joint Stock Commercia
VACB.VN VietNam Asia Commercial
`);

const BANKS: ByMethod = {
  AwePayMalaysiaEW: MALAYSIA,
  AwePayMalaysiaFPX: MALAYSIA,
  AwePayMalaysiaOB: MALAYSIA,
  PspFromAwePayMalaysiaQR: MALAYSIA,
  AwePayIndonesiaVA: INDONESIA,
  AwePayIndonesiaQR: INDONESIA,
  AwePayVietnamMomoEW: VIETNAM,
  AwePayVietnamOB: VIETNAM,
  AwePayVietnamQR: VIETNAM,
};

export const getDepositBanks = (type: string) => CHANNELS[type] ?? [];

export const getWithdrawalBanks = (type: string) => BANKS[type] ?? [];
