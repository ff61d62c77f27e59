import { type Area, Bare, type Resource, type Visit } from './area';
import { Refusal } from './refusal';
import { LostConnection, Script } from './script';
import { NAMES_BY_PATH } from './services';
import { World } from './world';

/** The session token is renewed after this many requests from signed-in people. The old token remains valid. */
const RENEWED_EVERY = 20;

interface BackendRequest {
  method: string;
  path: string;
  params: Record<string, string>;
  headers: Record<string, string | string[] | undefined>;
  body?: unknown;
}

const json = (status: number, value: unknown): Resource => ({
  status,
  type: 'application/json',
  data: value === undefined ? '' : JSON.stringify(value),
});

/**
 * Merges one kind of entry from all areas. Two entries with the same name throw an error, because the second would
 * silently hide the first.
 */
function joined<Entry>(areas: Record<string, Area>, of: (area: Area) => Record<string, Entry> | undefined) {
  const entries = new Map<string, Entry>();
  const owners = new Map<string, string>();
  for (const [owner, area] of Object.entries(areas)) {
    for (const [name, entry] of Object.entries(of(area) ?? {})) {
      if (owners.has(name)) throw new Error(`Both ${owners.get(name)} and ${owner} answer ${name}`);
      owners.set(name, owner);
      entries.set(name, entry);
    }
  }
  return entries;
}

/** The parameter is `never` so that the handlers of all operations fit into one map. */
type Handler = (call: never) => unknown;

/** Creates a backend from the given areas, with its own world. */
export function createBackend(areas: Record<string, Area>) {
  const handlers = joined<Handler | undefined>(areas, (area) => area.handlers);
  const resources = joined<Handler | undefined>(areas, (area) => area.resources);
  const pages = joined<(visit: Visit) => Resource | Promise<Resource>>(areas, (area) => area.pages);
  const settings = joined(areas, (area) => area.settings);

  const script = new Script();
  const world = new World();
  for (const person of Object.values(areas).flatMap(({ people = [] }) => people)) world.addPerson(person);
  for (const area of Object.values(areas)) area.seed?.(world);

  /**
   * Pages of other services are below "/outside/". The backend's own payment pages are below "/payment-processing/".
   */
  const isPage = (path: string) => /^\/(outside|payment-processing)\//.test(path);

  const notWritten = (path: string) =>
    new Refusal('NotWritten', `The preview does not answer ${path} yet`, 501);

  function visit({ path, params }: BackendRequest) {
    const page =
      pages.get(path) ??
      [...pages].find(([name]) => name.endsWith('*') && path.startsWith(name.slice(0, -1)))?.[1];
    if (!page) throw notWritten(path);
    return page({ path, params, world });
  }

  let answered = 0;

  async function call(request: BackendRequest): Promise<Resource> {
    // The address of a picture may end with its id, or with its id and the name of a variant.
    const [, path = request.path, id, image] = /^(.*)\/(\d+)(?:\/([a-z]+))?$/i.exec(request.path) ?? [];
    const name = NAMES_BY_PATH.get(path);
    if (!name) throw notWritten(path);
    const headers: Record<string, string> = {};
    const header = (key: string) => request.headers[key]?.toString();
    const sent = {
      params: id ? { ...request.params, id, ...(image && { image }) } : request.params,
      body: request.body,
    };

    const result = await script.play(name, sent, async () => {
      const isFetch = request.method === 'GET';
      const handler = (isFetch ? resources : handlers).get(name);
      if (!handler) throw notWritten(path);
      const given = await handler({
        params: sent.params,
        body: sent.body,
        world,
        get person() {
          const person = world.sessions.get(header('fx-token') ?? request.params.token ?? '');
          if (!person) throw new Refusal('Unauthorized', 'The session has ended', 401);
          answered += 1;
          if (!isFetch && answered % RENEWED_EVERY === 0) headers['fx-token'] = world.signIn(person);
          return person;
        },
        header,
        renewToken(token: string) {
          headers['fx-token'] = token;
        },
      } as never);
      return isFetch ? Object.assign(new Bare(''), given) : given;
    });
    const response = result instanceof Bare ? result : json(200, result);
    return { ...response, headers: { ...response.headers, ...headers } };
  }

  return {
    world,
    script,
    settings: () => Object.fromEntries([...settings].map(([name, of]) => [name, of(world.address)])),
    takes: (path: string) => /^\/(\w+\/)?api\./.test(path) || isPage(path),

    /**
     * Returns `undefined` if the connection must break off. An operation without a handler is refused with an error
     * that names it.
     */
    async answer(request: BackendRequest): Promise<Resource | undefined> {
      try {
        return await (isPage(request.path) ? visit(request) : call(request));
      } catch (error) {
        if (error instanceof LostConnection) return undefined;
        if (error instanceof Refusal) return json(error.status, error.body);
        console.error(`${request.path}:`, error);
        return json(500, new Refusal('PreviewFault', String(error)).body);
      }
    },
  };
}
