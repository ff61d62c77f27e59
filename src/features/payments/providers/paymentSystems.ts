import { isPsp } from '@/core/utils';
import type { PaymentMethod } from '../requests';
import { createPaymentSystem } from './createPaymentSystem';
import { HappyPay } from './HappyPay';
import { LocalPsp } from './local-depositor/LocalPsp';
import { NinePay } from './NinePay';
import { EzyWay, Heropayments, Match2Pay, PerfectMoney, TopPay, TopPayWallet, TouchNGo } from './simple';
import type { PaymentSystem, PaymentType } from './strategies';
import { TopPayment } from './TopPayment';

/** By the backend's `type` of a method, letter for letter. */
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
};

/** Nothing for a method that the app cannot handle in this direction. */
export const strategiesOf = (method: PaymentMethod, type: PaymentType) =>
  paymentSystems[isPsp(method) ? method.type : 'Wallet']?.[type];
