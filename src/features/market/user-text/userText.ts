import { z } from 'zod';
import {
  ADDRESS_ALLOWED_PATTERN,
  ADDRESS_FORMAT_PATTERN,
  HAS_LETTER_OR_NUMBER_PATTERN,
  HAS_LETTER_PATTERN,
  PERSON_NAME_ALLOWED_PATTERN,
  PERSON_NAME_FORMAT_PATTERN,
  POSTAL_CODE_ALLOWED_PATTERN,
  POSTAL_CODE_FORMAT_PATTERN,
} from './patterns';

const APOSTROPHE_VARIANTS = /[\u2018-\u201B\u2032\u02BB\u02BC\uFF07]/g;
const HYPHEN_VARIANTS = /[\u2010-\u2015\u2212\uFE58\uFE63\uFF0D]/g;

export const normalizeUnicode = (text: string) => text.normalize('NFC');
export const normalizeApostrophes = (text: string) => text.replace(APOSTROPHE_VARIANTS, "'");
export const normalizeHyphens = (text: string) => text.replace(HYPHEN_VARIANTS, '-');
export const trimText = (text: string) => text.trim();
export const collapseSpaces = (text: string) => text.replace(/ {2,}/g, ' ');
export const getCodePointLength = (text: string) => Array.from(text).length;

interface Normalization {
  preserveLineBreaks?: boolean;
}

const MULTILINE: Normalization = { preserveLineBreaks: true };

export function normalizeUserTextField(text: string, { preserveLineBreaks }: Normalization = {}): string {
  const plain = trimText(normalizeHyphens(normalizeApostrophes(normalizeUnicode(text))));
  const lines = preserveLineBreaks ? plain.split(/\r\n?|\n/) : [plain];
  return lines.map((line) => collapseSpaces(trimText(line))).join('\n');
}

const DEFAULT_MESSAGES = {
  INVALID_CHARACTERS: 'Contains invalid characters.',
  INVALID_FORMAT: 'Invalid format.',
  REQUIRED: 'This field is required.',
  TOO_SHORT: 'Value is too short.',
  TOO_LONG: 'Value is too long.',
};

export type UserTextErrorCode = keyof typeof DEFAULT_MESSAGES;

interface ConstraintError {
  code: UserTextErrorCode;
  message: string;
}

export interface ConstraintResult {
  isValid: boolean;
  normalizedValue: string;
  errors: ConstraintError[];
}

const errorOf = (code: UserTextErrorCode, message = DEFAULT_MESSAGES[code]) => ({ code, message });

const createConstraintResult = (normalizedValue: string, errors: ConstraintError[] = []) => ({
  isValid: errors.length === 0,
  normalizedValue,
  errors,
});

type Validator = (text: string) => ConstraintResult;

/** An empty text is valid here, because a separate rule checks whether the field is required. */
const contentValidator =
  (allowed: RegExp, format: RegExp[], normalization?: Normalization): Validator =>
  (typed) => {
    const text = normalizeUserTextField(typed, normalization);
    if (!allowed.test(text)) return createConstraintResult(text, [errorOf('INVALID_CHARACTERS')]);
    const isWellFormed = !text || format.every((pattern) => pattern.test(text));
    return createConstraintResult(text, isWellFormed ? [] : [errorOf('INVALID_FORMAT')]);
  };

export const validatePersonName = contentValidator(PERSON_NAME_ALLOWED_PATTERN, [
  HAS_LETTER_PATTERN,
  PERSON_NAME_FORMAT_PATTERN,
]);
export const validateFirstName = validatePersonName;
export const validateLastName = validatePersonName;
export const validateFullName = validatePersonName;

export const validateAddressLine = contentValidator(
  ADDRESS_ALLOWED_PATTERN,
  [HAS_LETTER_OR_NUMBER_PATTERN, ADDRESS_FORMAT_PATTERN],
  MULTILINE,
);

export const validatePostalCode = contentValidator(POSTAL_CODE_ALLOWED_PATTERN, [POSTAL_CODE_FORMAT_PATTERN]);

export const validateRequired: Validator = (text) =>
  createConstraintResult(text, text ? [] : [errorOf('REQUIRED')]);

/** Lengths in code points. */
interface Limits {
  minLength?: number;
  maxLength?: number;
}

export function validateLength(
  text: string,
  { minLength = 0, maxLength = Infinity }: Limits,
): ConstraintResult {
  const length = getCodePointLength(text);
  const errors: ConstraintError[] = [];
  if (text && length < minLength)
    errors.push(errorOf('TOO_SHORT', `Must be at least ${minLength} characters.`));
  if (length > maxLength) errors.push(errorOf('TOO_LONG', `Must be at most ${maxLength} characters.`));
  return createConstraintResult(text, errors);
}

interface TextFieldOptions extends Limits {
  required?: boolean;
  /** Called when a rule fails, because the schema may have been created before the texts were loaded. */
  messages?: () => Partial<Record<UserTextErrorCode, string>>;
}

/** A schema that returns the normalised text and reports one issue for each rule that the text breaks. */
export const createTextFieldSchema = (
  validate: Validator,
  options: TextFieldOptions = {},
  normalization?: Normalization,
) =>
  z
    .string()
    .overwrite((text) => normalizeUserTextField(text, normalization))
    .superRefine((text, context) => {
      const size = !text && options.required ? validateRequired(text) : validateLength(text, options);
      for (const { code } of [...validate(text).errors, ...size.errors]) {
        const message = options.messages?.()[code] ?? DEFAULT_MESSAGES[code];
        context.addIssue({ code: 'custom', message, params: { code } });
      }
    });

const builder = (validate: Validator, normalization?: Normalization) => (options?: TextFieldOptions) =>
  createTextFieldSchema(validate, options, normalization);

export const createNameSchema = builder(validatePersonName);
export const createFirstNameSchema = builder(validateFirstName);
export const createLastNameSchema = builder(validateLastName);
export const createFullNameSchema = builder(validateFullName);
export const createAddressLineSchema = builder(validateAddressLine, MULTILINE);
export const createPostalCodeSchema = builder(validatePostalCode);
