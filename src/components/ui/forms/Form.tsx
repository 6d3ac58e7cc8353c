import { createContext, type PropsWithChildren, use, useLayoutEffect, useState } from 'react';

function newForm() {
  let sends = 0;
  return {
    isSending: () => sends > 0,
    beginSending() {
      sends++;
      return () => void sends--;
    },
  };
}

const EnclosingForm = createContext(newForm());

/**
 * What is sent is what stands in the form: while one of its buttons works, its fields and choices
 * take no change. They stay enabled, since Android closes the keyboard of a disabled field.
 *
 * Every screen is a form. What may be changed all the while, as a search, gets one of its own.
 */
export function Form({ children }: PropsWithChildren) {
  const [form] = useState(newForm);
  return <EnclosingForm value={form}>{children}</EnclosingForm>;
}

/** For a control that sends its form. The kit's buttons have it built in. */
export function useSendsForm(isSending: boolean) {
  const form = use(EnclosingForm);
  useLayoutEffect(() => (isSending ? form.beginSending() : undefined), [form, isSending]);
}

/** For whatever changes a form: `onPress={unlessSending(choose)}`. The kit's fields have it built in. */
export function useUnlessSending() {
  const { isSending } = use(EnclosingForm);
  return <Inputs extends unknown[], Outcome>(
      change: ((...inputs: Inputs) => Outcome) | undefined,
    ) =>
    (...inputs: Inputs) =>
      isSending() ? undefined : change?.(...inputs);
}
