import { act, fireEvent, screen, waitFor } from '@testing-library/react-native/pure';
import type { api as Api } from '@/api';
import type {
  AuthStackParams,
  BottomTabsParams,
  MainStackParams,
  RootStackParams,
} from '@/core/navigation/params';
import { CARLA } from '../../preview/backend/areas/calls';
import { CLEO } from '../../preview/backend/areas/contests';
import { ILSE, MATEUS } from '../../preview/backend/areas/copy-trading';
import { BOT_TOKEN, PETRA } from '../../preview/backend/areas/partnership';
import { deposit, listFirst } from '../../preview/backend/areas/payments/movements';
import { KOFI, PROVIDER_CODE, ZURI } from '../../preview/backend/areas/payments/providers';
import { LENA } from '../../preview/backend/areas/rewards/loyalty';
import { LADDER, NEXT_SEASON } from '../../preview/backend/areas/rewards/programmes';
import { AIKO, EDDA, OMAR, REMY, verifyBy } from '../../preview/backend/areas/verification';
import { WANDA } from '../../preview/backend/areas/voice-messages';
import { walletOf } from '../../preview/backend/people';
import { NICO, PAULA, VERA } from '../../preview/backend/startingPeople';
import type { World } from '../../preview/backend/world';
import { callWire } from './callWire';

type Params = AuthStackParams & BottomTabsParams & MainStackParams & RootStackParams;

/** Routes that the walk passes on its way to others, or that have no screen of their own. */
type Passed = 'Splash' | 'AuthStack' | 'MainStack' | 'MainBottomTabsScreen' | 'PaymentHistoryDetailsScreen';

type Route = Exclude<keyof Params, Passed>;

export const SOON = { timeout: 30_000 };

/** Includes what lies below a sheet, which is hidden from screen readers. */
export const BELOW_TOO = { includeHiddenElements: true };

export interface Visit<Given = object | undefined> {
  /** The email address of the signed-in user. Default: Vera's. With `null`, nobody is signed in. */
  as?: string | null;
  /** Prepares the backend, which all visits share. */
  given?: (world: World) => void;
  params?: (api: typeof Api) => Given | Promise<Given>;
  /** The texts or labels to press, one after another: tabs, buttons that open a sheet, the next step of a form. */
  presses?: (string | RegExp)[];
  /** Further steps, after `presses`. */
  after?: (settle: () => Promise<void>) => Promise<void>;
}

/** `params` is required if the route's parameters are. */
type VisitOf<Given> = Visit<Given> & (undefined extends Given ? unknown : { params: unknown });

function first<Item>(list: readonly Item[] | { items: readonly Item[] }): Item {
  const [item] = 'items' in list ? list.items : list;
  if (!item) throw new Error('The backend has no record to open the route with.');
  return item;
}

const account = async (api: typeof Api) => first(await api.user.meta.account.getAll());
const wallet = async (api: typeof Api) => first(await api.user.wallet.getAll());
async function type(label: string, text: string) {
  const field = await screen.findByLabelText(label);
  fireEvent.changeText(field, text);
  // The cells of a code listen to `onChange` instead. For any other field, `fireEvent` would call the `onChange` of a
  // parent component.
  if (field.props.onChange) fireEvent(field, 'change', { nativeEvent: { text } });
}

const ALL_TIME = { from: '2000-01-01T00:00:00Z', to: '2100-01-01T00:00:00Z' };

/** How each route is opened, in one or several ways. */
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
  HomeScreen: [
    {},
    { as: NICO },
    // Paula has to complete her registration first, and the form for it covers the page.
    { as: PAULA, after: async () => expect(screen.queryByText('Total Funds')).toBeNull() },
  ],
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
    // react-native-webview 13.16 also reports `loadingStart` when a loaded page changes its history, and no end
    // follows. The spinner must not come back.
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
    {
      params: async (api) => ({ type: 'deposit', unit: await account(api), navigatedFrom: 'Home' }),
      presses: ['Bank card', 'Next', /^Bonus, /],
    },
    {
      params: async (api) => ({ type: 'withdrawal', unit: await wallet(api), navigatedFrom: 'Home' }),
      presses: ['Payment channels breakdown', 'HappyPay', 'Next', /^Bank name, /],
    },
    {
      given: (world) => {
        const vera = world.person(VERA);
        deposit(vera, 'Payport', walletOf(vera), { amountFrom: 1000, pspCurrency: 'EGP', extra: {} });
      },
      params: async (api) => ({ type: 'withdrawal', unit: await wallet(api), navigatedFrom: 'Home' }),
      presses: ['Payport', 'Next', 'open invoice'],
    },
    {
      params: async (api) => ({ type: 'deposit', unit: await wallet(api), navigatedFrom: 'Home' }),
      after: async (settle) => {
        for (const more of screen.getAllByText('Show more')) fireEvent.press(more);
        for (const words of ['Brimora Depository', 'Next']) fireEvent.press(await screen.findByText(words));
        await type('Amount to deposit', '8000');
        await settle();
        fireEvent.press(screen.getByText('Summary'));
        await screen.findByText('Or scan QR code');
      },
    },
    {
      as: ZURI,
      given: (world) => listFirst(world, 'GlobxPay'),
      params: async (api) => ({ type: 'deposit', unit: await wallet(api), navigatedFrom: 'Home' }),
      presses: ['GlobxPay', 'Next', /^Nationality, /],
    },
    {
      as: KOFI,
      given: (world) => listFirst(world, 'KoraPayV2GhanaMobileMoney'),
      params: async (api) => ({ type: 'deposit', unit: await wallet(api), navigatedFrom: 'Home' }),
      presses: ['KoraPay V2 Ghana', 'Next'],
      after: async (settle) => {
        const steps = [
          ['Amount to deposit', '1500'],
          ['Phone number', '233231234567'],
          ['Summary'],
          ['Complete'],
          ['Enter Code, 1/6', PROVIDER_CODE],
          ['Verify'],
          ['I have already entered my PIN'],
        ] as const;
        for (const [words, typed] of steps) {
          if (typed) await type(words, typed);
          else fireEvent.press(await screen.findByText(words));
          await settle();
        }
        await screen.findByText('Return to deposit methods');
      },
    },
  ],
  PaymentProcessingScreen: {
    params: () => ({ url: 'https://provider.example/pay', redirectType: 'url' }),
    // The checkout changes its history without loading another page, so no `loadingFinish` follows. The spinner must
    // not stay.
    after: async (settle) => {
      const page = screen.UNSAFE_root.find(({ type }) => String(type) === 'RNCWebView');
      const nativeEvent = { url: 'https://provider.example/pay/card', loading: true, progress: 1 };
      for (const event of ['loadingFinish', 'loadingStart', 'loadingProgress']) {
        fireEvent(page, event, { nativeEvent });
        await settle();
      }
      expect(screen.root.findAll(({ type }) => String(type) === 'ActivityIndicator')).toHaveLength(0);
    },
  },
  PaymentHistoryScreen: {},
  InternalTransfer: {},

  // Verification
  PersonalDetailsVerificationScreen: {
    as: NICO,
    presses: ['Next'],
    after: async (settle) => {
      fireEvent.changeText(await screen.findByPlaceholderText('Phone Number'), '7400654321');
      await settle();
      fireEvent.press(screen.getByText('Next'));
      await screen.findByText('Didn’t receive a code?');
      await settle();
    },
  },
  ProveIdentityScreen: [
    { as: REMY, presses: ['Document', 'Press to upload', 'Show Passport example'] },
    { as: AIKO, presses: ['Driving License'] },
  ],
  ProveAddressScreen: { as: NICO, presses: ['Utility Bill'] },
  ProveQuestionsScreen: { as: NICO, presses: ['Savings', 'Other'] },
  FaceVerificationScreen: {
    as: AIKO,
    given: (world) => verifyBy(world.person(AIKO), { flow: 'kycForBonus' }),
    presses: ['Take a selfie', 'File uploaded successfully', 'Submit', 'Processing the image'],
  },
  SumSubVerificationScreen: {
    as: OMAR,
    presses: ['Retry Verification', /^Verification could not be started/],
  },
  AdditionalKYCScreen: { as: EDDA, presses: ['1. Proof of identity', 'Passport'] },

  // Copy trading
  CopytradeScreen: [
    { presses: ['Sort by'] },
    ...[2, 4].map((targetTabId) => ({ as: ILSE, params: () => ({ targetTabId }) })),
    { as: MATEUS, params: () => ({ targetTabId: 3 }) },
  ],
  StrategyDetailsScreen: {
    presses: ['Connect to strategy'],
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
    as: ILSE,
    presses: ['Share strategy', 'Disconnect'],
    params: async (api) => ({ strategy: first(await api.user.ct.investor.getAll()) }),
  },
  CreateStrategyScreen: { presses: [/^Trading Account/] },
  MyStrategyOverviewScreen: {
    as: MATEUS,
    presses: ['Commission', 'Investors', 'Settings', /^Password Description/],
    params: async (api) => ({ strategy: first(await api.user.ct.manager.getAll()) }),
  },

  // Bonuses, loyalty and market
  PromotionsScreen: { as: LENA, presses: ['Help', 'Archived'] },
  BonusDetailsScreen: [LADDER, NEXT_SEASON].map((bonusProgram) => ({
    as: LENA,
    params: () => ({ bonus: { status: 'active', bonusProgram } }),
  })),
  VoucherDetailsScreen: {
    as: LENA,
    params: async (api) => {
      await api.user.bonus.applyPromoCode('VOUCHER50', true, undefined);
      return { bonus: first(await api.user.bonus.program.getRange({ statuses: ['active'] })) };
    },
  },
  LoyaltyProgramScreen: [
    { as: LENA, presses: ['Claim'] },
    { as: LENA, presses: ['Coins History', 'How it works', 'FAQ'] },
    {
      as: LENA,
      params: () => ({ mainActiveTab: 'market' }),
      presses: ['Goods', 'Orders History', 'Open details'],
    },
  ],
  MarketServiceScreen: {
    as: LENA,
    params: async (api) => ({ service: first(await api.user.lp.services.getRange(0, 1)) }),
    presses: ['Buy'],
  },
  MarketGoodsScreen: {
    as: LENA,
    params: async (api) => ({ good: first(await api.user.lp.goods.getRange(0, 1)) }),
    presses: ['Preview 3', 'Play the video'],
  },

  // Contests
  ContestsScreen: [
    { as: CLEO, presses: ['My Rewards', 'How it works?', 'FAQ', 'Who can join a contest?'] },
    { as: CLEO, presses: ['My Contests', 'Edit'] },
  ],
  ContestDetailsScreen: { as: CLEO, params: () => ({ id: 3 }), presses: ['Leave Contest'] },
  JoinContestScreen: [
    { params: () => ({ id: 1 }), presses: ['Show more', 'Join'] },
    { as: CLEO, params: () => ({ id: 5 }), presses: ['Share Contest'] },
  ],

  // Partnership
  ShareReferralScreen: { as: PETRA },
  PartnershipScreen: [
    {},
    { as: PETRA, presses: ['Today', 'All Period', /^[\d,.]+ Lots$/, 'Show 10'] },
    { as: PETRA, presses: ['Learn More', /^\w{3}, [\d.]+ lots$/, 'How it works?'] },
    { as: PETRA, presses: ['Withdraw to Wallet'] },
    { as: PETRA, presses: ['Get script', 'English'] },
    {
      as: PETRA,
      after: async (settle) => {
        fireEvent.press(first(screen.getAllByText('Get script')));
        await settle();
        await screen.findByText(/^<iframe /);
      },
    },
    {
      as: PETRA,
      presses: ['Create Telegram Bot'],
      after: async (settle) => {
        fireEvent.changeText(screen.getByPlaceholderText('Enter bot token'), BOT_TOKEN);
        for (const words of ['Check', 'Save']) {
          fireEvent.press(screen.getByText(words));
          await settle();
        }
        fireEvent.press(await screen.findByLabelText('Deactivate bot', BELOW_TOO));
        await settle();
      },
    },
  ],
  WalletHistory: [{}, { as: PETRA, presses: ['This month', 'Custom', 'All Commissions'] }],

  // Inbox and voice messages
  NotificationsList: [
    { presses: ['Trading hours over the holidays'] },
    {
      params: () => ({ openVoiceMessages: true }),
      presses: ['Gold before the rate decision', 'Download', 'Play', 'Pause', /^Date range/],
    },
  ],
  VoiceMessages: [
    { as: WANDA, presses: ['Send for review'] },
    { as: WANDA, presses: ['All'] },
  ],
  AddVoiceMessages: [
    { as: WANDA, presses: ['Select languages', 'My Clients', 'Select clients', 'Partners', 'Level 1'] },
    {
      as: WANDA,
      after: async (settle) => {
        for (const label of ['Tap to start recording', 'Tap to stop recording', 'Play', 'Keep recording']) {
          fireEvent.press(await screen.findByLabelText(label, {}, SOON));
          await settle();
          // The recorder returns a file only after its minimum duration.
          if (label === 'Tap to start recording')
            await act(() => new Promise((done) => setTimeout(done, 1300)));
        }
        await screen.findByText('Delete', {}, SOON);
      },
    },
  ],
  VoiceMessageDetails: [
    { as: WANDA, params: () => ({ id: 5 }) },
    { as: WANDA, params: () => ({ id: 2 }) },
  ],

  // Calls
  CallsScreen: {
    as: CARLA,
    presses: ['Call History'],
    // The layers of a call, rendered from what the real @stream-io/video-react-native-sdk makes of the service's
    // events.
    after: async (settle) => {
      const see = async (words: string) => {
        const found = await screen.findByText(words, {}, SOON);
        await settle();
        return found;
      };
      callWire.tell('call.ring');
      await see('Incoming call');
      callWire.tell('call.missed');
      fireEvent.press(await see('Call Back'));
      fireEvent.press(await see('Hang up'));
      await settle();
      await waitFor(() => expect(callWire.requests.at(-1)?.path).toMatch(/mark_ended$/), SOON);
    },
  },
  MyManagerScreen: { as: CARLA },

  // Settings and support
  SettingsScreen: {},
  ProfileSettingsScreen: { presses: ['Manage PIN'] },
  ProfileInfoScreen: { presses: ['Shipping Address'] },
  EmailSettings: { presses: ['Identity'] },
  ChangePasswordScreen: {},
  NotificationsSettingsScreen: {
    presses: ['Copy trading', 'Default'],
    params: async (api) => ({ userId: (await api.def.user.user.getCurrentUserInfo()).id }),
  },
  ClearCacheScreen: {},
  SupportScreen: {},
  AddTicketScreen: {},
  TicketsScreen: [{}, { as: 'theo@brimora.example', presses: ['All'] }],
  TicketDetailsScreen: {
    as: 'theo@brimora.example',
    presses: ['Attach to comment', 'Close ticket'],
    params: async (api) => ({
      id: first(await api.user.ticket.getRange(0, 1, { search: '', ...ALL_TIME })).id,
    }),
  },
};
