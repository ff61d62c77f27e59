import { operations } from './catalogue';
import { CONTEST_ROOT, contestOperations } from './contestCatalogue';
import { type Catalogue, wirePath } from './operation';

type Mark = 'changesWithMoney' | 'refusedToPreRegistered';

const pathsIn = (catalogue: Catalogue, root: string, mark: Mark) =>
  Object.entries(catalogue)
    .filter(([, { exceptions }]) => exceptions[mark])
    .map(([name, operation]) => wirePath(name, operation, root));

/** Returns the paths of all operations, of both services, whose catalogue entry has the mark. */
export const pathsWith = (mark: Mark) => [
  ...pathsIn(operations, '', mark),
  ...pathsIn(contestOperations, CONTEST_ROOT, mark),
];
