import type { ComponentType } from 'react';
import type { MainStackScreens } from '@/core/navigation/routes';
import { BottomTabs } from './BottomTabs';
import { PinNotYet } from './PinNotYet';
import { PlaceholderScreen } from './PlaceholderScreen';

/** Payment details open in a sheet. */
type Route = Exclude<keyof typeof MainStackScreens, 'PaymentHistoryDetails'>;

/** What a signed-in person sees under each route. The first one is where every entry begins. */
export const mainScreens: Record<Route, ComponentType> = {
  PinAuth: PinNotYet,
  ConfirmOrNewPin: PlaceholderScreen,
  MainBottomTabs: BottomTabs,

  AccountOverview: PlaceholderScreen,
  TradesHistory: PlaceholderScreen,
  OpenTrades: PlaceholderScreen,
  EditAccount: PlaceholderScreen,
  AddAccountType: PlaceholderScreen,
  AddAccount: PlaceholderScreen,
  TradingAccounts: PlaceholderScreen,
  Terminal: PlaceholderScreen,
  AnalysisDisclaimer: PlaceholderScreen,
  AnalysisTabs: PlaceholderScreen,

  Payment: PlaceholderScreen,
  PaymentProcessingScreen: PlaceholderScreen,
  PaymentHistory: PlaceholderScreen,
  InternalTransfer: PlaceholderScreen,

  PersonalDetailsVerification: PlaceholderScreen,
  ProveIdentity: PlaceholderScreen,
  ProveAddress: PlaceholderScreen,
  ProveQuestions: PlaceholderScreen,
  FaceVerification: PlaceholderScreen,
  SumSubVerification: PlaceholderScreen,
  AdditionalKYC: PlaceholderScreen,

  StrategyDetails: PlaceholderScreen,
  ActiveStrategyDetails: PlaceholderScreen,
  CreateStrategy: PlaceholderScreen,
  MyStrategyOverview: PlaceholderScreen,

  BonusDetails: PlaceholderScreen,
  VoucherDetails: PlaceholderScreen,
  LoyaltyProgram: PlaceholderScreen,
  MarketService: PlaceholderScreen,
  MarketGoods: PlaceholderScreen,

  Contests: PlaceholderScreen,
  ContestDetails: PlaceholderScreen,
  JoinContest: PlaceholderScreen,

  ShareReferral: PlaceholderScreen,
  Partnership: PlaceholderScreen,
  WalletHistory: PlaceholderScreen,

  NotificationsList: PlaceholderScreen,
  VoiceMessages: PlaceholderScreen,
  AddVoiceMessages: PlaceholderScreen,
  VoiceMessageDetails: PlaceholderScreen,
  Calls: PlaceholderScreen,
  MyManager: PlaceholderScreen,

  Settings: PlaceholderScreen,
  ProfileSettings: PlaceholderScreen,
  ProfileInfo: PlaceholderScreen,
  EmailSettings: PlaceholderScreen,
  ChangePassword: PlaceholderScreen,
  NotificationsSettings: PlaceholderScreen,
  ClearCache: PlaceholderScreen,
  Support: PlaceholderScreen,
  AddTicket: PlaceholderScreen,
  Tickets: PlaceholderScreen,
  TicketDetails: PlaceholderScreen,
};
