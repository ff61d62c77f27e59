import type { MailMessageDetails } from '@/api';
import { type Handlers, pageOf, perPerson } from '../../area';
import type { Person } from '../../people';
import { byId } from '../../refusal';
import { hoursAgo } from '../../seeding';
import { THEO, VERA } from '../../startingPeople';

const LETTERS = [
  [
    'Trading hours over the holidays',
    'Some markets close early this week. See the [full schedule](https://brimora.example/hours), or look at [your accounts](/accounts). Questions? [Write to us](mailto:support@brimora.example) or [call](tel:+442079460000).',
  ],
  ['Your deposit has arrived', 'The money is in your wallet, ready to be moved to a trading account.'],
  [
    'Margin requirements for gold and silver change at the start of next week',
    'Please check the free margin of your open positions. The new figures are in the [trading conditions](https://brimora.example/conditions.pdf).',
  ],
  ['Your weekly statement', 'The statement of last week is ready in your personal area.'],
  ['A sign-in from a new device', 'If this was not you, change your password at once.'],
] as const;

const AT_START: Record<string, { all: number; unread: number }> = {
  [VERA]: { all: 25, unread: 3 },
  [THEO]: { all: 140, unread: 128 },
};

/** The person's mails, the newest first. */
export const mailsOf = perPerson(({ user }): MailMessageDetails[] => {
  const { all = 0, unread = 0 } = AT_START[user.email] ?? {};
  return Array.from({ length: all }, (_, index) => {
    const [subject, body] = LETTERS[index % LETTERS.length] ?? LETTERS[0];
    const userStatus = index < unread ? 'none' : 'seen';
    return { id: all - index, subject, body, userStatus, createdAt: hoursAgo(1 + index * 9) };
  });
});

export function removeById(items: { id: number }[], id: string) {
  items.splice(items.indexOf(byId(items, id)), 1);
}

export const holds = (text: string, search: string) =>
  text.toLowerCase().includes(search.trim().toLowerCase());

const mailOf = (person: Person, id: string) => byId(mailsOf(person), id);

export const mailHandlers: Handlers = {
  'user.mail.getRange': ({ person, params, body: { search, userStatus } }) =>
    pageOf(
      mailsOf(person)
        .filter((mail) => holds(mail.subject, search) && (!userStatus || mail.userStatus === userStatus))
        .map(({ body: _, ...mail }) => mail),
      params,
    ),
  'user.mail.getSingle': ({ person, params }) => mailOf(person, params.id),
  'user.mail.markAsSeen': ({ person, params }) => {
    mailOf(person, params.id).userStatus = 'seen';
  },
  'user.mail.delete': ({ person, params }) => removeById(mailsOf(person), params.id),
};
