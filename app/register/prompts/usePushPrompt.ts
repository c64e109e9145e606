import { requestPushPermission } from '../../platform/pushMessaging';
import { recordError } from '../../services/reporting/errors';
import { usePromptAnswer } from './usePromptAnswer';

/** Whatever the consumer tells the phone, the sign-in goes on. When the phone can't ask, the prompt stays. */
export function usePushPrompt() {
  const skip = usePromptAnswer();
  return { skip, allow: () => requestPushPermission().then(skip, recordError) };
}
