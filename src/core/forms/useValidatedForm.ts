import { type DefaultValues, type FieldValues, type Resolver, useForm } from 'react-hook-form';

/**
 * The one way in which forms of this app behave: each change and each field that is left is judged by all rules,
 * and a refused submit leaves the focus where it is. `formState.isSubmitting` is true from the press until the
 * submit handler has ended, so a button that shows it cannot be pressed twice.
 */
export const useValidatedForm = <Values extends FieldValues, Submitted extends FieldValues>(
  resolver: Resolver<Values, unknown, Submitted>,
  defaultValues?: DefaultValues<Values>,
) =>
  useForm<Values, unknown, Submitted>({
    resolver,
    defaultValues,
    mode: 'all',
    criteriaMode: 'all',
    shouldFocusError: false,
  });
