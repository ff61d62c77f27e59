import { randomBytes, randomInt } from 'node:crypto';
import type { CodeVerdict, OneTimeCode } from '@/api';
import { type Handlers, perPerson } from '../../area';
import type { Person } from '../../people';
import { Refusal } from '../../refusal';
import { dossiersOf } from './dossier';

const PHONE_CODE_LENGTH = 5;
const EMAIL_CODE_LENGTH = 6;

type Channel = 'phone' | 'email';

const stateOf = perPerson(
  (): { localName?: string } & { [To in Channel]?: OneTimeCode & { pin: string; to: string } } => ({}),
);

function sendCode(person: Person, channel: Channel, to: string, length: number): OneTimeCode {
  const code = { id: person.world.nextId(), secret: randomBytes(12).toString('base64') };
  const pin = String(randomInt(10 ** length)).padStart(length, '0');
  stateOf(person)[channel] = { ...code, pin, to };
  person.world.mail(to, `Your confirmation code is ${pin}`);
  return code;
}

function checkCode(
  person: Person,
  channel: Channel,
  given: Record<'id' | 'secret' | 'pin', string>,
): CodeVerdict {
  const sent = stateOf(person)[channel];
  if (!sent || sent.id !== Number(given.id) || sent.secret !== given.secret)
    throw new Refusal('CodeExpired', 'The code has expired');
  if (sent.pin !== given.pin) return { data: { message: 'The code is wrong' } };
  stateOf(person)[channel] = undefined;
  person.user[channel] = sent.to;
  person.user.confirmation[channel] = true;
  return null;
}

function freeNumber({ world, user }: Person, phone: string) {
  if (!/^\+\d{7,15}$/.test(phone)) throw new Refusal('InvalidPhone', 'The phone number is not valid');
  if (world.people.some((other) => other.user !== user && other.user.phone === phone))
    throw new Refusal('PhoneUsed', 'The phone number has already been used');
  return phone;
}

/** Confirms the person's name, phone number and email address. */
export const confirmation: Handlers = {
  'user.confirmation.profile.getSingle': ({ person }) => {
    const { firstName, lastName } = person.user;
    const { values } = dossiersOf(person).main;
    const text = (name: string) => values[name]?.toString();
    const { localName = person.user.confirmation.profile ? `${firstName} ${lastName}` : undefined } =
      stateOf(person);
    if (!localName) return null;
    return { localName, birthDate: text('Date of birth'), city: text('City'), address: text('Address') };
  },
  'user.confirmation.profile.update': ({ person, body }) => {
    stateOf(person).localName = body.localName.trim();
  },
  'user.confirmation.profile.confirm': ({ person: { user } }) => {
    if (!user.confirmation.phone || !user.confirmation.email)
      throw new Refusal('NotConfirmed', 'Please confirm your phone number and email address first');
    user.confirmation.profile = true;
  },

  'user.confirmation.phone.isVerificationRequired': () => true,
  'user.confirmation.phone.getVerificationType': () => ({ codeLength: PHONE_CODE_LENGTH }),
  'user.confirmation.phone.generatePin': ({ person, params }) =>
    sendCode(person, 'phone', freeNumber(person, params.phone), PHONE_CODE_LENGTH),
  'user.confirmation.phone.verifyPin': ({ person, params }) => checkCode(person, 'phone', params),
  'user.confirmation.phone.save': ({ person, params }) => {
    person.user.phone = freeNumber(person, params.phone);
    person.user.confirmation.phone = true;
  },

  'user.confirmation.email.send': ({ person }) =>
    sendCode(person, 'email', person.user.email, EMAIL_CODE_LENGTH),
  'user.confirmation.email.verify': ({ person, params }) => checkCode(person, 'email', params),
};
