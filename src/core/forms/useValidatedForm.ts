import {
  type DefaultValues,
  type FieldPath,
  type FieldValues,
  type Resolver,
  useForm,
} from 'react-hook-form';

/**
 * The common behaviour of forms: every change and every blur checks all rules, and a refused submit does not move
 * the focus. A second press on the submit button is ignored by the `useAction` that sends the form.
 */
export const useValidatedForm = <Values extends FieldValues, Submitted extends FieldValues>(
  resolver: Resolver<Values, unknown, Submitted>,
  defaultValues?: DefaultValues<Values>,
  /** `onSubmit` shows no error before the first press on the submit button. */
  mode: 'all' | 'onSubmit' = 'all',
) => {
  const form = useForm<Values, unknown, Submitted>({
    resolver,
    defaultValues,
    mode,
    criteriaMode: 'all',
    shouldFocusError: false,
  });

  /**
   * Validates a field whose rules depend on another field, after that other field has changed. An empty field is
   * skipped, so that it shows no error before the user has filled it in.
   */
  const recheck = (name: FieldPath<Values>) => {
    if (form.getValues(name)) form.trigger(name);
  };
  return { ...form, recheck };
};
