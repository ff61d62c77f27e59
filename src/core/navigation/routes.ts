import type { NavigationProp } from '@react-navigation/native';

export const RootStacks = {
  Splash: 'Splash',
  AuthStack: 'AuthStack',
  MainStack: 'MainStack',
  Update: 'Update',
  ImageGallery: 'ImageGallery',
  Maintenance: 'Maintenance',
} as const;

export const AuthStackScreens = {
  Welcome: 'Welcome',
  SignIn: 'SignIn',
  SignUp: 'SignUp',
  ForgotPassword: 'ForgotPasswordScreen',
  CheckYourEmail: 'CheckYourEmailScreen',
  NewPasswordSetting: 'NewPasswordSettingScreen',
  PasswordResetResult: 'PasswordResetResultScreen',
} as const;

export const BottomTabsScreens = {
  Home: 'HomeScreen',
  Funds: 'FundsScreen',
  Promotions: 'PromotionsScreen',
  CopyTrade: 'CopytradeScreen',
} as const;

/** The screens that a signed-in user reaches outside the bottom tabs. */
export const MainStackScreens = {
  PinAuth: 'PinAuthScreen',
  ConfirmOrNewPin: 'ConfirmOrNewPin',
  MainBottomTabs: 'MainBottomTabsScreen',
  Settings: 'SettingsScreen',
  ProfileSettings: 'ProfileSettingsScreen',
  ProfileInfo: 'ProfileInfoScreen',
  PersonalDetailsVerification: 'PersonalDetailsVerificationScreen',
  ProveIdentity: 'ProveIdentityScreen',
  ProveAddress: 'ProveAddressScreen',
  ProveQuestions: 'ProveQuestionsScreen',
  FaceVerification: 'FaceVerificationScreen',
  EditAccount: 'EditAccountScreen',
  AccountOverview: 'AccountOverviewScreen',
  PaymentHistory: 'PaymentHistoryScreen',
  PaymentHistoryDetails: 'PaymentHistoryDetailsScreen',
  TradesHistory: 'TradesHistoryScreen',
  OpenTrades: 'OpenTradesScreen',
  AddAccountType: 'AddAccountTypeScreen',
  AddAccount: 'AddAccountScreen',
  TradingAccounts: 'TradingAccountsScreen',
  ChangePassword: 'ChangePasswordScreen',
  NotificationsSettings: 'NotificationsSettingsScreen',
  Payment: 'PaymentScreen',
  ShareReferral: 'ShareReferralScreen',
  EmailSettings: 'EmailSettings',
  Partnership: 'PartnershipScreen',
  BonusDetails: 'BonusDetailsScreen',
  VoucherDetails: 'VoucherDetailsScreen',
  PaymentProcessingScreen: 'PaymentProcessingScreen',
  Support: 'SupportScreen',
  InternalTransfer: 'InternalTransfer',
  NotificationsList: 'NotificationsList',
  Terminal: 'TerminalScreen',
  StrategyDetails: 'StrategyDetailsScreen',
  ActiveStrategyDetails: 'ActiveStrategyDetailsScreen',
  CreateStrategy: 'CreateStrategyScreen',
  MyStrategyOverview: 'MyStrategyOverviewScreen',
  AnalysisDisclaimer: 'AnalysisDisclaimerScreen',
  AnalysisTabs: 'AnalysisTabsScreen',
  LoyaltyProgram: 'LoyaltyProgramScreen',
  MarketService: 'MarketServiceScreen',
  MarketGoods: 'MarketGoodsScreen',
  WalletHistory: 'WalletHistory',
  AdditionalKYC: 'AdditionalKYCScreen',
  Contests: 'ContestsScreen',
  ContestDetails: 'ContestDetailsScreen',
  JoinContest: 'JoinContestScreen',
  Tickets: 'TicketsScreen',
  TicketDetails: 'TicketDetailsScreen',
  AddTicket: 'AddTicketScreen',
  VoiceMessages: 'VoiceMessages',
  AddVoiceMessages: 'AddVoiceMessages',
  VoiceMessageDetails: 'VoiceMessageDetails',
  ClearCache: 'ClearCacheScreen',
  MyManager: 'MyManagerScreen',
  Calls: 'CallsScreen',
  SumSubVerification: 'SumSubVerificationScreen',
} as const;

/** Leaves a flow of the main stack for good: the user cannot go back to it. */
export const resetToMainBottomTabs = (
  navigation: Pick<NavigationProp<ReactNavigation.RootParamList>, 'reset'>,
  params?: ReactNavigation.RootParamList['MainBottomTabsScreen'],
) => navigation.reset({ index: 0, routes: [{ name: MainStackScreens.MainBottomTabs, params }] });
