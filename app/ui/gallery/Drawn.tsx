import { useCell } from '../../../phone/useCell';
import { TLErrorBoundary } from '../errors/TLErrorBoundary';
import { locale } from './consumer';
import { type Exhibit, propertiesOf } from './exhibit';
import { entries } from './shown';

/** The component with what stands in its fields, drawn anew in another language. */
export function Drawn({ exhibit }: { exhibit: Exhibit }) {
  const { Component } = exhibit;
  return (
    <TLErrorBoundary key={useCell(locale)}>
      <Component {...propertiesOf(exhibit, useCell(entries))} />
    </TLErrorBoundary>
  );
}
