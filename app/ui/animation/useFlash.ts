import { useEffect, useState } from 'react';

/** True for half a second, false for half a second. */
export function useFlash() {
  const [isOn, setIsOn] = useState(true);
  useEffect(() => {
    const timer = setInterval(() => setIsOn((was) => !was), 500);
    return () => clearInterval(timer);
  }, []);
  return isOn;
}
