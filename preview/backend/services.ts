import { type OperationTypes, operations } from '@/api/catalogue';
import { CONTEST_ROOT, type ContestOperationTypes, contestOperations } from '@/api/contestCatalogue';
import { type Operation, wirePath } from '@/api/operation';

/** Of the main backend and the contest service, which have no name in common. */
export type Operations = OperationTypes & ContestOperationTypes;
export type OperationName = keyof Operations;

const pathsOf = <Name extends OperationName>(catalogue: Record<Name, Operation>, root?: string) =>
  (Object.keys(catalogue) as Name[]).map((name) => [wirePath(name, catalogue[name], root), name] as const);

export const NAMES_BY_PATH = new Map<string, OperationName>([
  ...pathsOf(operations),
  ...pathsOf(contestOperations, CONTEST_ROOT),
]);
