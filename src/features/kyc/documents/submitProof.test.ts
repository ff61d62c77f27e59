import { scriptBackend } from '@/core/http/scriptedBackend';
import { clearToken, setFxToken } from '@/core/stores/auth';
import { files } from '@/platform/files';
import { MAIN, submitProof } from './submitProof';

const SEQUENCE = [
  '/api.user.qform.document.page.upload',
  '/api.user.qform.update',
  '/api.user.country.update',
  '/api.user.kyc.object.of.proof.submitAndComplete',
];

it.each(SEQUENCE)('stops if the next user signs in during %s', async (slow) => {
  const uri = files.at(files.cachesFolder, 'page');
  files.write(uri, 'AAAA', true);
  const pages = [{ id: 10, file: { uri, name: 'page.png', type: 'image/png', size: 3 } }];
  setFxToken('mine');
  const requests = scriptBackend(async ({ path }) => {
    if (path === slow) {
      await new Promise((later) => setTimeout(later));
      clearToken();
      setFxToken('theirs');
    }
    return { body: {} };
  });

  await expect(submitProof(MAIN, { stepId: 1, pages, data: {}, countryId: 1 })).rejects.toThrow();
  expect(requests.map(({ path }) => path)).toEqual(SEQUENCE.slice(0, SEQUENCE.indexOf(slow) + 1));
});
