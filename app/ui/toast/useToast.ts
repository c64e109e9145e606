import { useEffect, useState } from 'react';

/** Whether a screen's own toast is visible, and the function that shows it; it hides `timeout` milliseconds later. */
export function useToast({ timeout }: { timeout: number }) {
  const [isVisible, setIsVisible] = useState(false);
  useEffect(() => {
    if (!isVisible) return;
    const timer = setTimeout(() => setIsVisible(false), timeout);
    return () => clearTimeout(timer);
  }, [isVisible, timeout]);
  return [isVisible, setIsVisible] as const;
}
