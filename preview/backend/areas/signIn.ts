import { randomBytes } from 'node:crypto';
import { captchaPicture, newCaptchaCode } from '../captchaPicture';
import type { Handlers } from '../operations';
import { newPerson } from '../people';
import { Refusal } from '../refusal';

/** Everything up to the first token: sign-in, registration, password recovery. */
export const signIn: Handlers = {
  'def.user.user.captchaRequired': ({ params, world }) => world.signInState(params.email),

  'user.captcha.generate': ({ world }) => {
    const id = String(world.nextId());
    const code = newCaptchaCode();
    world.captchas.set(id, code);
    return { id, imageBase64: captchaPicture(code) };
  },

  'def.user.user.signIn': ({ params, body, world }) => {
    const { captchaRequired, blocked } = world.signInState(params.email);
    if (blocked) throw new Refusal('UserBlocked', 'Too many attempts. Please try again later');
    if (captchaRequired) world.checkCaptcha(body);
    const person = world.personBy(params.email);
    if (!person || person.password !== params.password) {
      world.noteWrongPassword(params.email);
      throw new Refusal('InvalidCredentials', 'Wrong email or password');
    }
    world.failedSignIns.delete(params.email.trim().toLowerCase());
    return { ...person.user, token: world.signIn(person) };
  },

  'user.user.register': ({ body, world, renewToken }) => {
    world.checkCaptcha(body);
    if (world.personBy(body.email))
      throw new Refusal('UserAlreadyExists', 'This email is already registered');
    const [firstName = '', ...rest] = body.fullName.trim().split(/\s+/);
    const person = newPerson(world.nextId(), body.password, {
      email: body.email,
      firstName,
      lastName: rest.join(' '),
      phone: body.phone,
      countryId: body.countryId,
    });
    world.people.push(person);
    renewToken(world.signIn(person));
  },

  'user.user.completeRegistration': ({ body, person }) => {
    Object.assign(person.user, { preRegistration: false, countryId: body.countryId });
    person.password = body.password;
  },

  'user.user.sendRecoveryPasswordLink': ({ params, body, world }) => {
    world.checkCaptcha(body);
    const person = world.personBy(params.email);
    if (!person) return; // Nobody learns here who has an account.
    const id = String(person.user.id);
    const secret = randomBytes(8).toString('hex');
    world.recoveryLinks.set(id, { person, secret });
    world.onMail(person.user.email, `brimora://guest/recovery-password/${id}/${secret}`);
  },

  'user.user.setPassword': ({ params, world }) => {
    const link = world.recoveryLinks.get(params.id);
    if (!link || link.secret !== params.secret) {
      throw new Refusal('InvalidOneTimeLink', 'This link is not valid any more');
    }
    link.person.password = params.password;
    world.recoveryLinks.delete(params.id);
    world.failedSignIns.delete(link.person.user.email);
  },

  'user.regulator.getDefaultRegulatorLegalLinks': () => ({
    termsConditions: 'https://brimora.example/terms',
  }),
  'user.regulator.getRegulatorLegalLinks': ({ params }) => ({
    termsConditions: `https://brimora.example/terms/${params.countryId}`,
  }),
};
