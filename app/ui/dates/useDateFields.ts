import { useRef } from 'react';
import { t } from '../../i18n/translator';
import { dismissKeyboard } from '../../platform/keyboard';
import {
  type DatePart,
  isDate,
  isImpossible,
  lengthOf,
  pad,
  partsShown,
  readParts,
  writeParts,
} from './dateParts';

export interface DateFieldsOptions {
  /** "DD/MM/YYYY", or as much of it as is typed. Without this property anything can be typed. */
  value?: string | null;
  onChange?: (value: string) => void;
  /** When the year is typed to its end. Without it the keyboard goes then. */
  onComplete?: (value: string) => void;
  isMonthFirst?: boolean;
  /** The value's day is "01". */
  hideDay?: boolean;
}

interface Options extends DateFieldsOptions {
  /** When a day or a month makes the value a date. */
  onDate?: (value: string) => void;
}

/** Properties of a date's fields, in the order in which they stand. Typing one to its end leads to the next. */
export function useDateFields({
  value,
  onChange,
  onComplete,
  onDate,
  isMonthFirst = false,
  hideDay = false,
}: Options) {
  const fields = useRef<Partial<Record<DatePart, { focus(): void } | null>>>({});
  const parts = readParts(value, hideDay);
  const shown = partsShown(isMonthFirst, hideDay);

  function type(part: DatePart, text: string) {
    if (value !== undefined && isImpossible(part, text)) {
      onChange?.(value ?? '');
      return;
    }
    const typed = pad(part, text);
    const date = writeParts({ ...parts, [part]: typed });
    onChange?.(date);
    const isFull = typed.length === lengthOf[part];
    if (part === 'year') {
      if (isFull) (onComplete ?? dismissKeyboard)(date);
      return;
    }
    if (isDate(date)) onDate?.(date);
    const next = shown[shown.indexOf(part) + 1];
    if (isFull && next) fields.current[next]?.focus();
  }

  return shown.map((part) => ({
    part,
    /** For the fields after the first. */
    register(field: { focus(): void } | null) {
      fields.current[part] = field;
    },
    field: {
      value: parts[part],
      placeholder: t(`sharedComponents.validatedDateInput.${placeholders[part]}`),
      accessibilityHint: t(`sharedComponents.spoken.${part}`),
      maxLength: lengthOf[part],
      keyboardType: 'numeric' as const,
      onChangeText: (text: string) => type(part, text),
    },
  }));
}

const placeholders = { day: 'dd', month: 'mm', year: 'yyyy' };
