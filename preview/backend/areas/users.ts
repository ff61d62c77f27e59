import { randomBytes } from 'node:crypto';
import type { Handlers } from '../operations';

/** The signed-in person: who they are and what they may do. */
export const users: Handlers = {
  'def.user.user.getCurrentUserInfo': ({ person }) => person.user,
  'def.user.user.prolongToken': ({ person, world }) => world.signIn(person),
  'user.rights.get': ({ person }) => person.rights,
  'user.notification.global.getAll': ({ world }) => world.notices,
  'user.mobile.commitAppOpening': () => undefined,
  'user.mobile.hasOpenedApp': () => true,
  'user.mobile.calls.generateToken': () => ({ token: randomBytes(16).toString('hex') }),
  'user.mobile.calls.syncUserAsync': () => undefined,
};
