import { useRef } from 'react';
import {
  type DefaultValues,
  type FieldPath,
  type FieldValues,
  type Resolver,
  useForm,
} from 'react-hook-form';

/**
 * The common behaviour of all forms: every change and every blur checks all rules, and a refused submit does not move
 * the focus.
 *
 * `formState.isSubmitting` is true until the submit handler has finished, and until then the form cannot be submitted
 * again. react-hook-form 7.94 does not prevent that, and a second touch can arrive before the button is rendered as
 * busy.
 */
export const useValidatedForm = <Values extends FieldValues, Submitted extends FieldValues>(
  resolver: Resolver<Values, unknown, Submitted>,
  defaultValues?: DefaultValues<Values>,
) => {
  const form = useForm<Values, unknown, Submitted>({
    resolver,
    defaultValues,
    mode: 'all',
    criteriaMode: 'all',
    shouldFocusError: false,
  });

  const isSending = useRef(false);
  const handleSubmit: typeof form.handleSubmit = (onValid, onInvalid) => async (event) => {
    if (isSending.current) return;
    isSending.current = true;
    try {
      await form.handleSubmit(onValid, onInvalid)(event);
    } finally {
      isSending.current = false;
    }
  };

  /**
   * Validates a field whose rules depend on another field, after that other field has changed. An empty field is
   * skipped, so that it shows no error before the user has filled it in.
   */
  const recheck = (name: FieldPath<Values>) => {
    if (form.getValues(name)) form.trigger(name);
  };
  return { ...form, handleSubmit, recheck };
};
