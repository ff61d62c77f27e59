import { zodResolver } from '@hookform/resolvers/zod';
import { z } from 'zod';
import type { RecipientFilter, VoiceMessage, VoiceMessageAudience } from '@/api';
import { dateKit } from '@/core/dates/dateKit';
import { isRequired } from '@/core/forms/messages';
import { requiredText } from '@/core/forms/rules';
import { translate } from '@/i18n';

const LONGEST_TITLE = 100;
const ids = z.array(z.number());

export const addVoiceMessageFormSchema = z
  .object({
    title: requiredText('voiceMessages:addMessagesForm.title').refine(
      ({ length }) => length <= LONGEST_TITLE,
      {
        error: () => translate('common:forms.errors.max_characters', { count: LONGEST_TITLE }),
      },
    ),
    languages: ids.nullable().refine((chosen) => Boolean(chosen), {
      error: () => isRequired('voiceMessages:addMessagesForm.recepientsLanguage'),
    }),
    registrationDateRange: z.object({ from: z.date(), to: z.date() }).nullable(),
    recipientsType: z.enum(['countries', 'clients', 'partners']),
    /** For countries and clients, `null` means that none is chosen and an empty list means that all are chosen. */
    countries: ids.nullable(),
    clients: ids.nullable(),
    /** Partners that are chosen individually. A level that is chosen as a whole is in `partnersLevels` instead. */
    partners: ids,
    partnersLevels: ids,
  })
  .refine(
    (form) =>
      form.recipientsType === 'partners'
        ? form.partners.length + form.partnersLevels.length > 0
        : form[form.recipientsType] !== null,
    { path: ['recipientsType'] },
  );

export const addVoiceMessageFormResolver = zodResolver(addVoiceMessageFormSchema);

export type MessageForm = z.output<typeof addVoiceMessageFormSchema>;

/**
 * The available clients and partners depend on the registration range, so a change of the range resets these fields.
 */
export const NO_PEOPLE: Pick<MessageForm, 'clients' | 'partners' | 'partnersLevels'> = {
  clients: null,
  partners: [],
  partnersLevels: [],
};

export const EMPTY_FORM: MessageForm = {
  title: '',
  languages: null,
  registrationDateRange: null,
  recipientsType: 'countries',
  countries: null,
  ...NO_PEOPLE,
};

/**
 * The form values of a stored message. They include all of its recipients, even if the lists to choose from are never
 * fetched.
 */
export function formOf(message: VoiceMessage): MessageForm {
  const { recipientsType, registrationDateFrom: from, registrationDateTo: to } = message;
  const userIds = message.users?.map(({ userId }) => userId);
  return {
    ...EMPTY_FORM,
    title: message.title,
    languages: message.languageIds ?? null,
    registrationDateRange: from && to ? { from: dateKit(from).toDate(), to: dateKit(to).toDate() } : null,
    ...(recipientsType === 'countries' && { countries: message.countryIds ?? null }),
    ...(recipientsType === 'clients' && { recipientsType, clients: userIds ?? null }),
    ...(recipientsType === 'partners' && {
      recipientsType,
      partners: userIds ?? [],
      partnersLevels: message.partnerRecipientLevels ?? [],
    }),
  };
}

export const filterOf = (range: MessageForm['registrationDateRange']): RecipientFilter =>
  range ? { registrationDateFrom: range.from.toISOString(), registrationDateTo: range.to.toISOString() } : {};

export const audienceOf = (form: MessageForm): VoiceMessageAudience => ({
  title: form.title,
  recipientsType: form.recipientsType,
  languageIds: form.languages ?? [],
  countryIds: form.countries ?? [],
  userIds: (form.recipientsType === 'clients' ? form.clients : form.partners) ?? [],
  partnerRecipientLevels: form.partnersLevels,
  ...filterOf(form.registrationDateRange),
});

/** Returns a choice of countries or clients in the form's notation: `null` for none, an empty list for all. */
export function encodeChoice(chosen: number[], available: number) {
  if (chosen.length === 0) return null;
  return chosen.length === available ? [] : chosen;
}

type PartnerChoice = Pick<MessageForm, 'partners' | 'partnersLevels'>;

/**
 * Returns the choice of partners after a change in one level. A level that is chosen as a whole is stored as its
 * number, a partial choice as the ids of the partners. The other levels keep their values.
 */
export function withLevelChoice(
  { partners, partnersLevels }: PartnerChoice,
  { level, size, members }: { level: number; size: number; members: number[] },
  chosen: number[],
): PartnerChoice {
  const isWhole = chosen.length > 0 && chosen.length === size;
  const inLevel = new Set(members);
  return {
    partners: [...partners.filter((id) => !inLevel.has(id)), ...(isWhole ? [] : chosen)],
    partnersLevels: [...partnersLevels.filter((other) => other !== level), ...(isWhole ? [level] : [])].sort(
      (a, b) => a - b,
    ),
  };
}
