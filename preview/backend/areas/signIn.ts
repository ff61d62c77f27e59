import { randomBytes } from 'node:crypto';
import type { CaptchaAnswer } from '@/api';
import { type Area, perWorld } from '../area';
import { captchaPicture, newCaptchaCode } from '../captchaPicture';
import type { Person } from '../people';
import { Refusal } from '../refusal';
import type { World } from '../world';

/** The `situation` of people who have registered in the preview. */
export const SIGNED_UP = 'signed up here';

const CAPTCHA_FROM = 3;
const BLOCKED_FROM = 6;
const BLOCK_MS = 30_000;

/** The correct code of each captcha, by the captcha's id. */
export const captchasOf = perWorld(() => new Map<string, string>());
export const failedSignInsOf = perWorld(() => new Map<string, { count: number; blockedUntil?: number }>());
/** The mailed links for setting a new password, by the person's id. */
const recoveryLinksOf = perWorld(() => new Map<string, { person: Person; secret: string }>());

const keyOf = (email: string) => email.trim().toLowerCase();

/**
 * Returns whether sign-in with this email address is blocked or needs a captcha. It needs one after three wrong
 * passwords, and every sixth wrong password blocks it for 30 seconds.
 */
function signInState(world: World, email: string) {
  const { count = 0, blockedUntil = 0 } = failedSignInsOf(world).get(keyOf(email)) ?? {};
  const blocked = blockedUntil > Date.now();
  return {
    captchaRequired: count >= CAPTCHA_FROM,
    blocked,
    ...(blocked && { blockedUntil: new Date(blockedUntil).toISOString() }),
  };
}

function noteWrongPassword(world: World, email: string) {
  const count = (failedSignInsOf(world).get(keyOf(email))?.count ?? 0) + 1;
  const blockedUntil = count % BLOCKED_FROM === 0 ? Date.now() + BLOCK_MS : undefined;
  failedSignInsOf(world).set(keyOf(email), { count, blockedUntil });
}

/** Each captcha is valid for one attempt. */
function checkCaptcha(world: World, { captchaId, captchaAnswer }: CaptchaAnswer) {
  const right = captchasOf(world).get(captchaId);
  captchasOf(world).delete(captchaId);
  if (!right || right !== captchaAnswer.trim()) {
    throw new Refusal('InvalidCaptcha', 'The code from the picture is not right');
  }
}

/** Sign-in, registration and password recovery. */
export const signIn: Area = {
  handlers: {
    'def.user.user.captchaRequired': ({ params, world }) => signInState(world, params.email),

    'user.captcha.generate': ({ world }) => {
      const id = String(world.nextId());
      const code = newCaptchaCode();
      captchasOf(world).set(id, code);
      return { id, imageBase64: captchaPicture(code) };
    },

    'def.user.user.signIn': ({ params, body, world }) => {
      const { captchaRequired, blocked } = signInState(world, params.email);
      if (blocked) throw new Refusal('UserBlocked', 'Too many attempts. Please try again later');
      if (captchaRequired) checkCaptcha(world, body);
      const person = world.personBy(params.email);
      if (!person || person.password !== params.password) {
        noteWrongPassword(world, params.email);
        throw new Refusal('InvalidCredentials', 'Wrong email or password');
      }
      failedSignInsOf(world).delete(keyOf(params.email));
      return { ...person.user, token: world.signIn(person) };
    },

    'user.user.register': ({ body, world, renewToken }) => {
      checkCaptcha(world, body);
      if (world.personBy(body.email))
        throw new Refusal('UserAlreadyExists', 'This email is already registered');
      const [firstName = '', ...rest] = body.fullName.trim().split(/\s+/);
      const person = world.addPerson({
        situation: SIGNED_UP,
        password: body.password,
        user: {
          email: body.email,
          firstName,
          lastName: rest.join(' '),
          phone: body.phone,
          countryId: body.countryId,
        },
      });
      renewToken(world.signIn(person));
    },

    'user.user.completeRegistration': ({ body, person }) => {
      Object.assign(person.user, { preRegistration: false, countryId: body.countryId });
      person.password = body.password;
    },

    'user.user.sendRecoveryPasswordLink': ({ params, body, world }) => {
      checkCaptcha(world, body);
      const person = world.personBy(params.email);
      if (!person) return; // The response must not reveal who has an account.
      const id = String(person.user.id);
      const secret = randomBytes(8).toString('hex');
      recoveryLinksOf(world).set(id, { person, secret });
      world.mail(person.user.email, `brimora://guest/recovery-password/${id}/${secret}`);
    },

    'user.user.setPassword': ({ params, world }) => {
      const link = recoveryLinksOf(world).get(params.id);
      if (!link || link.secret !== params.secret) {
        throw new Refusal('InvalidOneTimeLink', 'This link is not valid any more');
      }
      link.person.password = params.password;
      recoveryLinksOf(world).delete(params.id);
      failedSignInsOf(world).delete(keyOf(link.person.user.email));
    },

    'user.regulator.getDefaultRegulatorLegalLinks': () => ({
      termsConditions: 'https://brimora.example/terms',
    }),
    'user.regulator.getRegulatorLegalLinks': ({ params }) => ({
      termsConditions: `https://brimora.example/terms/${params.countryId}`,
    }),
  },
};
