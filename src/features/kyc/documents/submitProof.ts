import { api, type KycFormData, type MFileRef } from '@/api';
import { toFileRef } from '@/core/files/pickedFiles';
import type { PickedFile } from '@/platform/pickers/types';

/** A record with the operations that belong to it. */
export interface Dossier {
  recordUrl: string;
  storedPageUrl: string;
  upload(pageId: number, file: MFileRef): Promise<unknown>;
  update(data: KycFormData): Promise<unknown>;
  submit(stepId: number): Promise<unknown>;
}

const { kyc, qform } = api.user;

export const MAIN: Dossier = {
  recordUrl: kyc.getSingleUrl,
  storedPageUrl: qform.document.page.tryGetSingleByDocumentPageUrl,
  upload: qform.document.page.upload,
  update: qform.update,
  submit: kyc.object.of.proof.submitAndComplete,
};

export const ADDITIONAL: Dossier = {
  recordUrl: kyc.additional.getSingleUrl,
  storedPageUrl: qform.document.page.additional.tryGetSingleByDocumentPageUrl,
  upload: qform.document.page.additional.upload,
  update: qform.additional.update,
  submit: kyc.object.of.proof.additional.submitAndComplete,
};

interface Proof {
  stepId?: number;
  pages: { id: number; file: PickedFile }[];
  data: KycFormData;
  /** Becomes the person's country. */
  countryId?: number;
  /** The pages and the form's data have arrived. */
  onSaved?: () => void;
}

/** Hands in one step. The first failure ends it, so that nothing goes to review with a part missing. */
export async function submitProof(dossier: Dossier, { stepId, pages, data, countryId, onSaved }: Proof) {
  const reading = pages.map(async ({ id, file }) => ({ id, file: await toFileRef(file) }));
  const read = await Promise.all(reading);
  const uploads = read.map(({ id, file }) => dossier.upload(id, file));
  // An upload still under way after a failure could overtake the page that is sent with the next press.
  await Promise.allSettled(uploads);
  await Promise.all(uploads);
  await dossier.update(data);
  onSaved?.();
  if (countryId) await api.user.country.update(countryId);
  if (stepId) await dossier.submit(stepId);
}
