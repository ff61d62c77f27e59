import type { GlobalNotification } from '@/api';
import { type Area, perPerson, perWorld } from '../area';
import { isCleared } from '../people';
import { STARTING_PEOPLE } from '../startingPeople';

export const noticesOf = perWorld((): GlobalNotification[] => []);

/** Whether the person has registered a phone. The preview has only one phone, so there is no need to know which. */
const pushOf = perPerson(() => ({ isExisting: false }));

/** The signed-in person's record and rights. */
export const users: Area = {
  handlers: {
    'def.user.user.getCurrentUserInfo': ({ person }) => person.user,
    'def.user.user.prolongToken': ({ person, world }) => world.signIn(person),
    'user.rights.get': ({ person }) => ({
      ...person.rights,
      canDeposit: person.rights.canDeposit && isCleared(person, 'canDepositWithoutKyc'),
      canWithdraw: person.rights.canWithdraw && person.user.status === 'verified',
    }),
    'user.notification.global.getAll': ({ world }) => noticesOf(world),
    'user.mobile.commitAppOpening': () => undefined,
    'user.mobile.hasOpenedApp': () => true,
    'user.onesignal.user.getByOneSignalId': ({ person }) => pushOf(person),
    'user.onesignal.user.create': ({ person }) => {
      pushOf(person).isExisting = true;
    },
  },

  people: STARTING_PEOPLE,
};
