declare global {
  interface StoreState {
    idCheck: {
      lastWorkflow?: string | null;
      identityCheckStatus?: string | null;
      hasPassedIdCheckInCurrentSession?: boolean;
    };
  }
}

/** The check that ran last, also when it is over. */
export const getLastWorkflow = ({ idCheck }: StoreState) => idCheck.lastWorkflow ?? null;
export const getIsIdVerified = ({ idCheck }: StoreState) =>
  idCheck.identityCheckStatus === 'VERIFIED';
export const getIsIdNotRequired = ({ idCheck }: StoreState) =>
  idCheck.identityCheckStatus === 'NOT_REQUIRED';
/** Since the app was started. */
export const getHasPassedIdCheckInCurrentSession = ({ idCheck }: StoreState) =>
  idCheck.hasPassedIdCheckInCurrentSession ?? false;
