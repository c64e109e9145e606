import { useLatest } from '../base/useLatest';

/** Changes single fields of a record that its owner keeps whole. Autofill changes several before the first change is drawn. */
export function useFieldChange<Whole extends object>(
  whole: Whole,
  onChange: (whole: Whole) => void,
) {
  const latest = useLatest(whole);
  return (field: keyof Whole, value: string) => {
    latest.current = { ...latest.current, [field]: value };
    onChange(latest.current);
  };
}
