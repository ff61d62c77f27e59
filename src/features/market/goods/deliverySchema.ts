import { zodResolver } from '@hookform/resolvers/zod';
import { z } from 'zod';
import { ProductSizeOptions } from '@/api';
import { isRequired } from '@/core/forms/messages';
import { phoneParts, requiredNumber } from '@/core/forms/rules';
import { type TextKey, translate } from '@/i18n';
import {
  createAddressLineSchema,
  createFirstNameSchema,
  createLastNameSchema,
  createNameSchema,
  createPostalCodeSchema,
} from '../user-text/userText';

export type TextField = 'firstName' | 'lastName' | 'city' | 'address' | 'postalCode';
type Labelled = TextField | 'country' | 'phoneNumber' | 'size';

export const labelOf = (field: Labelled) => `loyaltyProgram:coinsTab.marketTab.goodsForm.${field}` as const;

const DISALLOWED = 'common:forms.errors.symbol_disallowed';

const getUserTextMessages = (
  field: TextField,
  wrongCharacters: TextKey = DISALLOWED,
  wrongFormat: TextKey = DISALLOWED,
) => ({
  INVALID_CHARACTERS: translate(wrongCharacters),
  INVALID_FORMAT: translate(wrongFormat),
  REQUIRED: isRequired(labelOf(field)),
  TOO_SHORT: translate('common:forms.errors.too_short'),
  TOO_LONG: translate('common:forms.errors.too_long'),
});

/** An untouched field is `undefined`. It must count as missing, as an empty text does. */
const createRequiredUserTextSchema = (schema: z.ZodString) => z.string().catch('').pipe(schema);

const text = (
  create: typeof createNameSchema,
  [minLength, maxLength]: [number, number],
  ...messages: Parameters<typeof getUserTextMessages>
) =>
  createRequiredUserTextSchema(
    create({ required: true, minLength, maxLength, messages: () => getUserTextMessages(...messages) }),
  );

export const goodDeliveryFormSchema = z.object({
  firstName: text(createFirstNameSchema, [2, 100], 'firstName'),
  lastName: text(createLastNameSchema, [2, 100], 'lastName'),
  city: text(createNameSchema, [2, 100], 'city'),
  countryId: requiredNumber(labelOf('country')),
  address: text(createAddressLineSchema, [12, 255], 'address'),
  postalCode: text(
    createPostalCodeSchema,
    [2, 12],
    'postalCode',
    'common:forms.errors.numbers_letters_symbols_combination',
    'common:forms.errors.invalid_format',
  ),
  phoneNumber: phoneParts(labelOf('phoneNumber'), ['nationalNumber']),
  size: z.enum(ProductSizeOptions).optional(),
});

export type TypedDelivery = z.input<typeof goodDeliveryFormSchema>;
export type Delivery = z.output<typeof goodDeliveryFormSchema>;

export const goodDeliveryFormResolver = zodResolver(goodDeliveryFormSchema);
