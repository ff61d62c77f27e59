import { useState } from 'react';
import type { KycFormData, KycRecord, ObjectOfProof } from '@/api';
import { discardCopies } from '@/core/files/pickedFiles';
import { useAction, useDiscardOnLeave } from '@/core/hooks';
import type { PickedFile } from '@/platform/pickers/types';
import { refreshStatuses } from '../components/KycStep';
import { isHandedIn, isOpen } from '../gate/kycTables';
import { type FieldValues, fillSection } from './section';
import { type Dossier, MAIN, submitProof } from './submitProof';

export type ProofForm = ReturnType<typeof useProofForm>;

/** What the person has chosen, typed and photographed for one step of a record. Nothing of it is sent yet. */
export function useProofForm(record: KycRecord, step: ObjectOfProof, dossier: Dossier = MAIN) {
  const keep = useDiscardOnLeave();
  const [chosenCountryId, chooseCountry] = useState<number>();
  const [chosenKey, setChosenKey] = useState<string>();
  const [picks, setPicks] = useState<Record<number, PickedFile>>({});
  const [typed, setTyped] = useState<FieldValues>({});

  const types = record.documentTypes ?? {};
  // A document of which the backend has a page already cannot be changed for another.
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
    pick: (pageId: number, file: PickedFile) => {
      keep(file);
      if (picks[pageId]) discardCopies([picks[pageId]]);
      setPicks((others) => ({ ...others, [pageId]: file }));
    },
    hasAllPages: pages.every(({ id }) => picks[id]) || pages.every(({ uploaded }) => uploaded),
    section: fillSection(
      record.sections?.find(({ name }) => name === step.section),
      typed,
    ),
    setField: (name: string, value: string | boolean) => setTyped((others) => ({ ...others, [name]: value })),
  };
}

interface Submission {
  /** Names the form in error records. */
  name: string;
  /** In place of the section's values. */
  data?: KycFormData;
  /** A first submission makes the document's country the person's. */
  setsCountry?: boolean;
  /** The step that follows reads the record by itself, so nobody waits for it here. */
  hasNextStep?: boolean;
  /** Pages and values have arrived; the step is yet to be handed in. `documentType` is the document's name as analytics knows it. */
  onSaved?: (documentType?: string) => void;
  onSent?: (documentType?: string) => void;
  /** `wasSent` is false for a step that had been handed in before. */
  onward: (wasSent: boolean) => void;
}

/** The press on "Submit". After a failure the form holds all that it held, for the next press. */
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
        // What a form that is read-only still shows has been sent.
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
  });
}
