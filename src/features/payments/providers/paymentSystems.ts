import { isPsp } from '@/core/utils';
import type { PaymentMethod, PaymentType } from '../payment';
import { AwePay } from './AwePay';
import { BrimoraDepository } from './BrimoraDepository';
import { CentaurumEgyptFawry, CentaurumEgyptInstapay } from './Centaurum';
import { Custom, CustomBankWithdrawal } from './Custom';
import { Praxis, PraxisCentiwise, VirtualPay, XCoins, XCoinsCard } from './cashiers';
import { createPaymentSystem } from './createPaymentSystem';
import { Ebanx } from './Ebanx';
import { Fawry } from './Fawry';
import { GlobxPay } from './globxpay/GlobxPay';
import { HappyPay } from './HappyPay';
import { Indo } from './Indo';
import { koraPaySystems } from './korapay/KoraPay';
import { LaFintecaBrazilPicPay, LaFintecaBrazilPix, LaFintecaMexico } from './LaFinteca';
import { Loma } from './Loma';
import { LocalPsp } from './local-depositor/LocalPsp';
import { Mobi } from './Mobi';
import { moreSystems } from './More';
import { NexaBankTransfer, NexaQr } from './Nexa';
import { NinePay } from './NinePay';
import { ofaPaySystems } from './OfaPay';
import { One2Pay } from './One2Pay';
import { PaymentHot } from './PaymentHot';
import { Payport } from './Payport';
import { payRetailersSystems } from './PayRetailers';
import { pesaWaySystems } from './PesaWay';
import { PG10IndiaNetBanking, PG10IndiaUPIQR, PG10PakistanBankTransfer, PG10PakistanWallet } from './PG10';
import { Qris } from './Qris';
import { smilepayzSystems } from './Smilepayz';
import { spayzSystems } from './Spayz';
import {
  Bvnk,
  EzyWay,
  Heropayments,
  Match2Pay,
  PerfectMoney,
  TopPay,
  TopPayWallet,
  TouchNGo,
} from './simple';
import type { PaymentSystem } from './steps';
import { TopPayment } from './TopPayment';

/** The keys are the exact `type` values of the backend's payment methods. */
export const paymentSystems: Partial<Record<string, PaymentSystem>> = {
  Wallet: createPaymentSystem({ deposit: {} }),
  SkrillPaysafe: createPaymentSystem({ deposit: {}, withdrawal: {} }),
  BrimoraInternal: createPaymentSystem({ deposit: {} }),
  LocalPsp,
  EzyWay,
  TopPay,
  TopPayWallet,
  TouchNGo,
  Heropayments,
  PerfectMoney,
  Match2Pay,
  TopPaymentIndonesia: TopPayment,
  TopPaymentPhilippines: TopPayment,
  HappyPay,
  NinePay,
  Indo,
  ...ofaPaySystems,
  Praxis,
  PraxisCentiwise,
  XCoins,
  XCoinsCard,
  VirtualPay,
  ...spayzSystems,
  ...payRetailersSystems,
  Payport,
  Ebanx,
  PaymentHot,
  Qris,
  One2Pay,
  LaFintecaBrazilPix,
  LaFintecaMexico,
  LaFintecaBrazilPicPay,
  ...smilepayzSystems,
  BrimoraDepository,
  Fawry,
  ...koraPaySystems,
  LomaThailand: Loma,
  LomaLaos: Loma,
  NexaBankTransfer,
  NexaQr,
  PG10IndiaNetBanking,
  PG10IndiaUPIQR,
  PG10PakistanBankTransfer,
  PG10PakistanWallet,
  ...moreSystems,
  CentaurumEgyptInstapay,
  CentaurumEgyptFawry,
  Bvnk,
  AwePayMalaysiaEW: AwePay,
  AwePayMalaysiaFPX: AwePay,
  AwePayMalaysiaOB: AwePay,
  PspFromAwePayMalaysiaQR: AwePay,
  AwePayIndonesiaVA: AwePay,
  AwePayIndonesiaQR: AwePay,
  AwePayVietnamMomoEW: AwePay,
  AwePayVietnamOB: AwePay,
  AwePayVietnamQR: AwePay,
  GlobxPay,
  ...pesaWaySystems,
  MobiIndia: Mobi,
  Custom,
  CustomBankWithdrawal,
};

/** Returns `undefined` if the app cannot handle the method in this direction. */
export function stepsOf(method: PaymentMethod, type: PaymentType) {
  if (!isPsp(method)) return paymentSystems.Wallet?.[type];
  const steps = paymentSystems[method.type]?.[type];
  return steps?.PaymentSummary.isPageKnown?.(method) === false ? undefined : steps;
}
