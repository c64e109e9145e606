import { useEffect, useEffectEvent, useState } from 'react';
import { dismissKeyboard } from '../../platform/keyboard';
import { useFieldOrder } from '../../register/useFieldOrder';
import type { Checks } from './checks';

interface Options<Document> {
  /** The host keeps what is typed; the form keeps only its messages. */
  document: Document;
  onChange: (document: Document) => void;
  checks: () => Checks<Document>;
  onSubmit: () => void;
  /** Before a field that failed is focused: it may have to be drawn first. */
  onRefused?: (field: keyof Document & string) => void;
  /** Passports: a message goes when its field is edited, and all go when this changes. */
  issuer?: string;
}

export type DocumentForm<Document> = ReturnType<typeof useDocumentForm<Document>>;

/** Checks a document on submit, up to the first field that fails, and hands it over when no field has a message. */
export function useDocumentForm<Document>({
  document,
  onChange,
  checks,
  onSubmit,
  onRefused,
  issuer,
}: Options<Document>) {
  type Field = keyof Document & string;
  type Messages = Partial<Record<Field, string | null>>;
  const { focus, place } = useFieldOrder<Field>();
  const [validationErrors, setValidationErrors] = useState<Messages>({});
  const [refusal, setRefusal] = useState<{ field: Field }>();
  const clearsOnEdit = issuer !== undefined;

  const [lastIssuer, setLastIssuer] = useState(issuer);
  if (issuer !== lastIssuer) {
    setLastIssuer(issuer);
    setValidationErrors({});
  }

  const focusDrawn = useEffectEvent(focus);
  useEffect(() => {
    if (refusal) focusDrawn(refusal.field);
  }, [refusal]);

  function fieldDidChange(field: Field, value: string) {
    if (clearsOnEdit) setValidationErrors((messages) => ({ ...messages, [field]: null }));
    onChange({ ...document, [field]: value });
  }

  function validate() {
    const messages = { ...validationErrors };
    for (const [field, { isValid, description }] of checks()) {
      messages[field] = isValid ? null : description;
      if (!isValid) return { messages, refused: field };
    }
    return { messages };
  }

  function submit() {
    const { messages, refused } = validate();
    setValidationErrors(messages);
    if (refused === undefined) return onSubmit();
    dismissKeyboard(); // a field that still has the focus would not be scrolled back into sight
    onRefused?.(refused);
    setRefusal({ field: refused });
  }

  const shown = (field: Field, next?: Field) => ({
    value: String(document[field] ?? ''),
    error: validationErrors[field],
    ...place(field, next),
  });
  return {
    focus,
    submit,
    fieldDidChange,
    allFieldsFilled: (...fields: Field[]) => fields.every((field) => document[field]),
    text: (field: Field, next?: Field) => ({
      ...shown(field, next),
      onChangeText: (typed: string) => fieldDidChange(field, typed),
    }),
    date: (field: Field) => ({
      ...shown(field),
      onChange: (typed: string) => fieldDidChange(field, typed),
    }),
  };
}
