/** Whether a typed value will do. `description` is a finished text for the consumer, to be shown when it won't. */
export interface CheckResult {
  isValid: boolean;
  description?: string;
}
