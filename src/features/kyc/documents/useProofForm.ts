import { useState } from 'react';
import type { KycFormData, KycRecord, ObjectOfProof } from '@/api';
import { discardCopies } from '@/core/files/pickedFiles';
import { useAction, useDiscardOnLeave } from '@/core/hooks';
import { isHandedIn, isOpen } from '@/core/kyc/steps';
import type { PickedFile } from '@/platform/pickers/types';
import { refreshStatuses } from '../components/KycStep';
import { type FieldValues, fillSection } from './section';
import { type Dossier, MAIN, submitProof } from './submitProof';

export type ProofForm = ReturnType<typeof useProofForm>;

/** Holds what the user has chosen, typed and photographed for one step of a record. `useSubmitProof` sends it. */
export function useProofForm(record: KycRecord, step: ObjectOfProof, dossier: Dossier = MAIN) {
  const keep = useDiscardOnLeave();
  const [awaited, setAwaited] = useState(0);
  const [chosenCountryId, chooseCountry] = useState<number>();
  const [chosenKey, setChosenKey] = useState<string>();
  const [picks, setPicks] = useState<Record<number, PickedFile>>({});
  const [typed, setTyped] = useState<FieldValues>({});

  const types = record.documentTypes ?? {};
  // Once the backend has a page of a document, the user can no longer choose another document.
  const begunKey = Object.keys(types).findLast(
    (key) => step.explicitDocumentTypes?.includes(key) && types[key]?.pages?.some(({ uploaded }) => uploaded),
  );
  const documentKey = begunKey ?? chosenKey;
  const document = documentKey === undefined ? undefined : types[documentKey];
  const pages = document?.pages ?? [];

  return {
    record,
    step,
    dossier,
    isEditable: isOpen(step),
    countryId: chosenCountryId ?? record.countryId,
    chooseCountry,
    documentKey,
    document,
    isDocumentFixed: begunKey !== undefined,
    chooseDocument: (key: string) => {
      if (key === chosenKey) return;
      discardCopies(Object.values(picks));
      setPicks({});
      setChosenKey(key);
    },
    pages,
    picks,
    /** While a page is on its way, the step must not be submitted: it would be sent with the page's previous file. */
    isAwaiting: awaited > 0,
    awaitFile: (source: () => Promise<PickedFile | null>) => {
      setAwaited((count) => count + 1);
      return source().finally(() => setAwaited((count) => count - 1));
    },
    pick: (pageId: number, file: PickedFile) => {
      keep(file);
      if (picks[pageId]) discardCopies([picks[pageId]]);
      setPicks((others) => ({ ...others, [pageId]: file }));
    },
    hasAllPages: pages.every(({ id, uploaded }) => picks[id] || uploaded),
    section: fillSection(
      record.sections?.find(({ name }) => name === step.section),
      typed,
    ),
    setField: (name: string, value: string | boolean) => setTyped((others) => ({ ...others, [name]: value })),
  };
}

interface Submission {
  /** The name of the form in error records. */
  name: string;
  /** Sent instead of the section's values. */
  data?: KycFormData;
  /** The first submission also sets the user's country to that of the document. */
  setsCountry?: boolean;
  /** The next step refetches the record on its own, so the submission does not wait for the refetch. */
  hasNextStep?: boolean;
  /**
   * Called when the pages and values are uploaded, before the step is submitted. `documentType` is the document's
   * name in the format of the analytics.
   */
  onSaved?: (documentType?: string) => void;
  onSent?: (documentType?: string) => void;
  /** `wasSent` is false if the step had already been submitted earlier. */
  onward: (wasSent: boolean) => void;
}

/** Returns the action of the "Submit" button. After a failure the form keeps its content for the next attempt. */
export function useSubmitProof(
  { step, dossier, document, pages, picks, section, countryId, isEditable }: ProofForm,
  { name, data = section.data, setsCountry, hasNextStep, onSaved, onSent, onward }: Submission,
) {
  return useAction({
    name,
    key: `${dossier.recordUrl} ${step.id}`,
    perform: async () => {
      if (isHandedIn(step)) return false;
      const documentType = document?.name?.toLowerCase().replace(/\s+/g, '_');
      await submitProof(dossier, {
        stepId: step.id,
        // The pages that a read-only form shows are already uploaded.
        pages: pages.flatMap(({ id }) => (isEditable && picks[id] ? [{ id, file: picks[id] }] : [])),
        data,
        countryId: setsCountry && step.status === 'notVerified' ? countryId : undefined,
        onSaved: () => onSaved?.(documentType),
      });
      onSent?.(documentType);
      const refreshed = refreshStatuses(dossier.recordUrl);
      if (!hasNextStep) await refreshed;
      return true;
    },
    onward,
    advice: true,
    // If the step has been submitted although the request failed, the next press must not submit it again.
    onFailure: () => refreshStatuses(dossier.recordUrl),
  });
}
