import { api, type KycFormData, type MFileRef } from '@/api';
import { toFileRef } from '@/core/files/pickedFiles';
import type { PickedFile } from '@/platform/pickers/types';

/** A kind of verification record, with its operations. */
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
  /** Stored as the user's country. */
  countryId?: number;
  /** Called when the pages and the form's data are uploaded. */
  onSaved?: () => void;
}

/** Submits one step. The first failure stops the process, so that no incomplete step goes to review. */
export async function submitProof(dossier: Dossier, { stepId, pages, data, countryId, onSaved }: Proof) {
  const reading = pages.map(async ({ id, file }) => ({ id, file: await toFileRef(file) }));
  const read = await Promise.all(reading);
  const uploads = read.map(({ id, file }) => dossier.upload(id, file));
  // All uploads must settle first, even if one has failed. An upload that is still in progress could otherwise
  // overwrite the page that the user sends with the next attempt.
  await Promise.allSettled(uploads);
  await Promise.all(uploads);
  await dossier.update(data);
  onSaved?.();
  if (countryId) await api.user.country.update(countryId);
  if (stepId) await dossier.submit(stepId);
}
