/*
 * Shows the newest entry of the `sent` log, or a hint while that log is empty, beside a switch
 * bound to `isFailing`. A falsy last entry, such as an empty string, brings the hint too.
 */
import { Details } from '../controls/Details';
import { CellSwitch } from '../controls/Switch';
import { isFailing, sent } from '../parts/share';
import type { Section } from '../Section';
import { useLog } from '../useCell';

function Content() {
  const last = useLog(sent).at(-1);
  return (
    <>
      <CellSwitch label="The share sheet fails" cell={isFailing} />
      {last ? (
        <Details title="Shared last" value={last} />
      ) : (
        <p className="hint">Nothing was shared yet.</p>
      )}
    </>
  );
}

export const section: Section = { title: 'Sharing', tab: 'outside', place: 85, Content };
