import type { GlobalNotification } from '@/api';
import { type Area, perWorld } from '../area';
import { STARTING_PEOPLE } from '../startingPeople';

export const noticesOf = perWorld((): GlobalNotification[] => []);

/** The signed-in person: who they are and what they may do. */
export const users: Area = {
  handlers: {
    'def.user.user.getCurrentUserInfo': ({ person }) => person.user,
    'def.user.user.prolongToken': ({ person, world }) => world.signIn(person),
    'user.rights.get': ({ person }) => person.rights,
    'user.notification.global.getAll': ({ world }) => noticesOf(world),
    'user.mobile.commitAppOpening': () => undefined,
    'user.mobile.hasOpenedApp': () => true,
  },

  people: STARTING_PEOPLE,
};
