import type { Handlers } from '../operations';

export const copyTrading: Handlers = {
  'user.ct.isVisible': ({ person }) => person.seesCopyTrading,
};
