import { useRef } from 'react';

interface Focusable {
  focus(): void;
}

/** Lets the return key lead from one field of a form to the next, with the keyboard staying up. */
export function useFieldOrder<Name extends string>() {
  const fields = useRef<Partial<Record<Name, Focusable | null>>>({});
  const focus = (name: Name) => fields.current[name]?.focus();
  return {
    focus,
    /** Properties for the field of this name. */
    place: (name: Name, next?: Name) => ({
      ref(field: Focusable | null) {
        fields.current[name] = field;
      },
      ...(next && {
        returnKeyType: 'next' as const,
        submitBehavior: 'submit' as const,
        onSubmitEditing: () => focus(next),
      }),
    }),
  };
}
