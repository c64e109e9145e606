import type { CountryCode } from '../../app/base/settings';
import type { Account } from '../Account';

/** The documents that a person was issued. All are invented; days are written "2031-08-31". */
export interface Papers {
  licence: { number: string; state?: string; version?: string };
  medicare?: { number: string; reference: string; colour: string; expiryDate: string };
  passport: { number: string; countryCode: CountryCode; expiryDate: string };
}

/** The numbers come from the account's own, so no two people share one. */
export function papersOf({ id, countryCode }: Account): Papers {
  const digits = id.replace(/\D/g, '').padStart(6, '0').slice(-6);
  const expiryDate = `${new Date().getFullYear() + 4}-08-31`;
  const passport = (number: string) => ({ number, countryCode, expiryDate });
  if (countryCode === 'AU') {
    return {
      licence: { number: `27${digits}`, state: 'NSW' },
      medicare: { number: `2950${digits}`, reference: '1', colour: 'GREEN', expiryDate },
      passport: passport(`PA7${digits}`),
    };
  }
  if (countryCode === 'NZ') {
    return {
      licence: { number: `DL${digits}`, version: '207' },
      passport: passport(`LA${digits}`),
    };
  }
  return { licence: { number: `61${digits}` }, passport: passport(`925${digits}`) };
}
