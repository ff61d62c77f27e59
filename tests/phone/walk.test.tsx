// Opens every route. The app runs from its real entry, with the Android half of every capability, against the
// preview's backend.
import { format } from 'node:util';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native/pure';
import Constants from 'expo-constants';
import { Alert, AppRegistry } from 'react-native';
import { VERA } from '../../preview/backend/startingPeople';
import { type Preview, startPreview } from '../../preview/server';
import { loadLayout, scrollDown, tellSizes } from './layout';
import { layoutFaults } from './layoutFaults';
import { nativeFaults } from './nativeFaults';
import { spokenFaults } from './spoken';
import { touchFaults } from './touchFaults';
import { BELOW_TOO, SOON, type Visit, visits } from './visits';

jest.setTimeout(240_000);

/**
 * The app reads its settings when it is loaded, so none of its modules is imported before the backend has an address.
 */
function loadApp() {
  require('../../index');
  return {
    ...(require('@/api') as typeof import('@/api')),
    ...(require('@/core/http/queryClient') as typeof import('@/core/http/queryClient')),
    ...(require('@/core/navigation/navigationRef') as typeof import('@/core/navigation/navigationRef')),
    ...(require('@/core/stores/auth') as typeof import('@/core/stores/auth')),
  };
}

/**
 * react-native-gifted-charts 1.4 leaves timers behind. They are cleared at the end, because they would fail once Jest
 * has torn down the test environment.
 */
const timers: ReturnType<typeof setTimeout>[] = [];
globalThis.setTimeout = new Proxy(setTimeout, {
  apply(set, self, args) {
    const timer = Reflect.apply(set, self, args);
    timers.push(timer);
    return timer;
  },
});

const faults = new Set<string>();
const alert = jest.spyOn(Alert, 'alert');
let preview: Preview;
let app: ReturnType<typeof loadApp>;
let signedIn: string | null | undefined = null;

beforeAll(async () => {
  await loadLayout();
  // The server requires a folder to serve, but the app only needs the backend.
  preview = await startPreview({ app: { folder: __dirname } });
  Object.assign(Constants.expoConfig?.extra?.settings, preview.settings);
  for (const level of ['error', 'warn'] as const) {
    jest.spyOn(console, level).mockImplementation((...parts) => {
      const text = format(...parts);
      // Warnings that only the test renderer causes. Its views have no native tag, which a list in a sheet looks up,
      // and a worklet cannot scroll them.
      if (
        !/not wrapped in act|not configured to support act|scrollable node handle|\] scrollTo\(\)/.test(text)
      )
        faults.add(text.slice(0, 1200));
    });
  }
  const register = jest.spyOn(AppRegistry, 'registerComponent');
  const { pickers } = require('@/platform/pickers') as typeof import('@/platform/pickers');
  const discardAll = jest.spyOn(pickers, 'discardAll');
  app = loadApp();
  const Root = register.mock.lastCall?.[1]();
  if (!Root) throw new Error('The entry has registered no component.');
  render(<Root />);
  await screen.findByText('Login', {}, SOON);
  // Android may have ended the app while photos of a passport were waiting in a form.
  expect(discardAll).toHaveBeenCalled();
});

afterAll(async () => {
  screen.unmount();
  app?.queryClient.clear();
  await preview.close();
  // Requests that were cut off must end before Jest tears down the test environment.
  await new Promise((resolve) => setTimeout(resolve, 200));
  for (const timer of timers) clearTimeout(timer);
});

/** Waits for pending responses, calls the views' `onLayout`, and checks what is rendered. */
async function settle() {
  for (let round = 0; round < 3; round += 1) {
    await act(() => new Promise((resolve) => setTimeout(resolve, 20)));
    await waitFor(() => expect(app.queryClient.isFetching()).toBe(0), { ...SOON, interval: 10 });
    act(() => tellSizes(screen.UNSAFE_root));
  }
  look();
}

function look() {
  for (const fault of layoutFaults(screen.UNSAFE_root)) faults.add(fault);
  for (const fault of spokenFaults(screen.UNSAFE_root)) faults.add(fault);
  for (const fault of touchFaults(screen.UNSAFE_root)) faults.add(fault);
  for (const tree of [screen.toJSON() ?? []].flat())
    for (const fault of nativeFaults(tree)) faults.add(fault);
  for (const { queryKey, state } of app.queryClient.getQueryCache().findAll({ type: 'active' })) {
    if (state.error) faults.add(format('%j failed: %j', queryKey, state.error).slice(0, 400));
  }
}

/** Presses the last match, which lies on top. */
async function press(words: string | RegExp) {
  const found = await waitFor(() => {
    const last =
      screen.queryAllByText(words, BELOW_TOO).at(-1) ?? screen.queryAllByLabelText(words, BELOW_TOO).at(-1);
    if (!last) throw new Error(`Nothing on the screen says ${words}.`);
    return last;
  }, SOON);
  fireEvent.press(found);
}

const wordsOnScreen = () =>
  screen
    .queryAllByText(/./)
    .map((text) => text.children.filter((part) => typeof part === 'string').join(''))
    .join(' | ');

const route = () => app.navigationRef.getCurrentRoute()?.name;
const reach = (name: string) => waitFor(() => expect(route()).toBe(name), SOON);

async function handPhoneTo(email: string | null) {
  if (email === signedIn) return;
  signedIn = undefined;
  act(() => app.clearTokenAndPin());
  await reach('Welcome');
  app.queryClient.clear();
  if (email) {
    await press('Login');
    fireEvent.changeText(await screen.findByLabelText('Email address', {}, SOON), email);
    fireEvent.changeText(screen.getByLabelText('Password'), preview.world.person(email).password);
    await settle();
    alert.mockClear();
    fireEvent.press(screen.getByRole('button', { name: 'Sign In' }));
    for (const title of ['Create new pin', 'Repeat your pin']) {
      await screen.findByText(title, {}, SOON);
      await waitFor(() => expect(screen.getByLabelText('PIN').props['aria-valuenow']).toBe(0), SOON);
      await settle();
      for (const digit of '1234') await press(digit);
    }
    // Declines biometrics.
    await act(async () => alert.mock.lastCall?.[2]?.[0]?.onPress?.());
    await reach('HomeScreen');
    await settle();
  }
  signedIn = email;
}

/** Closes everything that a visit has opened, wherever it has led. */
function goHome() {
  const [stack, start] = signedIn ? ['MainStack', 'MainBottomTabsScreen'] : ['AuthStack', 'Welcome'];
  const root = app.navigationRef.getRootState()?.routes[0];
  const bottom = root?.state?.routes[0];
  // Screens that keep their keys stay mounted, which saves about sixty renders of the home screen.
  const kept = root?.name === stack && bottom?.name === start;
  const tabs = signedIn
    ? { routes: [{ name: 'HomeScreen', key: bottom?.state?.routes[0]?.key }] }
    : undefined;
  const routes = [{ name: start, key: kept ? bottom.key : undefined, state: tabs }];
  act(() =>
    app.navigationRef.resetRoot({
      routes: [{ name: stack, key: kept ? root.key : undefined, state: { routes } }],
    }),
  );
}

const all = Object.entries<Visit | Visit[]>(visits).flatMap(([name, ways]) =>
  [ways].flat().map(({ as = VERA, ...visit }, way) => ({
    ...visit,
    as,
    name,
    title: way ? `${name} (${way + 1})` : name,
  })),
);
// Sorted by user, so that each user signs in only once.
const inTurn = [...new Set(all.map(({ as }) => as))].flatMap((person) =>
  all.filter(({ as }) => as === person),
);

test.each(inTurn)('$title', async ({ name, as, given, params, presses = [], after }) => {
  try {
    await handPhoneTo(as);
    given?.(preview.world);
    const payload = { name, params: await params?.(app.api) };
    act(() => app.navigationRef.dispatch({ type: 'NAVIGATE', payload }));
    const opened = route();
    await settle();
    expect(opened).toBe(name);
    for (const words of presses) {
      await press(words);
      await settle();
    }
    await after?.(settle);
    act(() => scrollDown(screen.UNSAFE_root));
    act(() => tellSizes(screen.UNSAFE_root));
    look();
  } catch (error) {
    faults.add(`${String(error).split('\n\n')[0]}\nOn ${route()}: ${wordsOnScreen()}`);
  }
  const found = [...faults];
  faults.clear();
  goHome();
  // The faults replace the error's stack, which would only point to this line.
  if (found.length > 0) throw Object.assign(new Error(), { stack: found.join('\n\n') });
});
