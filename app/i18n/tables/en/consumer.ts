export const consumer = {
  profileTab: {
    details: 'My details',
    loyalty: 'Vimro Rewards',
    loyaltyMember: 'MEMBER',
    favs: 'Favourites',
    payments: 'Payment methods',
    tlcard: '{{appName}} Card',
    referral: 'Refer a friend, get {{advocatePromo}}',
    help: 'Help',
    notifications: 'Notifications',
    hiw: 'How it works',
    settings: 'Login settings',
    logout: 'Log out',
    share: 'Share it with your friends',
    terms: {
      link1: 'Terms of Service',
      copy1: ' for {{appName}}, ',
      link2: 'Vimro Rewards terms',
      copy2: ' and ',
      link3: 'Privacy Policy',
    },
  },
  notifications: {
    desc: 'Choose how you’d like to hear about offers, new stores and ideas.',
    disclaimer: 'We’ll always tell you about your orders and payments.',
    pushNotification: 'Push notifications',
    email: 'Email',
  },
  cta: {
    submitting: 'Submitting...',
  },
  flight: {
    title: 'Frequent flyer',
    prompt: 'Link your membership and earn points when you shop.',
    confirmation: 'Your frequent flyer membership is linked.',
    profile: {
      linked: 'Member {{memberId}}, linked on {{linkedDate}}',
      ctaAdd: 'Link',
      ctaRemove: 'Manage',
    },
    update: {
      memberIdLabel: 'Member number',
      surnameLabel: 'Last name',
      terms: {
        text: 'By linking your membership, you agree to its terms.',
        cta: 'Read the terms',
        link: '{{website}}/en-AU/frequent-flyer-terms',
      },
      cta: {
        add: 'Link membership',
        remove: 'Unlink membership',
      },
    },
    eligibilityCriteria: {
      header: 'Your benefits',
      subheading: 'Earn points on eligible {{appName}} purchases.',
      terms: {
        text: 'Not every store and purchase earns points.',
        cta: 'Read the terms',
        link: '{{website}}/en-AU/frequent-flyer-terms',
      },
      ctaLeave: 'Start shopping',
      ctaContinue: 'Manage my membership',
    },
  },
  deliveryAddress: {
    mainPage: {
      header: 'Delivery address',
      subheader: 'Choose where your orders should go.',
      cta: {
        edit: 'Edit',
        done: 'Done',
        delete: 'Delete',
        add: 'Add delivery address',
      },
      preferredLabel: 'Preferred',
    },
    addDeliveryAddress: {
      header: 'Add delivery address',
      name: 'Full name',
      phoneNumber: 'Phone number',
      setAsPreferred: 'Set as preferred address',
      successToast: 'Delivery address added',
      navigateToSearch: 'Search for an address instead',
      cta: {
        save: 'Save address',
      },
    },
    updateAddress: {
      header: 'Residential address',
      subHeader: 'Please enter the address where you live.',
    },
    updateEmail: {
      header: 'Email',
      subHeader: 'Enter your new email. We’ll send you a code to confirm it’s you.',
      finished: 'Your email has been updated',
    },
    updateMobile: {
      header: 'Mobile number',
      subHeader: 'Enter your new mobile number. We’ll send you a code to confirm it’s you.',
      updated: 'Your mobile number has been updated',
      mobile: 'Mobile number',
    },
    updateProfile: {
      titleLinkText: 'Edit',
      name: 'Name',
      verified: 'Verified',
      verify: 'Verify',
      verifyHint: 'Please verify your identity to keep shopping.',
      profile: 'Profile',
      manage: 'Manage',
      subsHeader: 'Offers and news',
      subsDesc: 'Get emails about offers, new stores and ideas from {{appName}}.',
      subsDescV1: 'Emails about offers, new stores and ideas',
    },
    updating: 'Updating...',
    verifying: 'Verifying...',
    update: 'Update',
  },
  reducer: {
    'consumer/CREATE_CONSUMER_DELIVERY_ADDRESS_FAILURE': {
      invalid_object: 'Please check the phone number and the address.',
    },
    'consumer/UPDATE_CONSUMER_ADDRESS_FAILURE': {
      invalid_object: 'Please check your address and try again.',
      address_state_invalid: 'Please enter a valid state.',
      address_state_invalid_GB: 'Please enter a valid county.',
      address_suburb_required: 'Please enter your suburb.',
      address_suburb_required_GB: 'Please enter your town or city.',
      address_suburb_required_US: 'Please enter your city.',
      address_suburb_required_CA: 'Please enter your city.',
      postcode_invalid: 'Please enter a valid postcode or ZIP code.',
    },
    'consumer/CREATE_PROFILE_FAILURE': {
      invalid_object: 'Please check your details and try again.',
      under_age: 'Sorry, you must be 18 or older to use {{appName}}.',
      under_age_GB: 'Sorry, you must be 18 or older to use {{appName}} in the UK.',
      over_age: 'Sorry, you must be 110 or younger to use {{appName}}.',
      invalid_registration: 'This sign-up has expired. Please start again.',
      address_state_invalid: 'Please enter a valid state.',
      address_state_invalid_GB: 'Please enter a valid county.',
      address_suburb_required: 'Please enter your suburb.',
      address_suburb_required_GB: 'Please enter your town or city.',
      address_suburb_required_US: 'Please enter your city.',
      address_suburb_required_CA: 'Please enter your city.',
      postcode_invalid: 'Please enter a valid postcode.',
      postcode_invalid_US: 'Please enter a valid ZIP code.',
      duplicate_identity:
        'It looks like you already have a {{appName}} account. Please log in with it.',
    },
    'consumer/START_UPDATE_EMAIL_FAILURE': {
      verified_mobile_missing: 'Please verify your mobile number before you change your email.',
      sms_messaging_not_enabled:
        'We can’t send an SMS to your mobile number. Please update your number first.',
    },
    'consumer/VERIFICATION_STEP_FAILURE': {
      not_found: 'This code has expired. Please start again.',
      max_attempts_reached: 'You’ve entered a wrong code too many times. Please try again later.',
      invalid_code: 'Sorry! That code is incorrect. Please try again.',
      failed_to_send_code: 'Sorry, we couldn’t send you a code. Please try again later.',
      invalid_phone_number: 'Please enter a valid mobile number.',
      existing_phone_number: 'This mobile number already belongs to another account.',
      declined_due_to_country_origin:
        'Please use a mobile number from the country of your account.',
      duplicate_email: 'This email already belongs to another account.',
      email_exists_in_another_region:
        'This email already belongs to an account in another country.',
      invalid_email_address: 'Please enter a valid email address.',
    },
    'consumer/TOGGLE_SUBSCRIPTION_FAILURE': {
      consumer_subscription_failure:
        'Sorry, we couldn’t change your subscription. Please try again.',
    },
  },
  refused: {
    address: 'We couldn’t change your residential address.',
    deliveryAddress: 'We couldn’t change your delivery addresses.',
    email: 'We couldn’t change your email.',
    mobile: 'We couldn’t change your mobile number.',
    profile: 'We couldn’t save your details.',
    session: 'We couldn’t log out that browser.',
    subscription: 'We couldn’t change what offers and news you get.',
  },
  selectors: {
    resendCode: 'Resend SMS',
    resendingCode: 'Sending SMS...',
    resendEmailCode: 'Resend email',
    resendingEmailCode: 'Sending email...',
    verificationStepLabels: {
      changeEmail: {
        header: 'Enter the SMS code',
        subHeader: 'To change your email, enter the code we sent to your mobile number.',
      },
      changeMobile: {
        header: 'Enter the email code',
        subHeader: 'To change your mobile number, enter the code we sent to your email.',
      },
      verifyEmail: {
        subHeader: 'Enter the code we sent to your new email.',
      },
      verifySms: {
        subHeader: 'Enter the code we sent to your new mobile number.',
      },
    },
  },
  settings: {
    session: {
      header: 'Where you’re logged in',
      manageBrowsers:
        'These browsers are logged in to your account. Log out of any you don’t know.',
      active: 'active now',
      logout: 'Log out',
    },
    header: 'Login settings',
    featureToggle: 'Log in faster with {{biometricType}} or a PIN.',
    iPhoneX: {
      otherFingerprints: 'your fingerprint',
      fingerprint: 'fingerprint login',
      registeredFingerprint: 'fingerprint',
      prefix: 'Use',
      suffix: 'to log in',
    },
    usePinCode: 'Use a PIN to log in',
    biometricsAndPin: 'Biometrics and PIN',
  },
};
