import type { Page } from 'playwright-core';
import { MainStackScreens } from '@/core/navigation/routes';
import { CARLA, HUGO } from '../../preview/backend/areas/calls';
import type { Script } from '../../preview/backend/script';
import { NICO, PAULA, VERA } from '../../preview/backend/startingPeople';
import { journey } from '../journey';
import { field, main } from '../paymentSteps';
import { enterPin, fillSignIn } from '../signIn';
import { button, eventually, gone, pressTwice } from '../steps';

/** Waits until the call client is connected and the phone is registered for the user's calls. */
const ready = (page: Page, userId = 71) =>
  page.waitForFunction(
    `device.calls.devices[${userId}]?.['preview-push-token'] && device.calls.clients.at(-1)?.status === 'connected'`,
  );

const reported = (backend: Script) =>
  backend
    .requests('user.mobile.calls.updateCallTimesAsync')
    .map(({ body }) => Object.keys(body).slice(1).join());

journey(
  'calls that could not connect do so when the app returns to the foreground',
  { as: CARLA, given: (_, backend) => backend.fail('user.mobile.calls.generateToken', 'lost') },
  async ({ page, device, backend, open }) => {
    await open(MainStackScreens.Calls);
    await page.getByText('Connecting...').waitFor();
    backend.answer('user.mobile.calls.generateToken', { token: 'of Carla' });
    await device((phone) => {
      phone.background();
      phone.foreground();
    });
    await page.getByPlaceholder('Search users').waitFor();
  },
);

journey(
  'a user can be found, called and called again from the history',
  { as: CARLA },
  async ({ page, device, backend, open }) => {
    await device((phone) => {
      phone.microphone = 'granted';
      phone.calls.answersAfterMs = null;
    });
    await open(MainStackScreens.Calls);
    await page.getByPlaceholder('Search users').fill(' hugo@ ');
    await pressTwice(button(page, /hugo@/));
    await page.getByText(`Do you want to call ${HUGO}?`).waitFor();
    await button(page, 'Call').click();
    await page.getByText('Calling...').waitFor();
    await page.getByRole('switch', { name: 'Speaker' }).click();
    await eventually(() => device(({ calls }) => [calls.beep, calls.placed])).toMatchObject([
      'speaker',
      [{ isCameraOn: false }],
    ]);

    await device(({ calls }) => calls.answer());
    await page
      .getByRole('timer')
      .getByText(/^(?!00:00)\d\d:\d\d$/)
      .waitFor();
    await eventually(() => device(({ calls }) => [calls.beep, calls.speaker])).toEqual(['off', true]);

    // The request that ends the call fails. The user must be able to leave the call nevertheless.
    await device(({ calls }) => calls.failing.push('end'));
    await button(page, 'Hang up').click();
    await page.getByRole('tab', { name: 'Call History' }).click();
    // The history shows this call and an earlier one that nobody answered.
    await eventually(() => page.getByText(/^Outgoing · at \d\d:\d\d · 0:\d\d$/).count()).toEqual(2);
    await eventually(() => device(({ calls }) => calls.placed)).toMatchObject([{ phase: 'left' }]);
    await eventually(() => reported(backend)).toEqual(['toId,createdAt', 'startedAt', 'endedAt']);

    await button(page, 'Next page').click();
    const rows = button(page, /hugo@/);
    await eventually(() => rows.count()).toEqual(3);
    await rows.last().click();
    await page.getByText('Do you want to call Hugo Haddad?').waitFor();
  },
);

journey(
  'no call is placed to a user who cannot be called, or without access to the microphone',
  { as: CARLA },
  async ({ page, device, open }) => {
    await device((phone) => {
      phone.microphone = 'denied';
    });
    await open(MainStackScreens.Calls);
    for (const [email, words] of [
      [NICO, 'Calls for this user has not been allowed'],
      [PAULA, 'This user has not installed the app'],
      [HUGO, 'Video calls require Microphone access'],
    ] as const) {
      await page.getByPlaceholder('Search users').fill(email);
      await button(page, new RegExp(email)).click();
      await page.getByText(words).waitFor();
    }
    expect(await device(({ calls }) => calls.placed)).toEqual([]);
  },
);

journey(
  'a call can be accepted above the PIN gate, which stays locked',
  { as: CARLA },
  async ({ page, device, backend }) => {
    await ready(page);
    await page.reload();
    await ready(page);
    await device(async (phone) => {
      phone.background();
      await phone.calls.push('call.ring');
      phone.foreground();
    });
    const traces = () =>
      device((phone) => [
        Object.values(phone.calls.notifications),
        phone.stored('stream_pending_incoming_call') ?? null,
      ]);
    await eventually(() => traces()).toEqual([['Incoming call from Hugo Haddad'], 1]);
    await button(page, 'Accept').click();
    await page.getByRole('timer').waitFor();
    await expect(button(page, '1').click({ trial: true, timeout: 500 })).rejects.toThrow();

    await device(({ calls }) => calls.end());
    await button(page, '1').click({ trial: true });
    await page.getByText('Enter your pin').waitFor();
    await eventually(() => traces()).toEqual([[], null]);
    await backend.received('user.mobile.calls.updateCallTimesAsync');
    await eventually(() => device(({ calls }) => calls.minimizings)).toEqual(1);

    // The request for the microphone never settles. The PIN must let the user in nevertheless.
    await page.evaluate(() => {
      navigator.mediaDevices.getUserMedia = () => new Promise(() => {});
    });
    await enterPin(page);
    await page.getByRole('tab', { name: 'Home' }).waitFor();
  },
);

journey(
  'a new token that arrives during a call is used only after the call',
  { as: CARLA },
  async ({ page, device, backend }) => {
    await ready(page);
    await page.reload();
    await ready(page);
    const release = backend.hold('user.mobile.calls.generateToken');
    await enterPin(page);
    await device(({ calls }) => calls.ring());
    await button(page, 'Accept').click();
    release();
    await page.waitForFunction(
      `device.stored('CALLS_AUTHENTICATION').state.token !== device.calls.clients[0].token`,
    );
    await page
      .getByRole('timer')
      .getByText(/^(?!00:00)\d\d:\d\d$/)
      .waitFor();

    // Theo calls in the meantime and gives up. The current call must not end, and his missed call is shown later.
    await device(({ calls }) => {
      calls.ring({ id: '4', name: 'Theo' });
      calls.miss();
    });
    await eventually(() => device(({ calls }) => calls.placed[1])).toMatchObject({
      phase: 'left',
      isCameraOn: false,
    });
    await button(page, 'Hang up').click();
    await page.waitForFunction(
      `device.calls.clients.map(({ status }) => status).join() === 'closed,connected'`,
    );
    await page.getByRole('heading', { name: 'Theo' }).waitFor();
    expect(await device(({ calls }) => calls.minimizings)).toBe(0);
  },
);

journey(
  'a call that rang in the background returns the app there, also when it is answered on another phone',
  { as: CARLA },
  async ({ page, device, backend }) => {
    await ready(page);
    const ends = ['end', 'decline', 'miss', 'answerElsewhere'] as const;
    for (const [earlier, end] of ends.entries()) {
      await device(async (phone) => {
        phone.background();
        await phone.calls.push('call.ring');
        phone.foreground();
      });
      await page.getByText('Incoming call').waitFor();
      await device(({ calls }, end) => calls[end](), end);
      await eventually(() => device(({ calls }) => [calls.minimizings, calls.notifications])).toEqual([
        earlier + 1,
        {},
      ]);
    }
    // The last call goes on. This phone neither ends it nor reacts to its end.
    await gone(page.getByText('Incoming call'));
    expect(await device(({ calls }) => calls.placed.at(-1))).toMatchObject({ isElsewhere: true });
    await device(({ calls }) => calls.end());
    expect(await device(({ calls }) => calls.minimizings)).toBe(ends.length);
    await eventually(() => reported(backend)).toEqual(['endedAt', 'endedAt', 'endedAt']);
  },
);

journey('a second call rings only after the first has ended', { as: CARLA }, async ({ page, device }) => {
  await ready(page);
  const ringing = () => device(({ calls }) => Object.values(calls.notifications));
  await device(({ calls }) => calls.push('call.ring'));
  await button(page, 'Accept').click();
  await page.getByRole('timer').waitFor();
  await device(({ calls }) => calls.push('call.ring', { id: '4', name: 'Theo' }));
  expect(await ringing()).toEqual(['Incoming call from Hugo Haddad']);
  await button(page, 'Hang up').click();
  await page.getByRole('heading', { name: 'Theo' }).waitFor();
  await eventually(ringing).toEqual(['Incoming call from Theo']);
});

journey(
  'a second tap on "Hang up" does not press the button below, which sends money',
  {
    as: VERA,
    given: (world) => Object.assign(world.person(VERA).rights.featureRights, { allowCalls: true }),
  },
  async ({ page, world, device, backend, open }) => {
    await open(MainStackScreens.InternalTransfer, { unit: main(world) });
    await button(page, 'To, Select').click();
    await page.getByText('4100102').filter({ visible: true }).last().click();
    await field(page, 'Amount').fill('7');
    await button(page, 'Transfer').click({ trial: true });
    await ready(page, world.person(VERA).user.id);
    await device(({ calls }) => calls.ring());
    await button(page, 'Accept').click();
    await page.getByRole('timer').waitFor();

    const { x, bottom } = await button(page, 'Hang up').evaluate((element) =>
      element.getBoundingClientRect().toJSON(),
    );
    for (let tap = 0; tap < 2; tap++) {
      await page.mouse.click(x + 10, bottom - 10);
      await page.waitForTimeout(250);
    }
    expect(backend.requests('user.funds.fromMetaToMeta')).toEqual([]);
    await button(page, 'Transfer').click();
    await eventually(async () => backend.requests('user.funds.fromMetaToMeta').length).toEqual(1);
  },
);

journey(
  "a missed call can be called back, and the user's own unanswered call is not shown as missed",
  { as: CARLA, settings: { AVATAR_SERVICE_URL: 'https://avatars.example/' } },
  async ({ page, device, backend }) => {
    await ready(page);
    const picture = page.waitForRequest('https://avatars.example/9.x/initials/png?seed=Hugo%20Haddad');
    await device(({ calls }) => {
      calls.answersAfterMs = null;
      calls.failing = ['ring'];
      calls.ring();
    });
    await page.getByText('Incoming call').waitFor();
    await picture;
    await device(({ calls }) => calls.miss());
    await page.getByText(/^Called at \d\d:\d\d$/).waitFor();
    await button(page, 'Call Back').click();
    await page.getByRole('dialog').getByText('Failed to create call').waitFor();

    await device(({ calls }) => calls.failing.pop());
    await pressTwice(button(page, 'Call Back'));
    await page.getByText('Calling...').waitFor();
    await page.getByRole('heading', { name: 'Hugo Haddad' }).waitFor();
    await device(({ calls }) => calls.miss());
    await page.getByRole('tab', { name: 'Funds' }).click();
    expect(await page.getByText('Missed Call').count()).toBe(0);
    await eventually(() => device(({ calls }) => [calls.beep, calls.placed.length])).toEqual(['off', 2]);
    expect(reported(backend)).not.toContain('toId,createdAt');
  },
);

journey(
  'an expired session leaves its calls, and the next user receives only their own',
  { as: CARLA },
  async ({ page, device, world, answered }) => {
    await ready(page);
    await answered();
    world.sessions.clear();
    // The app notices the expired session when it reports the call. The user can still answer on another phone.
    await device(({ calls }) => calls.ring());
    await page.getByText('Login', { exact: true }).waitFor();
    await page.waitForFunction(`device.calls.clients.at(-1).status === 'closed'`);
    await device(({ calls }) => calls.answerElsewhere());
    const left = () =>
      device(async (phone) => {
        await phone.calls.push('call.ring');
        const keys = ['stream_user_id', 'stream_user_token', 'stream_pending_incoming_call'];
        return [phone.calls.devices[71], phone.calls.notifications, keys.filter((key) => phone.stored(key))];
      });
    await eventually(left).toEqual([{}, {}, []]);

    await page.getByText('Login', { exact: true }).click();
    await fillSignIn(page, HUGO);
    await page.getByText('Enter your pin').waitFor();
    await enterPin(page);
    await ready(page, 72);
    // The call service may not know yet that Carla has signed out. A call for her must not ring for Hugo.
    await device(({ calls }) => calls.push('call.ring', { id: '4' }, '71'));
    expect(await device(({ calls }) => [calls.placed.length, calls.notifications])).toEqual([1, {}]);
    await device(({ calls }) => calls.renewToken('renewed'));
    await page.waitForFunction(`Object.keys(device.calls.devices[72]).join() === 'renewed'`);
    await eventually(() =>
      device(({ calls }) => calls.clients.map(({ name, status }) => `${name} ${status}`)),
    ).toEqual(['Carla Moreno closed', 'Hugo Haddad connected']);
  },
);

journey(
  "the BD manager is shown with the account manager's phone number, and WhatsApp opens if it is installed",
  {
    as: CARLA,
    given: (world) => Object.assign(world.person(CARLA).user, { isBdManager: true, hasBdManager: true }),
  },
  async ({ page, device, open }) => {
    await page.context().route(/wa\.me/, (route) => route.abort());
    await open(MainStackScreens.MyManager);
    await button(page, 'Open WhatsApp').click();
    await eventually(() => device((phone) => phone.opened)).toEqual(['https://wa.me/447700900456']);
    await eventually(() => page.getByLabel('Full Name').inputValue()).toEqual('Tomas Reyes');
    await eventually(() => page.getByLabel('Phone Number', { exact: true }).inputValue()).toEqual(
      '+44 20 7946 0123',
    );

    await device((phone) => {
      phone.missingApps = ['whatsapp:'];
      phone.back();
    });
    await open(MainStackScreens.MyManager);
    await button(page, 'Open WhatsApp').click();
    await page.getByText('WhatsApp is not installed on your device').waitFor();
  },
);

journey(
  'allowing notifications restarts the app only where this interrupts nothing',
  { as: CARLA },
  async ({ page, device, backend, open }) => {
    let restarts = 0;
    page.on('domcontentloaded', () => {
      restarts += 1;
    });
    const allow = () =>
      device(({ push }) => {
        push.permission = 'denied';
        push.permission = 'granted';
      });
    await ready(page);
    await device(({ calls }) => calls.ring());
    await page.getByText('Incoming call').waitFor();
    await allow();
    await button(page, 'Decline').click();

    await page.getByRole('tab', { name: 'Promotions' }).click();
    await page.getByPlaceholder('Your promocode').fill('WINTER');
    const answer = backend.hold('user.bonus.applyPromoCode');
    await button(page, 'Apply').click();
    await backend.received('user.bonus.applyPromoCode');
    await allow();
    answer();
    await page.getByText('There are no bonuses available with the entered promo code').waitFor();

    await page.getByRole('tab', { name: 'Home' }).click();
    await button(page, 'Your Account').click();
    await button(page, 'Withdraw').waitFor();
    await allow();
    await button(page, 'Withdraw').click();
    await page.getByRole('heading', { name: 'Withdrawal' }).waitFor();
    await allow();

    await open(MainStackScreens.MainBottomTabs);
    await page.getByRole('tab', { name: 'Home' }).waitFor();
    await gone(button(page, 'Withdraw'));
    expect(restarts).toBe(0);
    await allow();
    await page.getByText('Enter your pin').waitFor();
  },
);

journey(
  'no call is placed above another one that has come in before the user has answered a question',
  { as: CARLA },
  async ({ page, device, open }) => {
    /** Checks that nobody else hears a ring. */
    const callsNobody = async () => {
      await page.waitForTimeout(500);
      expect(await device(({ calls }) => calls.placed.filter(({ isOwn }) => isOwn))).toEqual([]);
    };
    await device((phone) => {
      phone.microphone = 'granted';
      phone.calls.answersAfterMs = null;
    });
    await open(MainStackScreens.Calls);
    await page.getByPlaceholder('Search users').fill(HUGO);
    await button(page, /hugo@/).click();
    await page.getByText(`Do you want to call ${HUGO}?`).waitFor();
    await device(({ calls }) => calls.ring({ id: '4', name: 'Theo' }));
    await button(page, 'Call').click();
    await callsNobody();
    await device(({ calls }) => calls.miss());

    await device((phone) => {
      phone.microphone = undefined;
      const microphone = new Promise<MediaStream>((resolve) => {
        Object.assign(globalThis, { allow: () => resolve(new MediaStream()) });
      });
      navigator.mediaDevices.getUserMedia = () => microphone;
    });
    await button(page, 'Call Back').click();
    await device(({ calls }) => calls.ring());
    await button(page, 'Accept').click();
    await page.getByRole('timer').waitFor();
    await page.evaluate('allow()');
    await callsNobody();
  },
);
