import type { Area } from './area';
import { createBackend } from './backend';

const NAME = 'user.lp.getPoints';

function counting() {
  let points = 0;
  const area: Area = { handlers: { [NAME]: () => ++points } };
  const { answer, script } = createBackend({ area });
  const ask = () => answer({ method: 'POST', path: `/api.${NAME}`, params: {}, headers: {} });
  return { area, script, ask };
}

test('rejects two areas that handle the same operation', () => {
  const { area } = counting();
  expect(() => createBackend({ loyalty: area, market: area })).toThrow(
    `Both loyalty and market answer ${NAME}`,
  );
});

test.each([
  ['refusal', 400, '1'],
  [502, 502, '1'],
  ['page', undefined, '1'],
  ['lostAnswer', undefined, '2'],
] as const)('`script.fail` with `once` makes only the next request fail: %s', async (how, status, next) => {
  const { script, ask } = counting();
  script.fail(NAME, how, { once: true });
  expect((await ask())?.status).toBe(status);
  expect((await ask())?.data).toBe(next);
});

test('a held request is recorded immediately, and its response is determined when it is released', async () => {
  const { script, ask } = counting();
  const release = script.hold(NAME);
  const late = ask();
  await script.received(NAME);
  const undo = script.answer(NAME, 77);
  release();
  expect((await late)?.data).toBe('77');
  undo();
  expect((await ask())?.data).toBe('1');
});
