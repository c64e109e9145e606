export const helper = {
  biometrics: {
    authenticationCopyAndroid: 'Log in with your fingerprint',
    authenticationMethodUppercaseAndroid: 'Fingerprint',
    authenticationMethodLowercaseAndroid: 'fingerprint',
    authenticationCopyIos: 'Log in with your {{authenticationMethod}}',
    authenticationDefault: 'your fingerprint',
    loginWithType: 'Or log in with {{biometricType}}',
  },
  validationHelper: {
    validAusLicence: {
      vic: '{{stateCode}} licences must contain up to 10 digits.',
      qld: '{{stateCode}} licences must contain 8 or 9 digits.',
      tas: '{{stateCode}} licences must contain between 6 and 8 alphanumeric characters.',
      sa: '{{stateCode}} licences must contain exactly 6 alphanumeric characters.',
      wa: '{{stateCode}} licences must contain exactly 7 digits.',
    },
    validNZLicence: 'New Zealand licence numbers have 2 letters followed by 6 digits.',
    validNZLicenceVersion: 'The licence version has exactly 3 letters or digits.',
    validDate: 'Please enter a valid date.',
    validAgeMin: 'You must be 18 or older to use {{appName}}.',
    validAgeMax: 'You must be under 110 to use {{appName}}.',
    validExpiryDate: 'Passport expiry date should be a future date.',
    validationDescription: {
      AUPassport: 'Passport number must contain 8 or 9 alphanumeric characters.',
      NZPassport: 'Passport number must contain 8 alphanumeric characters.',
      foreignPassport: 'Passport number must contain up to 14 alphanumeric characters.',
    },
  },
};
