const other = {
  maxLength: { givenNames: 49, surname: 49, passportNumber: 14 },
  showExpiryDate: true,
  hasMultipleGivenNames: true,
  isVerificationEnabled: true,
};

const byCountry: Record<string, Partial<typeof other>> = {
  AU: { maxLength: { givenNames: 31, surname: 31, passportNumber: 9 }, showExpiryDate: false },
  NZ: { maxLength: { givenNames: 60, surname: 60, passportNumber: 8 } },
};

/** By the country that issued the passport. */
export const getPassportConfig = (countryCode?: string | null) => ({
  ...other,
  ...byCountry[countryCode ?? ''],
});
