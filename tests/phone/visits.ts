import { fireEvent, screen } from '@testing-library/react-native/pure';
import type { api as Api } from '@/api';
import type {
  AuthStackParams,
  BottomTabsParams,
  MainStackParams,
  RootStackParams,
} from '@/core/navigation/params';
import { CLEO } from '../../preview/backend/areas/contests';
import { NICO, VERA } from '../../preview/backend/startingPeople';
import type { World } from '../../preview/backend/world';

type Params = AuthStackParams & BottomTabsParams & MainStackParams & RootStackParams;

/** Passed on the way in, or no screens of their own. */
type Passed = 'Splash' | 'AuthStack' | 'MainStack' | 'MainBottomTabsScreen' | 'PaymentHistoryDetailsScreen';

export type Route = Exclude<keyof Params, Passed>;

export interface Visit<Given = object | undefined> {
  /** Whose phone it is: Vera's unless given, and with `null` nobody is signed in. */
  as?: string | null;
  /** Prepares the backend. All visits share one. */
  given?: (world: World) => void;
  params?: (api: typeof Api) => Given | Promise<Given>;
  /** Words to press on the screen, one after the other: tabs, what opens a sheet, a form's next step. */
  presses?: (string | RegExp)[];
  /** Goes on from there. */
  after?: (settle: () => Promise<void>) => Promise<void>;
}

/** A route that needs parameters is given them. */
type VisitOf<Given> = Visit<Given> & (undefined extends Given ? unknown : { params: unknown });

function first<Item>(list: readonly Item[] | { items: readonly Item[] }): Item {
  const [item] = 'items' in list ? list.items : list;
  if (!item) throw new Error('The backend has no record to open the route with.');
  return item;
}

const account = async (api: typeof Api) => first(await api.user.meta.account.getAll());
const wallet = async (api: typeof Api) => first(await api.user.wallet.getAll());
const bonus = async (api: typeof Api) => first(await api.user.bonus.program.getRange({ statuses: [] }));
const ALL_TIME = { from: '2000-01-01T00:00:00Z', to: '2100-01-01T00:00:00Z' };

/** How each route is opened, once or in several ways. */
export const visits: { [Name in Route]: VisitOf<Params[Name]> | VisitOf<Params[Name]>[] } = {
  Welcome: { as: null },
  SignIn: { as: null },
  SignUp: { as: null },
  ForgotPasswordScreen: { as: null },
  CheckYourEmailScreen: { as: null, params: () => ({ email: VERA }) },
  NewPasswordSettingScreen: { as: null, params: () => ({ id: '1', secret: 'secret' }) },
  PasswordResetResultScreen: { as: null, params: () => ({ status: 'success' }) },
  Update: { as: null },
  Maintenance: { as: null },
  ImageGallery: { params: () => ({ images: ['https://brimora.example/picture.png'] }) },
  PinAuthScreen: {},
  ConfirmOrNewPin: {},

  // Accounts
  HomeScreen: [{}, { as: NICO }],
  FundsScreen: {},
  AccountOverviewScreen: [
    { params: async (api) => ({ unit: await account(api) }) },
    { params: async (api) => ({ unit: await wallet(api) }) },
  ],
  TradesHistoryScreen: { params: async (api) => ({ unit: await account(api) }) },
  OpenTradesScreen: { params: async (api) => ({ unit: await account(api) }) },
  EditAccountScreen: { params: async (api) => ({ id: (await account(api)).id }) },
  AddAccountTypeScreen: {},
  AddAccountScreen: {
    params: async (api) => ({ accountType: first((await api.user.meta.getInfo()).accountTypes) }),
  },
  TradingAccountsScreen: {},
  TerminalScreen: {
    params: async (api) => ({ login: (await account(api)).login, server: 'BrimoraIntl-Live2' }),
    // The page is there, and then changes its history: no spinner may come back.
    after: async (settle) => {
      const page = screen.UNSAFE_root.find(({ type }) => String(type) === 'RNCWebView');
      for (const event of ['loadingStart', 'loadingFinish', 'loadingStart']) {
        fireEvent(page, event, { nativeEvent: { url: 'https://terminal.example' } });
        await settle();
      }
      expect(screen.root.findAll(({ type }) => String(type) === 'ActivityIndicator')).toHaveLength(0);
    },
  },
  AnalysisDisclaimerScreen: {},
  AnalysisTabsScreen: {},

  // Payments
  PaymentScreen: [
    { params: async (api) => ({ type: 'deposit', unit: await account(api), navigatedFrom: 'Home' }) },
    { params: async (api) => ({ type: 'withdrawal', unit: await wallet(api), navigatedFrom: 'Home' }) },
  ],
  PaymentProcessingScreen: { params: () => ({ url: 'https://provider.example/pay', redirectType: 'url' }) },
  PaymentHistoryScreen: {},
  InternalTransfer: {},

  // Verification
  PersonalDetailsVerificationScreen: { as: NICO },
  ProveIdentityScreen: { as: NICO },
  ProveAddressScreen: { as: NICO },
  ProveQuestionsScreen: { as: NICO },
  FaceVerificationScreen: { as: NICO },
  SumSubVerificationScreen: { as: NICO },
  AdditionalKYCScreen: {},

  // Copy trading
  CopytradeScreen: {},
  StrategyDetailsScreen: {
    params: async (api) => ({
      strategy: first(
        await api.user.ct.rating.getRange(0, 1, {
          conditions: { name: '' },
          orderBy: 'cache.rating',
          direction: 'desc',
        }),
      ),
    }),
  },
  ActiveStrategyDetailsScreen: {
    params: async (api) => ({ strategy: first(await api.user.ct.investor.getAll()) }),
  },
  CreateStrategyScreen: {},
  MyStrategyOverviewScreen: {
    params: async (api) => ({ strategy: first(await api.user.ct.manager.getAll()) }),
  },

  // Bonuses, loyalty and market
  PromotionsScreen: {},
  BonusDetailsScreen: { params: async (api) => ({ bonus: await bonus(api) }) },
  VoucherDetailsScreen: { params: async (api) => ({ bonus: await bonus(api) }) },
  LoyaltyProgramScreen: [{}, { params: () => ({ mainActiveTab: 'market' }) }],
  MarketServiceScreen: {
    params: async (api) => ({ service: first(await api.user.lp.services.getRange(0, 1)) }),
  },
  MarketGoodsScreen: { params: async (api) => ({ good: first(await api.user.lp.goods.getRange(0, 1)) }) },

  // Contests
  ContestsScreen: { as: CLEO, presses: ['My Contests', 'My Rewards', 'How it works?'] },
  ContestDetailsScreen: { as: CLEO, params: () => ({ id: 3 }), presses: ['Leave Contest'] },
  JoinContestScreen: { params: () => ({ id: 1 }) },

  // Partnership
  ShareReferralScreen: {},
  PartnershipScreen: {},
  WalletHistory: {},

  // Inbox and voice messages
  NotificationsList: [{}, { params: () => ({ openVoiceMessages: true }) }],
  VoiceMessages: {},
  AddVoiceMessages: {},
  VoiceMessageDetails: {
    params: async (api) => ({ id: first(await api.user.voice.getRange({ skip: 0, take: 1 })).id }),
  },

  // Calls
  CallsScreen: {},
  MyManagerScreen: {},

  // Settings and support
  SettingsScreen: {},
  ProfileSettingsScreen: { presses: ['Manage PIN'] },
  ProfileInfoScreen: { presses: ['Shipping Address'] },
  EmailSettings: {},
  ChangePasswordScreen: {},
  NotificationsSettingsScreen: {
    params: async (api) => ({ userId: (await api.def.user.user.getCurrentUserInfo()).id }),
  },
  ClearCacheScreen: {},
  SupportScreen: {},
  AddTicketScreen: {},
  TicketsScreen: [{}, { as: 'theo@brimora.example' }],
  TicketDetailsScreen: {
    as: 'theo@brimora.example',
    params: async (api) => ({
      id: first(await api.user.ticket.getRange(0, 1, { search: '', ...ALL_TIME })).id,
    }),
  },
};
