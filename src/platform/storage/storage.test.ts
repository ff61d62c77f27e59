import { encryptedStorage, plainStorage } from '.';

test('the two stores are independent of each other, and report their changes', () => {
  const changes: string[] = [];
  const end = plainStorage.listen((key) => changes.push(key));
  plainStorage.set('a', '1');
  encryptedStorage.set('a', '2');
  expect([plainStorage.get('a'), encryptedStorage.get('a')]).toEqual(['1', '2']);
  plainStorage.clear();
  end();
  plainStorage.set('b', '3');
  expect(changes).toEqual(['a', 'a']);
  expect([plainStorage.get('a'), encryptedStorage.get('a')]).toEqual([undefined, '2']);
});
