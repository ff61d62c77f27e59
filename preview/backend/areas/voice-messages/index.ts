import type { RecipientFilter, VoiceInboxItem, VoiceMessage, VoiceMessageAudience } from '@/api';
import { type Area, isWithin, pageOf, perPerson } from '../../area';
import { LANGUAGES } from '../../languages';
import { type Person, VERIFIED } from '../../people';
import { byId, Refusal } from '../../refusal';
import { hoursAgo } from '../../seeding';
import { VERA } from '../../startingPeople';
import { holds, mailHandlers, removeById } from './mails';
import { type Recorded, recordingOf } from './sound';

/** A partner with voice messages in almost every status. A message that she sends arrives in her own inbox. */
export const WANDA = 'wanda@brimora.example';

type WithSound<Message> = Message & { recorded: Recorded };

/** The voice messages that the person has received, the newest first. */
export const voiceInboxOf = perPerson((): WithSound<VoiceInboxItem>[] => []);
export const voiceMessagesOf = perPerson((): WithSound<VoiceMessage>[] => []);

const withoutSound = <Message>({ recorded: _, ...message }: WithSound<Message>) => message;

/** The network below every partner. Level 0 contains the clients, and the other levels contain partners. */
const NETWORK = (
  [
    ['Amara Okafor', 0, '2023-09-14'],
    ['Bruno Teixeira', 0, '2024-03-02'],
    ['Chen Mei', 0, '2025-01-20'],
    ['Dina Haddad', 0, '2025-11-08'],
    ['Emil Novak', 1, '2023-08-01'],
    ['Farah Aziz', 1, '2024-06-17'],
    ['Gustavo Rojas', 2, '2024-02-11'],
    ['Hana Putri', 2, '2025-04-29'],
    ['Idris Bello', 2, '2025-09-03'],
    ['Jana Weber', 3, '2025-10-15'],
  ] as const
).map(([name, level, day], index) => ({ id: 9001 + index, name, level, since: `${day}T12:00:00.000Z` }));

const available = ({ registrationDateFrom: from, registrationDateTo: to }: RecipientFilter) =>
  NETWORK.filter(({ since }) => isWithin(since, from, to));

const optionsAt = (level: number, filter: RecipientFilter) =>
  available(filter)
    .filter((one) => one.level === level)
    .map(({ id, name }) => ({ id, name }));

function countByLevel(people: typeof NETWORK) {
  const counts: Record<string, number> = {};
  for (const { level } of people) if (level > 0) counts[level] = (counts[level] ?? 0) + 1;
  return counts;
}

/** Returns the form's fields that a voice message keeps, and the fields that are calculated from them. */
function audience({ userIds, ...given }: VoiceMessageAudience) {
  if (!given.title) throw new Refusal('ValidationFailed', 'A voice message needs a title');
  const partners = available(given).filter(
    ({ id, level }) => level > 0 && (userIds.includes(id) || given.partnerRecipientLevels.includes(level)),
  );
  const counts = {
    none: 0,
    countries: given.countryIds.length,
    clients: userIds.length,
    partners: partners.length,
  };
  return {
    registrationDateFrom: undefined,
    registrationDateTo: undefined,
    ...given,
    users: userIds.map((userId) => ({ userId })),
    recipientsCount: counts[given.recipientsType] || undefined,
    partnerLevels: Object.entries(countByLevel(partners)).map(([level, count]) => ({
      level: Number(level),
      count,
    })),
    modifiedAt: hoursAgo(0),
  };
}

function messagesOf(person: Person) {
  if (!person.rights.featureRights?.voiceMessages)
    throw new Refusal('AccessDenied', 'Voice messages are for partners');
  return voiceMessagesOf(person);
}

function inStatus(person: Person, id: string | number, status: VoiceMessage['status']) {
  const message = byId(messagesOf(person), id);
  if (message.status !== status) throw new Refusal('WrongStatus', 'The status of the message has changed');
  return message;
}

const moveOn = (message: VoiceMessage, change: Partial<VoiceMessage>) =>
  Object.assign(message, change, { modifiedAt: hoursAgo(0) });

const RECEIVED = [
  'Gold before the rate decision',
  'Welcome to my trading group',
  'The week ahead',
  'Webinar on Thursday',
];

const NOBODY = { languageIds: [1], countryIds: [], userIds: [], partnerRecipientLevels: [] };
const WRITTEN: [VoiceMessage['status'], VoiceMessageAudience][] = [
  [
    'notReviewed',
    {
      ...NOBODY,
      title: 'New rebate tiers',
      recipientsType: 'partners',
      partnerRecipientLevels: [1],
      userIds: [9008],
    },
  ],
  ['approved', { ...NOBODY, title: 'Holiday greetings', recipientsType: 'clients' }],
  ['inReview', { ...NOBODY, title: 'Seminar in Lagos', recipientsType: 'countries', countryIds: [10, 17] }],
  [
    'sent',
    {
      ...NOBODY,
      title: 'Thank you for a good year',
      recipientsType: 'partners',
      partnerRecipientLevels: [1, 2],
      registrationDateFrom: '2024-01-01T00:00:00.000Z',
      registrationDateTo: '2025-12-31T23:59:59.999Z',
    },
  ],
  ['rejected', { ...NOBODY, title: 'Guaranteed profits', recipientsType: 'countries' }],
];

/** The inbox with its mails and voice messages, and the messages that partners record. */
export const voiceMessages: Area = {
  people: [
    {
      situation: 'a partner who sends voice messages',
      user: { ...VERIFIED, email: WANDA, firstName: 'Wanda', lastName: 'Kowalczyk' },
      rights: { featureRights: { allowCalls: false, voiceMessages: true } },
    },
  ],

  seed: (world) => {
    for (let index = 0; index < 12; index += 1) {
      voiceInboxOf(world.person(VERA)).push({
        id: 12 - index,
        title: RECEIVED[index % RECEIVED.length] ?? '',
        sentAt: hoursAgo(2 + index * 31),
        read: index > 1,
        recorded: recordingOf(8 + (index % 4), index),
      });
    }
    for (const [index, [status, given]] of WRITTEN.entries()) {
      const time = (hours: number) => hoursAgo(index * 50 + hours);
      voiceMessagesOf(world.person(WANDA)).push({
        ...audience(given),
        id: WRITTEN.length - index,
        status,
        createdAt: time(9),
        modifiedAt: time(1),
        reviewedAt: status === 'notReviewed' || status === 'inReview' ? undefined : time(4),
        sentAt: status === 'sent' ? time(1) : undefined,
        recorded: recordingOf(6 + index, index + 20),
      });
    }
  },

  handlers: {
    ...mailHandlers,
    'def.user.language.getLanguage': () => ({ languages: LANGUAGES }),

    'user.voice.inbox.getRange': ({ person, body }) =>
      pageOf(
        voiceInboxOf(person)
          .filter(
            ({ title, sentAt }) =>
              holds(title, body.search) && isWithin(sentAt, body.receivedAtFrom, body.receivedAtTo),
          )
          .map(withoutSound),
        body,
      ),
    'user.voice.inbox.getMetaData': ({ person, body }) =>
      voiceInboxOf(person)
        .filter(({ id }) => body.inboxIds.includes(id))
        .map(({ id, recorded }) => ({ inboxId: id, data: recorded.metaData })),
    'user.voice.inbox.getFile': ({ person, params }) => byId(voiceInboxOf(person), params.id).recorded.file(),
    'user.voice.inbox.markAsRead': ({ person, params }) => {
      byId(voiceInboxOf(person), params.id).read = true;
    },
    'user.voice.inbox.delete': ({ person, params }) => removeById(voiceInboxOf(person), params.id),

    'user.voice.recipients.getAvailableClients': ({ body }) => optionsAt(0, body),
    'user.voice.recipients.getAvailablePartnersTree': ({ body }) => countByLevel(available(body)),
    'user.voice.recipients.getAvailablePartnersLevel': ({ params, body }) =>
      pageOf(optionsAt(Number(params.level), body), params).items,

    'user.voice.getRange': ({ person, body }) =>
      pageOf(
        messagesOf(person)
          .filter(({ status }) => !body.status || status === body.status)
          .map(withoutSound),
        body,
      ),
    'user.voice.getSingle': ({ person, params }) => withoutSound(byId(messagesOf(person), params.id)),
    'user.voice.getFile': ({ person, params }) => byId(messagesOf(person), params.id).recorded.file(),
    'user.voice.getMetaData': ({ person, body }) =>
      messagesOf(person)
        .filter(({ id }) => body.voiceIds.includes(id))
        .map(({ id, recorded }) => ({ voiceMessageId: id, data: recorded.metaData })),
    'user.voice.create': ({ person, world, body: { file, metaData, ...given } }) => {
      if (!file.data || typeof metaData !== 'string')
        throw new Refusal('ValidationFailed', 'The recording is incomplete');
      messagesOf(person).unshift({
        ...audience(given),
        id: world.nextId(),
        status: 'notReviewed',
        createdAt: hoursAgo(0),
        recorded: { file: () => file, metaData },
      });
    },
    'user.voice.update': ({ person, body: { id, ...given } }) => {
      Object.assign(inStatus(person, id, 'notReviewed'), audience(given));
    },
    'user.voice.sendToReview': ({ person, world, params }) => {
      const message = moveOn(inStatus(person, params.id, 'notReviewed'), { status: 'inReview' });
      world.later(() => moveOn(message, { status: 'approved', reviewedAt: hoursAgo(0) }));
    },
    'user.voice.sendToRecipients': ({ person, world, params }) => {
      const message = inStatus(person, params.id, 'approved');
      moveOn(message, { status: 'sending' });
      world.later(() => {
        const { title, recorded } = message;
        const sentAt = hoursAgo(0);
        moveOn(message, { status: 'sent', sentAt });
        voiceInboxOf(person).unshift({ id: world.nextId(), title, sentAt, read: false, recorded });
      });
    },
  },
};
