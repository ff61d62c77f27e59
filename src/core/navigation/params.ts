import { type NavigatorScreenParams, useRoute } from '@react-navigation/native';
import type {
  BonusProgramToUser,
  CtInvestor,
  CtManagerStrategy,
  CtStrategy,
  LpGood,
  LpService,
  MetaAccount,
  MetaAccountType,
} from '@/api';
import type { FinancialUnit } from '@/core/units/units';
import type { AuthStackScreens, BottomTabsScreens, MainStackScreens, RootStacks } from './routes';

export interface PaymentRouteParams {
  type: 'deposit' | 'withdrawal';
  /** A deposit without one goes to the first account that takes it. */
  unit?: FinancialUnit;
  /** Names the place of the button, for the analytics. */
  navigatedFrom: string;
  /** The bonus programme that a deposit starts with, when it is on offer for the account. */
  bonusProgramId?: number;
  /** Of a deposit into a strategy. */
  strategyRisk?: number;
  strategyPassword?: string;
  partnerCode?: string;
}

/** A page of a payment provider: a form that posts itself there, or a plain address. */
export interface PaymentRedirect {
  url: string;
  /** The form's hidden fields. */
  params?: Record<string, unknown>;
  /** "form" unless given. */
  redirectType?: 'form' | 'url';
  /** "post" unless given. */
  method?: 'get' | 'post';
  /** Shown in place of the form built from the parts above. */
  customFormHtml?: string;
  /** Files that the page offers are caught and saved. */
  allowFileDownloadInterception?: boolean;
  webviewOptions?: {
    /** Scripts of the provider, run when a page has loaded and before its content. */
    injectedJavaScript?: string;
    injectedJavaScriptBeforeContentLoaded?: string;
    /** On unless switched off. */
    javaScriptCanOpenWindowsAutomatically?: boolean;
    cacheEnabled?: boolean;
    sharedCookiesEnabled?: boolean;
    /** Asked about the addresses that the screen would let the page load: it can refuse more, never allow more. */
    onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
    /** Told after the screen has dealt with the message or the file. */
    onMessage?: (message: { data: string }) => void;
    onFileDownload?: (file: { downloadUrl: string }) => void;
  };
}

/** The routes that take parameters; all others take none. */
interface MainStackParameters {
  MainBottomTabs: NavigatorScreenParams<BottomTabsParams> | undefined;
  ConfirmOrNewPin: { confirmOnly?: boolean } | undefined;
  ProfileSettings: { isReturnFromPinChange?: boolean; isReturnFromPinConfirm?: boolean } | undefined;
  /** Without `type` both the name and the passwords can be changed. */
  EditAccount: { id: number; type?: 'name' | 'password' };
  AccountOverview: { unit: FinancialUnit };
  /** Without a unit the whole history. */
  PaymentHistory: { unit?: FinancialUnit } | undefined;
  TradesHistory: { unit: MetaAccount };
  OpenTrades: { unit: MetaAccount };
  AddAccount: { accountType: MetaAccountType };
  NotificationsSettings: { userId: number };
  Payment: PaymentRouteParams;
  PaymentProcessingScreen: PaymentRedirect;
  BonusDetails: { bonus: BonusProgramToUser };
  VoucherDetails: { bonus: BonusProgramToUser };
  InternalTransfer: { unit?: FinancialUnit } | undefined;
  NotificationsList: { openVoiceMessages?: boolean } | undefined;
  Terminal: { login: number; server: string };
  StrategyDetails: { strategy: CtStrategy; isManager?: boolean };
  ActiveStrategyDetails: { strategy: CtInvestor };
  MyStrategyOverview: { strategy: CtManagerStrategy };
  LoyaltyProgram: { mainActiveTab?: 'achievements' | 'market'; marketActiveTabNumber?: number } | undefined;
  MarketService: { service: LpService };
  MarketGoods: { good: LpGood };
  ContestDetails: { id: number; title?: string; login?: string };
  JoinContest: { id: number };
  TicketDetails: { id: number };
  VoiceMessageDetails: { id: number; partnerLevels?: { level: number; count: number }[] };
}

interface BottomTabsParameters {
  Home: { accountKind?: 'real' | 'demo' } | undefined;
  CopyTrade: { targetTabId?: number } | undefined;
}

interface AuthStackParameters {
  CheckYourEmail: { email: string };
  /** As the link of the recovery mail gives them. */
  NewPasswordSetting: { id: string; secret: string };
  PasswordResetResult: { status: 'success' | 'error' };
}

interface RootStackParameters {
  AuthStack: NavigatorScreenParams<AuthStackParams> | undefined;
  MainStack: NavigatorScreenParams<MainStackParams> | undefined;
  ImageGallery: { images: string[] };
}

/** The parameters by route name, as a navigator wants them. */
type ByName<Routes extends Record<string, string>, Parameters> = {
  [Key in keyof Routes as Routes[Key]]: Key extends keyof Parameters ? Parameters[Key] : undefined;
};

export type MainStackParams = ByName<typeof MainStackScreens, MainStackParameters>;
export type BottomTabsParams = ByName<typeof BottomTabsScreens, BottomTabsParameters>;
export type AuthStackParams = ByName<typeof AuthStackScreens, AuthStackParameters>;
export type RootStackParams = ByName<typeof RootStacks, RootStackParameters>;

type EveryRoute = RootStackParams & MainStackParams & BottomTabsParams & AuthStackParams;

declare global {
  namespace ReactNavigation {
    /** Actions reach nested navigators, so `useNavigation()` knows every route. */
    interface RootParamList extends EveryRoute {}
  }
}

type EveryParameters = RootStackParameters & MainStackParameters & BottomTabsParameters & AuthStackParameters;

/** The parameters of the screen that the caller stands on: `useParams('EditAccount').id`. */
export function useParams<Route extends keyof EveryParameters>(_route: Route) {
  // A route that may be opened without parameters has optional ones only.
  return (useRoute().params ?? {}) as NonNullable<EveryParameters[Route]>;
}
