import { type OperationTypes, operations } from '@/api/catalogue';
import { CONTEST_ROOT, type ContestOperationTypes, contestOperations } from '@/api/contestCatalogue';
import { type Operation, wirePath } from '@/api/operation';

/** The operations of the main backend and of the contest service. No name occurs in both. */
export type Operations = OperationTypes & ContestOperationTypes;
export type OperationName = keyof Operations;

const pathsOf = <Name extends OperationName>(catalogue: Record<Name, Operation>, root?: string) =>
  (Object.keys(catalogue) as Name[]).map((name) => [wirePath(name, catalogue[name], root), name] as const);

export const NAMES_BY_PATH = new Map<string, OperationName>([
  ...pathsOf(operations),
  ...pathsOf(contestOperations, CONTEST_ROOT),
]);
