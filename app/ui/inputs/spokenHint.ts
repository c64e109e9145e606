/** What a screen reader says after a field's label. */
export const spokenHint = (...parts: unknown[]) => parts.filter(Boolean).join('. ') || undefined;
