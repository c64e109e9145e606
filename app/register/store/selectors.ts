import type { Dayjs } from 'dayjs';

declare global {
  interface StoreState {
    register: {
      crpEnabled?: boolean;
      givenNames?: string;
      otherGivenNames?: string;
      surname?: string;
      dob?: Dayjs;
    };
  }
}

/** The credit-reporting policy is part of what this consumer agrees to. */
export const getCRPEnabled = ({ register }: StoreState) => register.crpEnabled ?? false;

/** Who signs up: typed, checked and not yet sent. The consumer's own slice has the profile that the service holds. */
export const getRegisterProfile = ({
  register: { givenNames, otherGivenNames, surname, dob },
}: StoreState) => ({ givenNames, otherGivenNames, surname, dob });
