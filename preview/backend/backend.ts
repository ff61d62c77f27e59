import { type OperationName, operations } from '@/api/catalogue';
import { wirePath } from '@/api/operation';
import { accounts } from './areas/accounts';
import { copyTrading } from './areas/copyTrading';
import { marketing, marketingResources } from './areas/marketing';
import { publicData, publicResources } from './areas/publicData';
import { signIn } from './areas/signIn';
import { trading } from './areas/trading';
import { users } from './areas/users';
import { verification } from './areas/verification';
import type { Call, Handlers, Resource, Resources } from './operations';
import { Refusal } from './refusal';
import type { World } from './world';

const handlers: Handlers = {
  ...publicData,
  ...signIn,
  ...users,
  ...accounts,
  ...trading,
  ...copyTrading,
  ...verification,
  ...marketing,
};
const resources: Resources = { ...publicResources, ...marketingResources };

const names = new Map(
  (Object.keys(operations) as OperationName[]).map((name) => [wirePath(name, operations[name]), name]),
);

export interface BackendRequest {
  method: string;
  path: string;
  params: Record<string, string>;
  headers: Record<string, string | string[] | undefined>;
  body?: unknown;
}

export interface BackendAnswer {
  status: number;
  headers: Record<string, string>;
  body: string | Uint8Array;
}

const json = (status: number, value: unknown, headers = {}): BackendAnswer => ({
  status,
  headers: { 'content-type': 'application/json', ...headers },
  body: value === undefined ? '' : JSON.stringify(value),
});

/** Answers one request to an operation; what nobody has written yet is refused by name. */
export async function answer(world: World, request: BackendRequest): Promise<BackendAnswer> {
  const headers: Record<string, string> = {};
  const header = (name: string) => request.headers[name]?.toString();
  // The address of a picture may end with its id.
  const [, path = request.path, id] = /^(.*)\/(\d+)$/.exec(request.path) ?? [];
  const name = names.get(path);
  const handler = name && (request.method === 'GET' ? resources[name] : handlers[name]);
  const call = {
    params: id ? { ...request.params, id } : request.params,
    body: request.body,
    world,
    get person() {
      const person = world.sessions.get(header('fx-token') ?? request.params.token ?? '');
      if (!person) throw new Refusal('Unauthorized', 'The session has ended', 401);
      return person;
    },
    header,
    renewToken(token: string) {
      headers['fx-token'] = token;
    },
  };
  try {
    if (!handler) throw new Refusal('NotWritten', `The preview does not answer ${request.path} yet`, 501);
    // The table pairs each name with the handler of its own call.
    const result = await (handler as (call: Call<OperationName>) => unknown)(call as Call<OperationName>);
    if (request.method === 'GET') {
      const { type, data, headers } = result as Resource;
      return { status: 200, headers: { 'content-type': type, ...headers }, body: data };
    }
    return json(200, result, headers);
  } catch (error) {
    if (error instanceof Refusal) return json(error.status, error.body);
    console.error(`${request.path}:`, error);
    return json(500, new Refusal('PreviewFault', String(error)).body);
  }
}
