import type { NotificationGroupSettings, NotificationLanguageSettings, ShippingAddress } from '@/api';
import { type Area, perPerson } from '../area';
import { Refusal } from '../refusal';
import { VERA } from '../startingPeople';

const GROUPS = ['Deposits and withdrawals', 'Trading accounts', 'Copy trading', 'Promotions and news'];

interface Settings {
  address: ShippingAddress | null;
  groups: NotificationGroupSettings[];
  languages: NotificationLanguageSettings | null;
}

export const settingsOf = perPerson(
  ({ user }): Settings => ({
    address: null,
    groups: GROUPS.map((name, index) => ({
      userId: user.id,
      notificationGroupId: index + 1,
      displayName: { translations: { en: name } },
      memberAreaDisabled: false,
      emailDisabled: index === GROUPS.length - 1,
      pushDisabled: false,
    })),
    languages: null,
  }),
);

/** The person's own settings: password, shipping address and notifications. */
export const settings: Area = {
  handlers: {
    'user.user.changePassword': ({ person, params }) => {
      if (params.oldPassword !== person.password) throw new Refusal('InvalidCredentials');
      person.password = params.newPassword;
    },

    'user.profile.getCurrentUserProfile': ({ person: { user } }) => ({
      phone: user.phone,
      email: user.email,
    }),
    'user.profile.getShippingAddress': ({ person }) => settingsOf(person).address,
    'user.profile.updateShippingAddress': ({ person, body }) => {
      settingsOf(person).address = body;
    },

    'user.notification.group.user.settings.isEnabled': ({ person }) => person.user.confirmation.profile,
    'user.notification.group.user.settings.get': ({ person }) => settingsOf(person).groups,
    'user.notification.group.user.settings.update': ({ person, body }) => {
      const group = settingsOf(person).groups.find(
        (one) => one.notificationGroupId === body.notificationGroupId,
      );
      if (!group || body.userId !== person.user.id) throw new Refusal('NotFound', 'There is no such group');
      Object.assign(group, body);
    },
    'user.notification.languages.settings.tryGet': ({ person }) => settingsOf(person).languages,
    'user.notification.languages.settings.update': ({ person, body }) => {
      settingsOf(person).languages = body;
    },
  },

  seed: (world) => {
    settingsOf(world.person(VERA)).address = {
      countryId: 1,
      state: 'Greater London',
      city: 'London',
      streetName1: 'Alder Row',
      postalCode: 'N1 7GU',
      house: '14',
    };
  },
};
