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

/** The user's identity verification. The second set of documents has a record of the same type. */
export interface KycRecord {
  status: DbQFormStatusEnumOptions;
  countryId?: number;
  /** The document types by the label under which the user selects them. */
  documentTypes?: Record<string, KycDocumentType>;
  sections?: KycSection[];
  /** The steps of the verification. */
  objectsOfProof?: ObjectOfProof[];
  /** The translated texts by the reason of the rejection. */
  rejectReasonsLocalized?: Record<string, LocalizableText>;
  /** The comment of the reviewer. */
  comment?: string;
  isPendingAutoProcessing?: boolean;
  /**
   * During automatic processing, the user can upload files only if this is `true`. Otherwise only the camera is
   * available.
   */
  allowUploadFiles?: boolean;
}

export interface KycDocumentType {
  id: number;
  name: string;
  pages: KycDocumentPage[];
  /** The ids of the countries that have this document type. */
  supportedCountries?: number[];
}

export interface KycDocumentPage {
  id: number;
  name: string;
  order: number;
  uploaded: boolean;
}

export interface KycSection {
  /** The name is also the key under which the values of the section are sent. */
  name: string;
  fields: KycField[];
}

export interface KycField {
  id: number;
  /** The name is also the key under which the value is sent. */
  name: string;
  displayName: LocalizableText;
  /** Fields of the types "none", "splitter" and "signature" have no value. */
  type: DbQSchemaSectionFieldTypeEnumOptions;
  kind: DbQSchemaSectionFieldKindEnumOptions;
  value?: string | number | boolean;
  hidden?: boolean;
  /** Fields are sorted by their priority, the lowest first. */
  priority: number;
}

/** The values of a form, by the name of the section and then of the field. */
export type KycFormData = Record<string, Record<string, string | boolean>>;

/** A step of the verification. */
export interface ObjectOfProof {
  id: number;
  kind: DbQSchemaObjectOfProofKindOptions;
  name: string;
  displayName: LocalizableText;
  status: DbQFormStatusEnumOptions;
  order: number;
  /** The name of the form section that belongs to this step. */
  section?: string;
  /** The keys of the document types that the user can select. */
  explicitDocumentTypes?: string[];
  /** The names of document types that complete this step too, when they are uploaded in another step. */
  implicitDocumentTypes?: string[];
  /** The user can select only document types that support the selected country. */
  dependOnCountry?: boolean;
  questions?: KycQuestion[];
  comment?: string;
}

export interface KycQuestion {
  id: number;
  kind: DbQSchemaObjectOfProofQuestionKindOptions;
  order: number;
  required: boolean;
  /** 0 means no limit. */
  maxAnswers?: number;
  displayQuestion: LocalizableText;
  answers: KycAnswer[];
}

export interface KycAnswer {
  id: number;
  displayAnswer: LocalizableText;
  /** The user must enter a text with this answer, which is stored as `inputFieldValue`. */
  inputField: boolean;
  selectedByUser: boolean;
  inputFieldValue?: string;
}

/** The selected answers to one question. `inputFieldValue` is empty for an answer without a text. */
export interface KycAnswerSubmission {
  id: number;
  answers: { id: number; inputFieldValue: string }[];
}

export interface KycSettings {
  processingKind: DbQFormProcessingKindOptions;
  currentKycFlowType: DbQFormFlowTypeOptions;
}

export interface QFormRecord {
  /** The latest result of the external verification service. */
  sumsub?: SumsubReviewState;
}

export interface SumsubReviewState {
  lastReviewAnswer: DbSumsubReviewAnswerOptions;
  lastReviewRejectType: DbSumsubReviewRejectTypeOptions;
  rejectReason?: string;
}
