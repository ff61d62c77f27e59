import { useRef } from 'react';
import {
  type DefaultValues,
  type FieldPath,
  type FieldValues,
  type Resolver,
  useForm,
} from 'react-hook-form';

/**
 * The one way in which forms of this app behave: each change and each field that is left is judged by all rules,
 * and a refused submit leaves the focus where it is. `formState.isSubmitting` is true from the press until the
 * submit handler has ended. Until then the form cannot be sent again, not even by a second touch that a busy
 * phone hands over together with the first, before the button is drawn as busy.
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

  /** For a field whose rules look at another one as well, when that one changes. An empty one is left in peace. */
  const recheck = (name: FieldPath<Values>) => {
    if (form.getValues(name)) form.trigger(name);
  };
  return { ...form, handleSubmit, recheck };
};
