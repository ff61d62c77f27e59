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
  /** Without a unit, a deposit goes to the first account that accepts it. */
  unit?: FinancialUnit;
  /** The place of the button that led here, for the analytics. */
  navigatedFrom: string;
  /** The bonus programme that is selected at first, if it is offered for the account. */
  bonusProgramId?: number;
  /** `strategyRisk`, `strategyPassword` and `partnerCode` belong to a deposit into a copy-trading strategy. */
  strategyRisk?: number;
  strategyPassword?: string;
  partnerCode?: string;
}

/** A page of a payment provider. It is opened by a form that submits itself or by a plain address. */
export interface PaymentRedirect {
  url: string;
  /** The payment goes into a strategy, so the user finds it among the investments and not in the payment history. */
  isInvestment?: boolean;
  /** The form's hidden fields. */
  params?: Record<string, unknown>;
  /** Default: "form". */
  redirectType?: 'form' | 'url';
  /** Default: "post". */
  method?: 'get' | 'post';
  /** Shown instead of the form that is built from `url`, `params` and `method`. */
  customFormHtml?: string;
  /** Whether files that the page offers are intercepted and saved. */
  allowFileDownloadInterception?: boolean;
  webviewOptions?: {
    /**
     * Scripts for the provider's page. `injectedJavaScript` runs when the page has loaded, the other one before its
     * content loads.
     */
    injectedJavaScript?: string;
    injectedJavaScriptBeforeContentLoaded?: string;
    /** Default: `true`. */
    javaScriptCanOpenWindowsAutomatically?: boolean;
    cacheEnabled?: boolean;
    sharedCookiesEnabled?: boolean;
    /** Called for the addresses that the screen itself would load. It can refuse them, but it cannot allow others. */
    onShouldStartLoadWithRequest?: (request: { url: string }) => boolean;
    /**
     * `onMessage` and `onFileDownload` are called after the screen has handled the message or the file itself.
     * Messages that only name a file to save are left out.
     */
    onMessage?: (message: { data: string }) => void;
    onFileDownload?: (file: { downloadUrl: string }) => void;
  };
}

/** The parameters of the routes that take any. All other routes take none. */
interface MainStackParameters {
  MainBottomTabs: NavigatorScreenParams<BottomTabsParams> | undefined;
  ConfirmOrNewPin: { confirmOnly?: boolean } | undefined;
  ProfileSettings: { isReturnFromPinChange?: boolean; isReturnFromPinConfirm?: boolean } | undefined;
  /** Without `type`, both the name and the passwords can be changed. */
  EditAccount: { id: number; type?: 'name' | 'password' };
  AccountOverview: { unit: FinancialUnit };
  /** Without `unit`, the screen shows the whole history. */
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
  /** Both values come from the link in the recovery mail. */
  NewPasswordSetting: { id: string; secret: string };
  PasswordResetResult: { status: 'success' | 'error' };
}

interface RootStackParameters {
  AuthStack: NavigatorScreenParams<AuthStackParams> | undefined;
  MainStack: NavigatorScreenParams<MainStackParams> | undefined;
  ImageGallery: { images: string[] };
}

/** The parameters by route name, in the form that navigators require. */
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
    /**
     * Contains every route, because `navigate` also reaches the screens of nested navigators. React Navigation 7.5
     * only does so with `navigationInChildEnabled`, see `AppNavigation.tsx`.
     */
    interface RootParamList extends EveryRoute {}
  }
}

type EveryParameters = RootStackParameters & MainStackParameters & BottomTabsParameters & AuthStackParameters;

/**
 * Returns the parameters of the screen that renders the caller: `useParams('EditAccount').id`. The route's name only
 * selects their type.
 */
export function useParams<Route extends keyof EveryParameters>(_route: Route) {
  // All parameters of a route that can be opened without parameters are optional.
  return (useRoute().params ?? {}) as NonNullable<EveryParameters[Route]>;
}
