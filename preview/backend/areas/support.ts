import type { MFileRef, NewTicket, NewTicketComment, TicketDetails } from '@/api';
import { type Area, pageOf, perPerson } from '../area';
import { html } from '../outside';
import type { Person } from '../people';
import { byId, Refusal } from '../refusal';
import { DAY_MS } from '../seeding';
import { THEO } from '../startingPeople';

const AGENT = 'Mira from Support';
const LARGEST_UPLOAD = 20 * 1024 * 1024;

/** The person's tickets, the newest first. */
export const ticketsOf = perPerson((): TicketDetails[] => []);
const filesOf = perPerson(() => new Map<number, MFileRef>());

const ticketOf = (person: Person, id: string) => byId(ticketsOf(person), id);

function addComment(
  person: Person,
  ticket: TicketDetails,
  comment: NewTicketComment,
  user: string,
  at = new Date(),
) {
  if (
    comment.files.reduce((total, { data }) => total + Buffer.byteLength(data, 'base64'), 0) >= LARGEST_UPLOAD
  ) {
    throw new Refusal('Validation', 'FILE_TOO_LARGE');
  }
  const files = comment.files.map((file) => {
    const id = person.world.nextId();
    filesOf(person).set(id, file);
    return { id };
  });
  ticket.modifiedAt = at.toISOString();
  ticket.comments.push({ user, body: comment.body, createdAt: ticket.modifiedAt, files });
}

const nameOf = ({ user }: Person) => [user.firstName, user.lastName].filter(Boolean).join(' ');

function openTicket(person: Person, { subject, ...comment }: NewTicket, at = new Date()) {
  const createdAt = at.toISOString();
  const id = person.world.nextId();
  const ticket: TicketDetails = {
    id,
    subject,
    status: 'open',
    createdAt,
    modifiedAt: createdAt,
    comments: [],
  };
  addComment(person, ticket, comment, nameOf(person), at);
  ticketsOf(person).unshift(ticket);
  return ticket;
}

const ANSWER: NewTicketComment = {
  body: 'Thank you for writing to us. The attached note tells what to do next.',
  files: [
    {
      fileName: 'next-steps.txt',
      type: 'text/plain',
      data: Buffer.from('Send us the number of the account and the time at which it happened.\n').toString(
        'base64',
      ),
    },
  ],
};

const SUBJECTS = ['Deposit has not arrived', 'Change of leverage', 'Statement for last year', 'Swap on gold'];

/** Like the real chat page, this page adds its bar a moment after it has loaded. */
const CHAT_PAGE = `<!doctype html>
<meta charset="utf-8">
<title>Chat</title>
<style>
  body { margin: 0; height: 100vh; display: flex; flex-direction: column; font: 15px sans-serif; color: #272f3c }
  #agent-bar { padding: 16px; background: #272f3c; color: #fff }
  main { flex: 1; overflow: auto }
  p { margin: 12px 48px 0 16px; padding: 12px; border-radius: 12px; background: #eef0f4 }
  p.own { margin: 12px 16px 0 48px; background: #d9f5ea }
  input { box-sizing: border-box; width: 100%; padding: 16px; border: 0; border-top: 1px solid #e3e6ec; font: inherit }
</style>
<main><p>Hello! How can we help you today?</p></main>
<form><input aria-label="Message" placeholder="Write a message…" required></form>
<script>
  const add = (parent, tag, more) => parent.appendChild(Object.assign(document.createElement(tag), more));
  const [main, form, input] = ['main', 'form', 'input'].map((tag) => document.querySelector(tag));
  setTimeout(() => main.before(add(document.body, 'div', { id: 'agent-bar', textContent: '${AGENT}' })), 400);
  form.onsubmit = (event) => {
    event.preventDefault();
    add(main, 'p', { className: 'own', textContent: input.value });
    add(main, 'p', { textContent: 'In the preview nobody reads this chat.' });
    form.reset();
  };
</script>`;

/** Support tickets and the chat page. A new ticket is answered after a short while. */
export const support: Area = {
  handlers: {
    'user.ticket.getRange': ({ person, params, body: { search, status, from = '', to } }) => {
      const found = ticketsOf(person).filter(
        (ticket) =>
          `${ticket.id} ${ticket.subject}`.toLowerCase().includes(search.trim().toLowerCase()) &&
          (!status || ticket.status === status) &&
          ticket.createdAt >= from &&
          (!to || ticket.createdAt <= to),
      );
      return pageOf(
        found.map(({ comments: _, ...ticket }) => ticket),
        params,
      );
    },
    'user.ticket.getSingle': ({ person, params }) => ticketOf(person, params.id),
    'user.ticket.create': ({ person, body, world }) => {
      const ticket = openTicket(person, body);
      world.later(() => addComment(person, ticket, ANSWER, AGENT));
    },
    'user.ticket.close': ({ person, params }) => {
      Object.assign(ticketOf(person, params.id), { status: 'closed', modifiedAt: new Date().toISOString() });
    },
    'user.ticket.reopen': ({ person, params }) => {
      Object.assign(ticketOf(person, params.id), { status: 'open', modifiedAt: new Date().toISOString() });
    },
    'user.ticket.comment.create': ({ person, params, body }) => {
      const ticket = ticketOf(person, params.id);
      if (ticket.status === 'closed') throw new Refusal('TicketClosed', 'The ticket is closed');
      addComment(person, ticket, body, nameOf(person));
    },
    'user.ticket.comment.file.getSingleRef': ({ person, params }) => {
      const file = filesOf(person).get(Number(params.id));
      if (!file) throw new Refusal('FileNotFound', 'There is no such file');
      return file;
    },
  },

  pages: { '/outside/chat/customer/action/open_chat': () => html(CHAT_PAGE) },
  settings: { LIVE_CHAT_URL: (address) => `${address}/outside/chat`, LIVE_CHAT_ACCOUNT: () => '10002000' },

  seed: (world) => {
    const theo = world.person(THEO);
    for (let age = 23; age > 0; age -= 1) {
      const at = Date.now() - age * 2 * DAY_MS;
      const subject = SUBJECTS[age % SUBJECTS.length] ?? '';
      const ticket = openTicket(
        theo,
        { subject, body: 'Could you look into this, please?', files: [] },
        new Date(at),
      );
      addComment(theo, ticket, ANSWER, AGENT, new Date(at + DAY_MS / 8));
      if (age > 1) ticket.status = age === 2 ? 'pending' : 'closed';
    }
  },
};
