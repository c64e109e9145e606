export const idCheck = {
  title: 'ID verification',
  titleV2: 'Verify your identity',
  countrySearch: {
    placeHolder: 'Search Country',
    noResults: 'No results found',
  },
  idCheckFailed: {
    header: 'Verification unsuccessful',
    verifyIdentity_NZ:
      'We were unable to verify your identity. You can continue to use the {{appName}} app, however you will need to verify your profile before you can make a purchase using {{appName}}.',
    verifyIdentity:
      'We were unable to verify your identity. We need to verify your profile before you can continue shopping with {{appName}}.',
    verifyFailed: 'We couldn’t verify your identity',
    requirementCopy1: 'If you wish to continue, you are required to submit',
    doc1: 'one',
    doc2: 'two',
    requirementCopy2: 'additional identification documents.',
    helpCopy1: 'Visit the',
    helpCopy2: 'help centre',
    helpCopy3: 'to submit your documents.',
    helpGenericCopy1: 'Please',
    helpGenericCopy2: 'visit the help centre',
    helpGenericCopy3:
      'to find out how you can verify your identity and continue shopping with {{appName}}.',
    onContinue: 'Continue',
    submit: 'Submit document',
  },
  passportFormFields: {
    countryOfIssue: 'Country of issue',
    verify: 'Verify',
    identificationUnavailable:
      'This form of identification is not currently available. Please choose a different form of identification.',
    dateOfBirth: 'Date of birth',
    expiryDate: 'Passport expiry date',
    placeholder: {
      passportNumber: 'Passport number',
      givenNames: 'Given name(s)',
      otherGivenNames: 'Middle name(s)',
      surname: 'Last name',
    },
    validationErrors: {
      givenNames: 'Please enter your given name.',
      surname: 'Please enter your family name.',
    },
  },
  idCheckForm: {
    title: 'ID Verification',
    verify: 'Verify your account using one of the following identification methods.',
    verifyV2: 'Choose one of the documents below to verify your identification.',
    containerTitle: 'Select your identification method',
    tabOptions: {
      driverLicence: 'Licence',
      passport: 'Passport',
      medicare: 'Medicare',
    },
    friendlyIdNames: {
      driverLicence_AU: 'Australian Drivers Licence',
      driverLicence_NZ: 'New Zealand Drivers Licence',
      driverLicence: 'Drivers Licence',
      medicare: 'Medicare',
      passport_NZ: 'New Zealand Passport',
      passport: 'Passport',
    },
  },
  idCheckPreview: {
    description: "We've recently introduced ID verification to improve our service.",
    verification_NZ:
      'Before you can purchase using {{appName}}, we will need to verify either your New Zealand Driver Licence or Passport. This is a really simple process and only needs to be completed once.',
    verification:
      'Before you can purchase using {{appName}}, we will need to verify your Australian Driver Licence, Medicare Card or Passport. This is a really simple process and only needs to be completed once.',
    help1: 'If you wish to use an alternative ID please ',
    help2: 'visit the help centre',
    help3: ' to find out how else you can verify your profile.',
    continue: 'Continue',
    skip: "Skip this, I'll do it when I'm ready to purchase",
  },
  idCheckSucceeded: {
    thankyou: 'Thank you!',
    verified: 'Your profile is now verified.',
    continue: 'Continue',
  },
  formFields: {
    state: 'State of issue',
    stateSelector: 'Please select a state',
    firstName: 'First name(s)',
    givenNamePlaceholder: 'Legal first name',
    middleName: 'Middle name(s)',
    middleNamePlaceholder: 'Legal middle name',
    lastName: 'Last name',
    surnamePlaceholder: 'Legal last name',
    licenceNumber: 'Licence number',
    licenceVersion: 'Version (5b on older licences)',
    dob: 'Date of birth',
    verify: 'Verify',
    agreeContinue: 'Agree and Continue',
    help: 'Where do I find this information?',
    fullName: 'Full name on card (must be exact)',
    medicareNumber: 'Medicare number',
    referenceNumber: 'Reference number',
    cardColour: 'Card colour',
  },
  validationErrors: {
    emptyGivenNames: 'Please enter your first name.',
    emptySurname: 'Please enter your last name.',
    emptyFullname: 'Please enter your full name.',
    invalidName:
      'Invalid name. Please ensure that there are no special characters or numbers in your name.',
    invalidGivenNames:
      'Invalid given name. Please ensure that there are no special characters or numbers in your given name.',
    invalidFirstName:
      'Invalid first name. Please ensure that there are no special characters or numbers in your first name.',
    invalidOtherGivenNames:
      'Invalid other given names. Please ensure that there are no special characters or numbers in your other given names.',
    invalidMiddleNames:
      'Invalid middle names. Please ensure that there are no special characters or numbers in your middle names.',
    invalidSurname:
      'Invalid surname. Please ensure that there are no special characters or numbers in your surname.',
    invalidLastName:
      'Invalid last name. Please ensure that there are no special characters or numbers in your last name.',
    invalidMedicareNumber: 'Medicare numbers must contain exactly 10 digits.',
    invalidReferenceNumber: 'Reference numbers must contain exactly 1 digit.',
    invalidExpiryDate: 'Please enter a valid month and year.',
  },
  idCheckSkipBottomSheet: {
    header: 'Are you sure you want to skip?',
    body: 'You won’t be able to make a purchase until you complete this step.',
    skip: 'Yes, I want to skip',
    continue: 'No, I will complete the identity verification',
  },
  auCreditHeader: {
    validTo: 'Valid to',
    firstNames: 'First name(s)',
    middleNames: 'Middle name(s)',
    lastName: 'Last name',
    nameMismatch:
      'This name is different than the one you signed up with. Your profile will be updated to match your government ID.',
    dobMismatch:
      'This date of birth is different than the one you signed up with. Your profile will be updated to match your government ID.',
    congrat: 'Congratulations!',
    idSuccess: 'Your profile was verified. You’re ready to start shopping with {{appName}}.',
    continue: 'Continue',
    agree: 'Agree and continue',
    failureHint:
      'We were unable to verify your identity from the credit reporting agency (CRA) assessment provided for that purpose by ',
    failureHint2:
      '. We can still verify your identity if you provide us with your government ID details above.',
    hardIdHint1:
      'Please choose one of the documents below to verify your identity.\n\nIf you wish to use another kind of ID, please',
    editShort: 'Edit',
    legalName: 'Legal name',
    hardIdHint2: ' visit the help centre ',
    hardIdHint3: 'to find out how else you can verify your profile.',
    hardIdFooter1:
      'I confirm that I am authorised to provide these personal details to {{appName}}. I agree that they are checked with the document issuer or official record holder through outside systems, to confirm my identity and assess my suitability, in accordance with the ',
    hardIdFooter2: 'Terms of Service',
    hardIdFooter3: ' and ',
    hardIdFooter4: 'Privacy Policy',
    hardIdFooter5: '.',
    verify: "You're almost there",
    verifyHint:
      'Before you can purchase using {{appName}} we’ll need to further verify your identity.',
    verifyHint2:
      'I agree that {{appName}} gives my name, residential address and date of birth to a credit reporting agency (CRA). The CRA assesses whether they match its records, to help verify my identity under the Anti-Money Laundering and Counter-Terrorism Financing Act 2006.\n\nYou can verify your identity with your government ID instead by tapping ',
    verifyHint3: 'here',
    verifyHint4: '.',
    alert: {
      title: "You won't be able to make a purchase until you complete this step.",
      message: 'Are you sure you want to skip?',
      skip: 'Skip',
      cancel: 'Cancel',
    },
    edit: 'Edit your details',
    editButton: 'Edit details',
    editHint: 'Please provide your details as they appear on your government ID.',
    review: 'Are these details correct?',
    reviewHint: 'Please make sure they match your government ID so we can verify your identity.',
    address: 'Residential address',
    failedHeader: 'Submit a photo of your ID',
    failedInstruction:
      'We were unable to verify your identity. To finish setting up your account, please upload a photo of one of these documents:\n\n• Australian Driver Licence\n• Medicare Card\n• Australian Passport\n• International Passport\n\nYou can keep using the app, but you can’t make a purchase until this is done.',
    submit: 'Submit Documents',
    later: "I'll do this later",
    verifyFailed: "We weren't able to verify your identity",
    verifyFailedHint: 'You can still verify your account using your government ID.',
    verifyGovtId: 'Verify with government ID',
    or: 'or',
    profileHint: 'Or, if you see a typo, you can fix it and try verification again.',
    fullNamePlaceholder: 'Full legal name',
    dobPlaceholder: 'Date of birth',
  },
  biometric: {
    modal: {
      header: 'Almost set!',
      notify:
        'We’ll notify you once your verification is complete. While you wait checkout hundreds of stores currently offering Dunshale in our shop!',
      continue: 'Continue',
    },
    skip: 'Skip',
    retry: 'Retry',
    headerFail: "We couldn't submit verification",
    headerVerify: 'Verify your identity',
    description: {
      section1: 'We recently introduced identity verification to improve our service.',
      section2:
        'Before you can purchase using {{appName}} we’ll need to verify your account. This is a really simple process and only needs to be completed once.',
      section3:
        'Within the {{appName}} app, you can verify your account using your United Kingdom drivers Licence or International Passport.',
      section4:
        'We were unable to verify your identity. You can continue to use the {{appName}} app, however you will need verify your profile before you can make a purchase using {{appName}}.',
      section5a: 'If you wish to continue, you are required to submit ',
      section5b: 'one',
      section5c: ' additional identification documentation.',
      section6: 'A full list of supported documents can be found on the next page.',
      section7:
        'To continue setting up your account, we’ll need to verify your identity by scanning your Driving Licence or Passport.',
      section8: 'This is a simple process and only needs to be completed once.',
    },
    scanId: 'Scan ID',
    submit: 'Submit Documents',
    update: 'Update Details',
  },
  docType: {
    choose: 'Choose your document',
    photoId: 'It must be an official photo ID',
    passport: 'Passport',
    driverLicence: "Driver's licence",
  },
  reducer: {
    'idCheck/VERIFY_LICENCE_FAILURE': {
      duplicate_identity:
        'This document is already used in another profile. Please check your details and try again.',
      defaultError:
        'Whoops! Something went wrong while verifying your identity. Please try again. We apologise for the inconvenience.',
    },
    'idCheck/VERIFY_MEDICARE_FAILURE': {
      duplicate_identity:
        'This document is already used in another profile. Please check your details and try again.',
      defaultError:
        'Whoops! Something went wrong while verifying your identity. Please try again. We apologise for the inconvenience.',
    },
    'idCheck/VERIFY_PASSPORT_FAILURE': {
      duplicate_identity:
        'This document is already used in another profile. Please check your details and try again.',
      defaultError:
        'Whoops! Something went wrong while verifying your identity. Please try again. We apologise for the inconvenience.',
    },
    rejectedError:
      'We are unable to verify your identity with the information provided. Please check your details and try again, or alternatively select another ID method.',
    defaultSoftCheckError:
      'To complete your account registration, we will need an additional form of ID documentation.',
  },
  resubmitAddress: {
    header: 'Resubmit your address',
    button: 'Resubmit',
  },
  resubmitProfile: {
    header: 'Resubmit your details',
    button: 'Continue',
  },
  verifyAddress: {
    header: "We're unable to verify your address",
    description: 'Please review your residential address details and try again.',
    error:
      "We are unable to verify this residential address. To complete your account registration, you'll need to submit an additional form of ID documentation.",
    continue: 'Continue',
    verifying: 'Verifying...',
    verify: 'Verify',
  },
};
