import { type Area, perPerson } from '../area';
import { VERA } from '../startingPeople';

export const copyTradingOf = perPerson(({ user }) => ({ isVisible: user.email === VERA }));

export const copyTrading: Area = {
  handlers: {
    'user.ct.isVisible': ({ person }) => copyTradingOf(person).isVisible,
  },
};
