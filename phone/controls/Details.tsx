/** A value that is too long for its line; opened, it stands whole. */
export function Details({ title, value }: { title: React.ReactNode; value: unknown }) {
  if (value === undefined || value === null) return title;
  const text = typeof value === 'string' ? value : JSON.stringify(value, null, 2);
  return (
    <details className="long">
      <summary>{title}</summary>
      <pre>{text}</pre>
    </details>
  );
}
