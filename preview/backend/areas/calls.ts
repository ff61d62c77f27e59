import { randomBytes } from 'node:crypto';
import type { CallTimes, Manager } from '@/api';
import { type Area, pageOf, perPerson, perWorld, type Resource } from '../area';
import { type Person, VERIFIED } from '../people';
import { Refusal } from '../refusal';
import { HOUR_MS } from '../seeding';
import type { World } from '../world';

export const CARLA = 'carla@brimora.example';
export const HUGO = 'hugo@brimora.example';

interface Call extends CallTimes {
  fromId?: number;
}

/** All calls, the newest first. */
const callsOf = perWorld((): Call[] => []);

const managersOf = perPerson(
  ({ user }): Record<'account' | 'bd', Manager | null> => ({
    account: user.hasAccountManager
      ? {
          fullName: 'Ingrid Solberg',
          email: 'ingrid.solberg@brimora.example',
          contact: '+44 7700 900-123',
          phone: '+44 20 7946 0123',
          info: 'Monday to Friday, 9:00 to 18:00 UTC.\nSpeaks English and Norwegian.',
        }
      : null,
    bd: user.hasBdManager
      ? { fullName: 'Tomas Reyes', email: 'tomas.reyes@brimora.example', contact: '+44 7700 900-456' }
      : null,
  }),
);

const personOf = ({ people }: World, id?: number) => people.find(({ user }) => user.id === id);
const partyOf = ({ user }: Person) => ({
  email: user.email,
  fullName: `${user.firstName} ${user.lastName}`.trim(),
});

/**
 * Records a report about a call. Both sides of the call and the call service send reports, in any order, and the
 * first value of each field is kept.
 */
function note(world: World, report: Call) {
  const known = callsOf(world).find(({ streamCallId }) => streamCallId === report.streamCallId);
  if (known) Object.assign(known, { ...report, ...known });
  else callsOf(world).unshift({ ...report });
}

function photoOf(manager: Manager | null): Resource {
  if (!manager) throw new Refusal('ManagerNotFound', 'There is no such manager');
  return {
    type: 'image/svg+xml',
    data: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 70 70"><rect width="70" height="70" fill="#d7efe6"/>
      <circle cx="35" cy="28" r="13" fill="#0b7a5c"/><ellipse cx="35" cy="68" rx="25" ry="23" fill="#0b7a5c"/></svg>`,
  };
}

const MAY_CALL = { featureRights: { allowCalls: true, voiceMessages: false } };

/** Calls between people, and the managers who look after them. */
export const calls: Area = {
  handlers: {
    'user.mobile.calls.generateToken': ({ person }) => {
      // The call SDK reads the user's id from the middle part of the token.
      const claims = Buffer.from(JSON.stringify({ user_id: String(person.user.id) })).toString('base64url');
      return { token: `preview.${claims}.${randomBytes(16).toString('hex')}` };
    },
    'user.mobile.calls.syncUserAsync': () => undefined,
    'user.mobile.calls.searchAsync': ({ person, world, params }) => ({
      users: world.people
        .filter((other) => other !== person)
        .map((other) => ({
          ...partyOf(other),
          userId: other.user.id,
          isAppInstalled: !other.user.preRegistration,
          isCallsAllowed: other.rights.featureRights.allowCalls,
        }))
        .filter(({ userId, email, fullName }) =>
          `${userId} ${email} ${fullName}`.toLowerCase().includes(params.search.toLowerCase()),
        ),
    }),
    'user.mobile.calls.updateCallTimesAsync': ({ person, world, body }) =>
      note(world, body.toId ? { ...body, fromId: person.user.id } : body),
    'user.mobile.calls.callsHistoryAsync': ({ person, world, body }) => {
      const own = callsOf(world).filter(({ fromId, toId }) => [fromId, toId].includes(person.user.id));
      const party = (id?: number) => {
        const found = personOf(world, id);
        return found ? partyOf(found) : null;
      };
      return {
        totalCount: own.length,
        calls: pageOf(own, body).items.map(({ fromId, toId, ...times }) => ({
          ...times,
          from: party(fromId),
          to: party(toId),
        })),
      };
    },
    'user.account.manager.my.tryGet': ({ person }) => managersOf(person).account,
    'user.bd.manager.my.tryGet': ({ person }) => managersOf(person).bd,
  },

  resources: {
    'user.account.manager.my.tryGetPhoto': ({ person }) => photoOf(managersOf(person).account),
    'user.bd.manager.my.tryGetPhoto': ({ person }) => photoOf(managersOf(person).bd),
  },

  pages: {
    // The real call service reports each new call to the backend. In the preview, the virtual phone does this.
    '/outside/calls/created': ({ world, params: { id = '', from, to } }) => {
      note(world, {
        streamCallId: id,
        fromId: Number(from),
        toId: Number(to),
        createdAt: new Date().toISOString(),
      });
      const called = personOf(world, Number(to));
      return {
        type: 'application/json',
        data: JSON.stringify({ calledName: called && partyOf(called).fullName }),
      };
    },
  },

  settings: { CALL_SERVICE_KEY: () => 'previewcalls' },

  people: [
    {
      situation: 'may make calls, has a history of them and a manager',
      user: {
        ...VERIFIED,
        id: 71,
        email: CARLA,
        firstName: 'Carla',
        lastName: 'Moreno',
        hasAccountManager: true,
      },
      rights: MAY_CALL,
      accounts: [{ balance: 2400 }],
    },
    {
      situation: 'may make calls and be called',
      user: { ...VERIFIED, id: 72, email: HUGO, firstName: 'Hugo', lastName: 'Haddad' },
      rights: MAY_CALL,
    },
  ],

  seed: (world) => {
    for (let index = 0; index < 12; index += 1) {
      const created = Date.now() - (index + 1) * 9 * HOUR_MS;
      const after = (seconds: number) => new Date(created + seconds * 1000).toISOString();
      const isAnswered = index % 3 !== 1;
      callsOf(world).push({
        streamCallId: `brimora-${created}`,
        ...(index % 2 ? { fromId: 72, toId: 71 } : { fromId: 71, toId: 72 }),
        createdAt: after(0),
        startedAt: isAnswered ? after(6) : undefined,
        endedAt: after(isAnswered ? 62 + index * 415 : 30),
      });
    }
  },
};
