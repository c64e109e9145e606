/*
 * Sends the analytics events of the check, each named from the workflow it runs in and the step
 * reached. PROFILE at the form step gives id_check_profile_form.
 */
import { EventTracker } from '../services/analytics/EventTracker';
import type { IdCheckWorkflow } from './store/records';

const idCheckEventWord: Partial<Record<IdCheckWorkflow, string>> = {
  POST_LOGIN: 'login',
  POST_REGISTER: 'registration',
  PROFILE: 'profile',
  FAILED_PREAPPROVAL: 'failed_preapproval',
  PRE_BARCODE_CREATION: 'barcode',
};

const track = (step: string) => (workflowName: IdCheckWorkflow | null) => {
  // Null or a workflow without a word leaves a double underscore, as in id_check__landing.
  const word = (workflowName && idCheckEventWord[workflowName]) ?? '';
  EventTracker.trackEvent(`id_check_${word}_${step}`);
};

export const trackLandingEvent = track('landing');
export const trackFormEvent = track('form');
export const trackSuccessEvent = track('success');
export const trackFailureEvent = track('failure');
