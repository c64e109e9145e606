import dayjs from 'dayjs';
import { useState } from 'react';
import { now } from '../../platform/clock';
import { show } from '../gallery/exhibit';
import { number } from '../gallery/fields';
import { TLText } from '../text/TLText';
import { TLCountdownTimer } from './TLCountdownTimer';

function Countdown({ seconds }: { seconds: number }) {
  const [start] = useState(() => dayjs(now()));
  return (
    <TLText>
      Expires in <TLCountdownTimer endTime={start.add(seconds, 'second')} />
    </TLText>
  );
}

export const exhibit = show(Countdown, { seconds: number(90) });
