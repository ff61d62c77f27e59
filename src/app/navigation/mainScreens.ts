import type { ComponentType } from 'react';
import type { MainStackScreens } from '@/core/navigation/routes';
import * as accounts from '@/features/accounts/screens';
import * as auth from '@/features/auth/screens';
import * as calls from '@/features/calls/screens';
import * as contests from '@/features/contests/screens';
import * as copyTrading from '@/features/copy-trading/screens';
import * as kyc from '@/features/kyc/screens';
import * as loyalty from '@/features/loyalty/screens';
import * as market from '@/features/market/screens';
import * as partnership from '@/features/partnership/screens';
import * as payments from '@/features/payments/screens';
import * as promotions from '@/features/promotions/screens';
import * as settings from '@/features/settings/screens';
import * as support from '@/features/support/screens';
import * as voiceMessages from '@/features/voice-messages/screens';
import { BottomTabs } from './BottomTabs';
import { TerminalWithTabs } from './TerminalWithTabs';

/** Payment details open in a sheet and have no screen. */
type Route = Exclude<keyof typeof MainStackScreens, 'PaymentHistoryDetails'>;

/** The screens for signed-in users. The first one is the initial route. */
export const mainScreens: Record<Route, () => ComponentType> = {
  PinAuth: () => auth.PinAuthScreen,
  ConfirmOrNewPin: () => auth.ConfirmOrNewPinScreen,
  MainBottomTabs: () => BottomTabs,

  AccountOverview: () => accounts.OverviewScreen,
  TradesHistory: () => accounts.TradesHistoryScreen,
  OpenTrades: () => accounts.OpenTradesScreen,
  EditAccount: () => accounts.EditAccountScreen,
  AddAccountType: () => accounts.AddAccountTypeScreen,
  AddAccount: () => accounts.AddAccountScreen,
  TradingAccounts: () => accounts.TradingAccountsScreen,
  Terminal: () => TerminalWithTabs,
  AnalysisDisclaimer: () => accounts.AnalysisDisclaimerScreen,
  AnalysisTabs: () => accounts.AnalysisTabsScreen,

  Payment: () => payments.PaymentsScreen,
  PaymentProcessingScreen: () => payments.PaymentProcessingScreen,
  PaymentHistory: () => payments.PaymentHistoryScreen,
  InternalTransfer: () => payments.InternalTransferScreen,

  PersonalDetailsVerification: () => kyc.PersonalDetailsScreen,
  ProveIdentity: () => kyc.ProveIdentityScreen,
  ProveAddress: () => kyc.ProveAddressScreen,
  ProveQuestions: () => kyc.ProveQuestionsScreen,
  FaceVerification: () => kyc.FaceVerificationScreen,
  SumSubVerification: () => kyc.SumSubVerificationScreen,
  AdditionalKYC: () => kyc.AdditionalKYCScreen,

  StrategyDetails: () => copyTrading.StrategyDetailsScreen,
  ActiveStrategyDetails: () => copyTrading.ActiveStrategyDetails,
  CreateStrategy: () => copyTrading.CreateStrategy,
  MyStrategyOverview: () => copyTrading.MyStrategyOverview,

  BonusDetails: () => promotions.BonusDetailsScreen,
  VoucherDetails: () => promotions.VoucherDetailsScreen,
  LoyaltyProgram: () => loyalty.LoyaltyProgramScreen,
  MarketService: () => market.MarketServiceScreen,
  MarketGoods: () => market.MarketGoodScreen,

  Contests: () => contests.ContestsScreen,
  ContestDetails: () => contests.ContestDetailsScreen,
  JoinContest: () => contests.JoinContestScreen,

  ShareReferral: () => partnership.ShareReferaalScreen,
  Partnership: () => partnership.PartnershipScreen,
  WalletHistory: () => partnership.WalletHistoryScreen,

  NotificationsList: () => voiceMessages.NotificationsListScreen,
  VoiceMessages: () => voiceMessages.VoiceMessagesScreen,
  AddVoiceMessages: () => voiceMessages.AddVoiceMessageScreen,
  VoiceMessageDetails: () => voiceMessages.VoiceMessageDetailsScreen,
  Calls: () => calls.CallsScreen,
  MyManager: () => calls.MyManagerScreen,

  Settings: () => settings.SettingsScreen,
  ProfileSettings: () => settings.ProfileSettingsScreen,
  ProfileInfo: () => settings.ProfileInfoScreen,
  EmailSettings: () => settings.EmailSettingsScreen,
  ChangePassword: () => settings.ChangePasswordScreen,
  NotificationsSettings: () => settings.NotificationsSettingsScreen,
  ClearCache: () => settings.ClearCacheScreen,
  Support: () => support.SupportScreen,
  AddTicket: () => support.AddTicketScreen,
  Tickets: () => support.TicketsScreen,
  TicketDetails: () => support.TicketDetailsScreen,
};
