import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { getErrorMessage, getIsSubscribed } from '../store/consumerSelectors';

const SHOWN_FOR = 5000;

/** The error with which the switch went back, for a while. The slice's other errors aren't for this screen. */
export function useSubscriptionError() {
  const isSubscribed = useSelector(getIsSubscribed);
  const errorMessage = useSelector(getErrorMessage);
  const [last, setLast] = useState<{ isSubscribed: boolean; error?: string | null }>({
    isSubscribed,
  });
  if (last.isSubscribed !== isSubscribed) setLast({ isSubscribed, error: errorMessage });

  useEffect(() => {
    if (!last.error) return;
    const timer = setTimeout(() => setLast({ ...last, error: null }), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [last]);
  return last.error;
}
