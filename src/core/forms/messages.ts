import { type TextKey, translate } from '@/i18n';

/** `label` is the key of the field's own label. */
export const isRequired = (label: TextKey) =>
  translate('common:forms.errors.field_required', { field: translate(label) });
