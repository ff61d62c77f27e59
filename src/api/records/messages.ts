import type {
  DbMailUserStatusEnumOptions,
  DbVoiceMessageRecipientsTypeEnumOptions,
  DbVoiceMessageStatusEnumOptions,
  OneSignalNotificationTypeOptions,
} from '../enums';
import type { LocalizableText, MFileRef, UtcTime } from './shared';

export interface MailFilter {
  /** An empty text matches all messages. */
  search: string;
  userStatus?: DbMailUserStatusEnumOptions;
}

export interface MailMessage {
  id: number;
  subject: string;
  createdAt: UtcTime;
  /** "none" means unread. */
  userStatus: DbMailUserStatusEnumOptions;
}

export interface MailMessageDetails extends MailMessage {
  /** Links in the text are enclosed in brackets. */
  body: string;
}

/** The switches for one group of notifications. A channel is on if its flag is `false`. */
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

/** The language of each channel. A missing id means the default language. */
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

/** A voice message from a partner to clients or to other partners. */
export interface VoiceMessage {
  id: number;
  title: string;
  status: DbVoiceMessageStatusEnumOptions;
  recipientsType: DbVoiceMessageRecipientsTypeEnumOptions;
  /** Missing if the message is sent to all clients or to all partners. */
  recipientsCount?: number;
  /** The number of recipients on each level below the partner. */
  partnerLevels?: { level: number; count: number }[];
  languageIds?: number[];
  countryIds?: number[];
  /**
   * The recipients that were selected individually. `partnerRecipientLevels` contains the levels that were selected
   * as a whole.
   */
  users?: { userId: number }[];
  partnerRecipientLevels?: number[];
  registrationDateFrom?: UtcTime;
  registrationDateTo?: UtcTime;
  createdAt: UtcTime;
  modifiedAt: UtcTime;
  reviewedAt?: UtcTime;
  sentAt?: UtcTime;
}

/** The period in which the recipients signed up. Either both dates are set or neither. */
export interface RecipientFilter {
  registrationDateFrom?: UtcTime;
  registrationDateTo?: UtcTime;
}

/** The recipients of a voice message. An empty list means that there is no restriction. */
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

/** The JSON text of `{ waveform: number[], durationSeconds: number }`. */
export type VoiceMetaData = string;

/** A client or partner who can be selected as a recipient. */
export interface RecipientOption {
  id: number;
  name: string;
}
