import type { ComponentType } from 'react';
import type { MainStackScreens } from '@/core/navigation/routes';
import * as accounts from '@/features/accounts/screens';
import * as auth from '@/features/auth/screens';
import * as contests from '@/features/contests/screens';
import * as payments from '@/features/payments/screens';
import * as settings from '@/features/settings/screens';
import * as support from '@/features/support/screens';
import { BottomTabs } from './BottomTabs';
import { PlaceholderScreen } from './PlaceholderScreen';
import { TerminalWithTabs } from './TerminalWithTabs';

/** Payment details open in a sheet. */
type Route = Exclude<keyof typeof MainStackScreens, 'PaymentHistoryDetails'>;

/** What a signed-in person sees under each route. The first one is where every entry begins. */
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

  Payment: () => PlaceholderScreen,
  PaymentProcessingScreen: () => PlaceholderScreen,
  PaymentHistory: () => payments.PaymentHistoryScreen,
  InternalTransfer: () => PlaceholderScreen,

  PersonalDetailsVerification: () => PlaceholderScreen,
  ProveIdentity: () => PlaceholderScreen,
  ProveAddress: () => PlaceholderScreen,
  ProveQuestions: () => PlaceholderScreen,
  FaceVerification: () => PlaceholderScreen,
  SumSubVerification: () => PlaceholderScreen,
  AdditionalKYC: () => PlaceholderScreen,

  StrategyDetails: () => PlaceholderScreen,
  ActiveStrategyDetails: () => PlaceholderScreen,
  CreateStrategy: () => PlaceholderScreen,
  MyStrategyOverview: () => PlaceholderScreen,

  BonusDetails: () => PlaceholderScreen,
  VoucherDetails: () => PlaceholderScreen,
  LoyaltyProgram: () => PlaceholderScreen,
  MarketService: () => PlaceholderScreen,
  MarketGoods: () => PlaceholderScreen,

  Contests: () => contests.ContestsScreen,
  ContestDetails: () => contests.ContestDetailsScreen,
  JoinContest: () => contests.JoinContestScreen,

  ShareReferral: () => PlaceholderScreen,
  Partnership: () => PlaceholderScreen,
  WalletHistory: () => PlaceholderScreen,

  NotificationsList: () => PlaceholderScreen,
  VoiceMessages: () => PlaceholderScreen,
  AddVoiceMessages: () => PlaceholderScreen,
  VoiceMessageDetails: () => PlaceholderScreen,
  Calls: () => PlaceholderScreen,
  MyManager: () => PlaceholderScreen,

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
