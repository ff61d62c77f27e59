import type {
  DbMailUserStatusEnumOptions,
  DbVoiceMessageRecipientsTypeEnumOptions,
  DbVoiceMessageStatusEnumOptions,
  OneSignalNotificationTypeOptions,
} from '../enums';
import type { LocalizableText, MFileRef, UtcTime } from './shared';

export interface MailFilter {
  /** Empty to find all. */
  search: string;
  userStatus?: DbMailUserStatusEnumOptions;
}

export interface MailMessage {
  id: number;
  subject: string;
  createdAt: UtcTime;
  /** "none" is unread. */
  userStatus: DbMailUserStatusEnumOptions;
}

export interface MailMessageDetails extends MailMessage {
  /** Holds its links in brackets. */
  body: string;
}

/** A channel is on while its flag is false. */
export interface NotificationGroupFlags {
  userId: number;
  notificationGroupId: number;
  memberAreaDisabled: boolean;
  emailDisabled: boolean;
  pushDisabled: boolean;
}

export interface NotificationGroupSettings extends NotificationGroupFlags {
  displayName: LocalizableText;
}

/** The language of each channel; an absent one is the default. */
export interface NotificationLanguageSettings {
  memberAreaLanguageId?: number;
  emailLanguageId?: number;
  appLanguageId?: number;
}

export interface PushRegistration {
  subscriptionId: string;
  notificationType: OneSignalNotificationTypeOptions;
}

export interface VoiceInboxFilter {
  skip: number;
  take: number;
  search: string;
  receivedAtFrom: UtcTime;
  receivedAtTo: UtcTime;
}

export interface VoiceInboxItem {
  id: number;
  title: string;
  sentAt: UtcTime;
  read: boolean;
}

export interface VoiceMessageFilter {
  skip: number;
  take: number;
  status?: DbVoiceMessageStatusEnumOptions;
}

/** A partner's message to clients or to other partners. */
export interface VoiceMessage {
  id: number;
  title: string;
  status: DbVoiceMessageStatusEnumOptions;
  recipientsType: DbVoiceMessageRecipientsTypeEnumOptions;
  /** Absent when it goes to all of the kind. */
  recipientsCount?: number;
  /** How many of the recipients stand at each level below the partner. */
  partnerLevels?: { level: number; count: number }[];
  languageIds?: number[];
  countryIds?: number[];
  /** Chosen one by one; `partnerRecipientLevels` were chosen whole. */
  users?: { userId: number }[];
  partnerRecipientLevels?: number[];
  registrationDateFrom?: UtcTime;
  registrationDateTo?: UtcTime;
  createdAt: UtcTime;
  modifiedAt: UtcTime;
  reviewedAt?: UtcTime;
  sentAt?: UtcTime;
}

/** When the recipients signed up: both ends, or neither. */
export interface RecipientFilter {
  registrationDateFrom?: UtcTime;
  registrationDateTo?: UtcTime;
}

/** An empty list stands for all of its kind. */
export interface VoiceMessageAudience extends RecipientFilter {
  title: string;
  recipientsType: DbVoiceMessageRecipientsTypeEnumOptions;
  languageIds: number[];
  countryIds: number[];
  userIds: number[];
  partnerRecipientLevels: number[];
}

export interface NewVoiceMessage extends VoiceMessageAudience {
  file: MFileRef;
  metaData: VoiceMetaData;
}

export interface VoiceMessageUpdate extends VoiceMessageAudience {
  id: number;
}

/** JSON of `{ waveform: number[], durationSeconds: number }`. */
export type VoiceMetaData = string;

/** A client or a partner to choose. */
export interface RecipientOption {
  id: number;
  name: string;
}
