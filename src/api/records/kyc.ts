import type {
  DbQFormFlowTypeOptions,
  DbQFormProcessingKindOptions,
  DbQFormStatusEnumOptions,
  DbQSchemaObjectOfProofKindOptions,
  DbQSchemaObjectOfProofQuestionKindOptions,
  DbQSchemaSectionFieldKindEnumOptions,
  DbQSchemaSectionFieldTypeEnumOptions,
  DbSumsubReviewAnswerOptions,
  DbSumsubReviewRejectTypeOptions,
} from '../enums';
import type { LocalizableText } from './shared';

/** The user's identity verification; the second set of documents has a record of the same form. */
export interface KycRecord {
  status: DbQFormStatusEnumOptions;
  countryId?: number;
  /** By the label that the choice of documents shows. */
  documentTypes?: Record<string, KycDocumentType>;
  sections?: KycSection[];
  /** The steps. */
  objectsOfProof?: ObjectOfProof[];
  /** By reason. */
  rejectReasonsLocalized?: Record<string, LocalizableText>;
  /** The reviewer's words. */
  comment?: string;
  isPendingAutoProcessing?: boolean;
  /** False leaves the camera as the only source of pictures under automatic processing. */
  allowUploadFiles?: boolean;
}

export interface KycDocumentType {
  id: number;
  name: string;
  pages: KycDocumentPage[];
  /** Ids of the countries in which the type is offered. */
  supportedCountries?: number[];
}

export interface KycDocumentPage {
  id: number;
  name: string;
  order: number;
  uploaded: boolean;
}

export interface KycSection {
  /** Also the key under which the section's values are sent. */
  name: string;
  fields: KycField[];
}

export interface KycField {
  id: number;
  /** The key of its value. */
  name: string;
  displayName: LocalizableText;
  /** "none", "splitter" and "signature" hold no value. */
  type: DbQSchemaSectionFieldTypeEnumOptions;
  kind: DbQSchemaSectionFieldKindEnumOptions;
  value?: string | number | boolean;
  hidden?: boolean;
  /** Fields are shown by it, lowest first. */
  priority: number;
}

/** Values by the name of the section, then of the field. */
export type KycFormData = Record<string, Record<string, string | boolean>>;

/** One step of the verification. */
export interface ObjectOfProof {
  id: number;
  kind: DbQSchemaObjectOfProofKindOptions;
  name: string;
  displayName: LocalizableText;
  status: DbQFormStatusEnumOptions;
  order: number;
  /** The name of its form section. */
  section?: string;
  /** Keys of the document types offered. */
  explicitDocumentTypes?: string[];
  /** Names of document types that prove this step too. */
  implicitDocumentTypes?: string[];
  /** Only types that support the chosen country are offered. */
  dependOnCountry?: boolean;
  questions?: KycQuestion[];
  comment?: string;
}

export interface KycQuestion {
  id: number;
  kind: DbQSchemaObjectOfProofQuestionKindOptions;
  order: number;
  required: boolean;
  /** 0 sets no limit. */
  maxAnswers?: number;
  displayQuestion: LocalizableText;
  answers: KycAnswer[];
}

export interface KycAnswer {
  id: number;
  displayAnswer: LocalizableText;
  /** Choosing it asks for a text, `inputFieldValue`. */
  inputField: boolean;
  selectedByUser: boolean;
  inputFieldValue?: string;
}

/** The chosen answers of one question; the text is empty where an answer has none. */
export interface KycAnswerSubmission {
  id: number;
  answers: { id: number; inputFieldValue: string }[];
}

export interface KycSettings {
  processingKind: DbQFormProcessingKindOptions;
  currentKycFlowType: DbQFormFlowTypeOptions;
}

export interface QFormRecord {
  /** What the outside verification service last said. */
  sumsub?: SumsubReviewState;
}

export interface SumsubReviewState {
  lastReviewAnswer: DbSumsubReviewAnswerOptions;
  lastReviewRejectType: DbSumsubReviewRejectTypeOptions;
  rejectReason?: string;
}
