import { useEffect, useEffectEvent, useState } from 'react';
import { useIsFocused } from '../../base/navigation/useIsFocused';
import { t } from '../../i18n/translator';
import { fingerprintSensor, type SensorError } from '../../platform/biometrics';
import { recordError } from '../../services/reporting/errors';

interface Status {
  phase: 'normal' | 'warn' | 'fail' | 'success';
  message: string;
}
interface Answers {
  /** Once the consumer has read of it. */
  onRecognised: () => void;
  onCancelled: (error: SensorError) => void;
}

const TIME_TO_READ = 2000;

/** Listens to the sensor as long as the screen is in front. */
export function useFingerprint(answers: Answers): Status {
  const [status, setStatus] = useState(() => told('normal'));
  const onRecognised = useEffectEvent(answers.onRecognised);
  const onCancelled = useEffectEvent(answers.onCancelled);

  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    let isClosed = false;
    let pause: ReturnType<typeof setTimeout> | undefined;

    async function listen() {
      try {
        await fingerprintSensor.authenticate(() => setStatus(told('warn')));
        if (isClosed) return;
        setStatus(told('success'));
        pause = setTimeout(onRecognised, TIME_TO_READ);
      } catch (failure) {
        if (isClosed) return;
        const error = failure as SensorError;
        setStatus({ phase: 'fail', message: error.message });
        if (String(error.code) === fingerprintSensor.cancelledCode()) onCancelled(error);
      }
    }
    listen();
    return () => {
      isClosed = true;
      clearTimeout(pause);
      release().catch(recordError);
    };
  }, [isFocused]);
  return status;
}

const told = (phase: Exclude<Status['phase'], 'fail'>): Status => ({
  phase,
  message: t(`login.androidFingerprintLoginScreen.${phase}`),
});

async function release() {
  if (!(await fingerprintSensor.isCancelled())) fingerprintSensor.cancel();
}
