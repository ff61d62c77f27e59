import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { Psp, UserInfo, Wallet } from '@/api';
import { env } from '@/core/env';
import { queryClient } from '@/core/http/queryClient';
import { scriptBackend } from '@/core/http/scriptedBackend';
import { setUser } from '@/core/stores/userInfo';
import { getDefaultPspCurrency } from '@/ui/constants';
import { inApp } from '@/ui/inApp';
import { PaymentsScreen } from '../wizard/PaymentsScreen';
import { paymentSystems } from './paymentSystems';
import { bankCards } from './testCases/bankCards';
import { type Case, type Entry, enter, PAGE } from './testCases/case';
import { crypto } from './testCases/crypto';
import { eWallets } from './testCases/eWallets';
import { localBanks } from './testCases/localBanks';
import { localDepositors } from './testCases/localDepositors';
import { mobileMoney } from './testCases/mobileMoney';

jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
// Nothing scrolls in this environment, so the list has to render all rows at once.
jest.mock('@gorhom/bottom-sheet', () => {
  const sheets = jest.requireActual('@gorhom/bottom-sheet');
  const Whole = (list: object) => <sheets.BottomSheetFlatList {...list} initialNumToRender={1000} />;
  return { ...sheets, __esModule: true, BottomSheetFlatList: Whole };
});
// One method does not take withdrawals at a certain time of day.
jest.mock('@/core/dates/now', () => ({
  ...jest.requireActual('@/core/dates/now'),
  isNowInsideDayTimeRange: () => false,
}));
const mockProof = { fileName: 'proof.png', type: 'image/png', data: 'AAAA' };
jest.mock('@/core/files/pickPhoto', () => ({
  pickPhoto: async () => ({ file: mockProof, size: 3, uri: 'data:,' }),
}));

const Stack = createNativeStackNavigator();
const navigation = createNavigationContainerRef();
const Page = () => null;

Object.assign(env, { PERFECT_MONEY_CHECKOUT_URL: PAGE, VIRTUAL_PAY_CHECKOUT_URL: PAGE });
afterEach(() => queryClient.clear());

function start(key: string, { type, psp: own, phone, backend, saved = [], response = {} }: Case) {
  const money = { balance: 500, balanceInUsd: 500, available: 500, availableInUsd: 500, currency: 'USD' };
  const unit: Wallet = { id: 1, type: key === 'BrimoraInternal' ? 'brimoraInternal' : 'primary', ...money };
  const psp: Psp = {
    id: 9,
    type: key,
    name: key,
    displayName: 'The method',
    category: { displayName: 'Banks', color: '#000', order: 0, showNotification: false },
    currencies: { USD: getDefaultPspCurrency(0) },
    params: {},
    isDepositAllowed: true,
    isWithdrawalAllowed: true,
    needWithdrawalBankApproval: false,
    ...own,
  };
  // The wizard reads only these fields of the user.
  const person = { firstName: 'Ann', lastName: 'Lee', email: 'ann@lee.example', phone };
  setUser({ ...person, status: 'verified', confirmation: { profile: true } } as UserInfo);

  const answers: Record<string, unknown> = {
    'user.rights.get': { canDeposit: true, canWithdraw: true },
    'user.wallet.getAll': [unit],
    'user.meta.account.getAll': [],
    'user.psp.getAll': [psp],
    'user.psp.getConversionRates': { rates: {} },
    'user.funds.getWithdrawalBreakdown': { Banks: 500 },
    'user.funds.getWithdrawalBankAccounts': saved.map((record) => ({ params: JSON.stringify(record) })),
    'user.funds.generateOtp': { id: 3, secret: 's' },
    'user.funds.fromPspToWallet': response,
    'user.funds.fromWalletToPsp': response,
    ...backend,
  };
  const requests = scriptBackend(({ path }) => ({ body: answers[path.replace('/api.', '')] ?? {} }));
  render(
    inApp(
      <NavigationContainer ref={navigation}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="PaymentScreen" component={PaymentsScreen} initialParams={{ type, unit }} />
          <Stack.Screen name="PaymentProcessingScreen" component={Page} />
        </Stack.Navigator>
      </NavigationContainer>,
    ),
  );
  return requests;
}

const isHeld = (words: HTMLElement) => !!words.closest('[aria-disabled="true"]');
/** A part of a text is selectable if the whole text is. */
const isSelectable = (words: HTMLElement) =>
  [words, words.parentElement].some((text) => text && getComputedStyle(text).userSelect === 'text');

async function press(find: () => HTMLElement) {
  await waitFor(() => expect(isHeld(find())).toBe(false));
  fireEvent.click(find());
}

const words = (text: string) => () => screen.getByText(text);

async function fill({ label, text, option = '' }: Entry) {
  if (text !== undefined) {
    const input = await screen.findByLabelText(label);
    expect(input.hasAttribute('readonly')).toBe(false);
    fireEvent.change(input, { target: { value: text } });
    return;
  }
  await press(
    () => screen.queryByLabelText((name) => name.startsWith(`${label}, `)) ?? screen.getByText(label),
  );
  await press(() => screen.getAllByLabelText(option).at(-1) ?? document.body);
}

/** Returns the texts of the summary between the row `first` and the row `last`. */
function linesBetween(first: RegExp, last: RegExp) {
  const texts = screen.getAllByText(/./, { ignore: 'style, [aria-hidden]' }).map((text) => text.textContent);
  const placeOf = (line: RegExp) => texts.findIndex((text) => line.test(text));
  return texts.slice(placeOf(first) + 2, placeOf(last));
}

const ways = [
  ...bankCards,
  ...crypto,
  ...eWallets,
  ...localBanks,
  ...localDepositors,
  ...mobileMoney,
].flatMap((way) => way.keys.map((key) => [key, way.type, way.about ?? '', way] as const));

test('every direction of every method has a test case', () => {
  const directions = Object.entries(paymentSystems).flatMap(([key, system = {}]) =>
    Object.entries(system).flatMap(([type, steps]) => (steps && key !== 'Wallet' ? [`${key} ${type}`] : [])),
  );
  expect(new Set(ways.map(([key, type]) => `${key} ${type}`))).toEqual(new Set(directions));
});

test.each(ways)('%s %s %s', async (key, type, _, way) => {
  const isDeposit = type === 'deposit';
  const requests = start(key, way);
  await press(words('The method'));
  await press(words('Next'));
  await fill(enter(isDeposit ? 'Amount to deposit' : 'Amount to withdraw', '100'));
  for (const entry of way.fill ?? []) {
    await fill(entry);
    if (!entry.refused) continue;
    await screen.findByText(entry.refused);
    expect(isHeld(screen.getByText('Summary'))).toBe(true);
  }

  // Goes back to the amount step and forward again. The entries must be kept.
  await press(words('Summary'));
  await press(words('Specify the amount'));
  await press(words('Summary'));
  expect(linesBetween(/ fees$/, /^Will be /)).toEqual(Object.entries(way.rows ?? {}).flat());
  if (way.underTotal) expect(linesBetween(/^Will be /, /^Please transfer /)).toEqual(way.underTotal);
  if (way.proof) await act(async () => fireEvent.click(screen.getByText('Click to upload')));

  await press(words('Complete'));
  if (!isDeposit && !way.ownRequest) {
    await press(words('Request code'));
    await fill(enter('Enter Code, 1/6', '012345'));
    await press(words('Verify'));
  }

  if (way.page) {
    await waitFor(() => expect(navigation.getCurrentRoute()?.params).toEqual(way.page));
  } else {
    await screen.findByText(`Return to ${type} methods`);
    expect(screen.queryAllByText('Error').length > 0).toBe(!!way.shows?.includes('Error'));
    for (const text of way.shows ?? []) await screen.findAllByText(text);
    for (const text of way.selectable ?? []) expect(isSelectable(await screen.findByText(text))).toBe(true);
    if (way.qr === true) screen.getByLabelText('QR code');
    else if (way.qr) expect((await screen.findByAltText('QR code')).getAttribute('src')).toBe(way.qr);
  }

  const sent = requests
    .filter(({ path }) => path.startsWith(`/api.${way.ownRequest ?? 'user.funds.from'}`))
    .map(({ body }) => body);
  const code = !way.ownRequest && { otpPin: '012345', otpId: 3, otpSecret: 's' };
  expect(sent).toEqual([
    {
      amountFrom: 100,
      pspCurrency: 'USD',
      ...(way.extra !== null && { extra: way.extra ?? {} }),
      ...(!isDeposit && { disconnectInvestorIfNeeded: true, ...code }),
      ...(way.proof && { confirmation: mockProof }),
    },
  ]);
});
