/**
 * Words sign-up from account form to spending limit. Password feedback is keyed by the English
 * sentence in lower case, with underscores for spaces: "Avoid recent years" becomes
 * avoid_recent_years. Apostrophes and hyphens stay in such keys, which is why those are quoted.
 * The displayed text can be reworded freely, as the top-10 entry shows, but a changed key no
 * longer matches. Errors are grouped by failure name, then code; REGISTER_STEP_1_FAILURE has no
 * defaultError, so an unlisted code there finds no text. The minimum age of 18 is written in both
 * underAged and under_age, so the two must change together. RESEND_VERIFY_SUCCESS sits beside
 * errors, not inside it.
 */
export const register = {
  titles: {
    onboarding: 'Create your account',
    verify: 'Verify your number',
    details: 'Your details',
  },
  onboardingScreen: {
    email: 'Email',
  },
  button: {
    continue: 'Continue',
  },
  addCard: {
    header: 'Add a payment method',
    skip: 'Skip this step, I’ll add it later',
  },
  addNewCard: {
    header: 'Add your card',
    subHeader: 'We’ll use it for your scheduled payments. You can change it at any time.',
    skip: 'Skip this step, I’ll add it later',
  },
  address: {
    header: 'What’s your address?',
  },
  form: {
    header: 'Create your account',
    emailPlaceholder: 'Email',
    passwordPlaceholder: 'Password',
  },
  passwordStrengthFeedback: {
    warning: {
      straight_rows_of_keys_are_easy_to_guess: 'Straight rows of keys are easy to guess',
      short_keyboard_patterns_are_easy_to_guess: 'Short keyboard patterns are easy to guess',
      repeats_like_aaa_are_easy_to_guess: 'Repeats like "aaa" are easy to guess',
      repeats_like_abcabcabc_are_only_slightly_harder_to_guess_than_abc:
        'Repeats like "abcabcabc" are only slightly harder to guess than "abc"',
      sequences_like_abc_or_6543_are_easy_to_guess:
        'Sequences like "abc" or "6543" are easy to guess',
      recent_years_are_easy_to_guess: 'Recent years are easy to guess',
      dates_are_often_easy_to_guess: 'Dates are often easy to guess',
      'this_is_a_top-10_common_password': 'This is one of the 10 most common passwords',
      'this_is_a_top-100_common_password': 'This is one of the 100 most common passwords',
      this_is_a_very_common_password: 'This is a very common password',
      this_is_similar_to_a_commonly_used_password: 'This is similar to a common password',
      a_word_by_itself_is_easy_to_guess: 'A word by itself is easy to guess',
      names_and_surnames_by_themselves_are_easy_to_guess: 'Names by themselves are easy to guess',
      common_names_and_surnames_are_easy_to_guess: 'Common names are easy to guess',
    },
    suggestions: {
      use_a_few_words_avoid_common_phrases: 'Use a few words, but no common phrases',
      no_need_for_symbols_digits_or_uppercase_letters:
        'You don’t need symbols, digits or capital letters',
      add_another_word_or_two_uncommon_words_are_better:
        'Add another word or two. Uncommon words are better.',
      use_a_longer_keyboard_pattern_with_more_turns:
        'Use a longer keyboard pattern with more turns',
      avoid_repeated_words_and_characters: 'Avoid repeated words and characters',
      avoid_sequences: 'Avoid sequences',
      avoid_recent_years: 'Avoid recent years',
      avoid_years_that_are_associated_with_you: 'Avoid years that have to do with you',
      avoid_dates_and_years_that_are_associated_with_you:
        'Avoid dates and years that have to do with you',
      "capitalization_doesn't_help_very_much": 'Capital letters don’t help very much',
      'all-uppercase_is_almost_as_easy_to_guess_as_all-lowercase':
        'All capitals are almost as easy to guess as all small letters',
      "reversed_words_aren't_much_harder_to_guess": 'Reversed words aren’t much harder to guess',
      "predictable_substitutions_like_'@'_instead_of_'a'_don't_help_very_much":
        'Swaps like ‘@’ for ‘a’ don’t help very much',
    },
  },
  nameContainer: {
    subHeader: 'Please provide your details as they appear on your government ID.',
    DOB: 'Date of birth',
    errors: {
      underAged: 'You must be 18 or older to use {{appName}}',
    },
    givenNamePlaceholder: 'Legal first name',
    middleNamePlaceholder: 'Legal middle name',
    onboardingHeader: 'What’s your name?',
    otherNamesPlaceholder: 'Other given names',
    surnamePlaceholder: 'Legal last name',
    addressPlaceholder: 'Residential address',
    agreeContinue: 'Agree and continue',
  },
  registerAddressBottomSheet: {
    residentialAddress: 'Residential address',
    confirmAddress: 'Confirm address',
    selectState: 'Select your state',
  },
  registerSkipBottomSheet: {
    header: 'Start again?',
    body: 'If you go back now, you’ll have to enter your details again.',
    goBack: 'Go back',
    continue: 'Stay and finish signing up',
  },
  pushNotifications: {
    header: 'Never miss a payment or an offer',
    subHeader:
      'We’ll remind you before a payment is due, and tell you about offers you might like.',
    allowNotifications: 'Allow notifications',
    enableNotifications: 'Turn on notifications',
    offer: 'New offers from stores you love are here!',
    skip: 'Skip this step, I’ll do this later',
    noThanks: 'No thanks',
    sendNotifications: 'Can {{appName}} send you notifications?',
    specialOffers: 'We’ll remind you of your payments and let you know about special offers.',
  },
  preApprovedSpend: {
    header: 'You’re ready to shop!',
    subHeader: 'You’re pre-approved to spend up to',
    'subHeader-GB': 'You can spend up to',
    uniqueHeader: 'It’s just for you',
    unique: 'This amount is based on your details. It can grow as you shop and pay on time.',
    fyiHeader: 'Good to know',
    fyi: 'We check every order on its own, so an order can be declined even if it’s below this amount.',
    start: 'Start shopping',
  },
  reducer: {
    errors: {
      REGISTER_ERROR: {
        account_disabled:
          'Sorry, this account is disabled. Please call us on {{helpLine}} for help.',
        conflict:
          'This email already belongs to a {{appName}} account. Log in instead, or use a different email.',
        email_exists_in_another_region:
          'This email is associated with a {{appName}} account in another country. Please create a new account with a different email.',
        existing_phone_number:
          'This mobile number already belongs to a {{appName}} account. Log in instead, or use a different number.',
        failed_to_send_sms_verification_code:
          'Sorry, we were unable to send an SMS code at this time. Please try again later.',
        invalid_email_address: 'Please enter a valid email address.',
        invalid_email: 'Please enter a valid email address.',
        invalid_mobile: 'Please enter a valid mobile number.',
        invalid_new_password: 'Please choose a different password.',
        invalid_object: 'Please check your details and try again.',
        invalid_phone_number: 'Please enter a valid mobile number.',
        weak_password: 'Please choose a stronger password.',
        defaultError: 'Sorry, we couldn’t create your account. Please try again.',
      },
      REGISTER_STEP_1_FAILURE: {
        invalid_date: 'Please enter a valid date.',
        no_dob: 'Please enter your date of birth.',
        no_given_names: 'We need your legal given names.',
        invalid_given_names: 'Your given names can’t hold numbers or special characters.',
        invalid_other_given_names:
          'Your other given names can’t hold numbers or special characters.',
        no_surname: 'We need your legal last name.',
        invalid_surname: 'Your last name can’t hold numbers or special characters.',
        over_age: 'Sorry, you must be 110 or younger to use {{appName}}.',
        under_age: 'Sorry, you must be 18 or older to use {{appName}}.',
      },
      RESEND_VERIFY_FAILURE: {
        failed_to_send_sms_verification_code:
          'Sorry, we were unable to send an SMS code at this time. Please try again later.',
        registration_not_found: 'This sign-up has expired. Please start again.',
        sms_verification_code_generation_not_allowed:
          'You’ve asked for too many codes. Please try again later.',
        too_many_requests: 'You’ve asked for too many codes. Please try again in a minute.',
        defaultError: 'Sorry, we couldn’t send you a new code. Please try again.',
      },
      VERIFY_ERROR: {
        password_reset_code_generation_not_allowed:
          "Sorry, you've entered the code incorrectly too many times or you have not been able to complete the code entry.",
        registration_not_found: 'This sign-up has expired. Please start again.',
        defaultError: 'Sorry, we couldn’t verify your number. Please try again.',
        invalid_sms_code: 'Sorry! That code is incorrect. Please try again.',
        max_sms_code_attempts:
          "Sorry, you've entered the code incorrectly too many times or you have not been able to complete the code entry.",
      },
    },
    RESEND_VERIFY_SUCCESS: {
      successNotice: 'We’ve sent you a new code.',
      successNoticeV2: 'New code sent',
    },
  },
  verifyContainer: {
    codeInputPlaceholder: 'Verification code',
    onboardingHeader: 'Enter the code we sent you',
    resendSMS: 'Resend SMS',
    enterCode: 'Enter the 6-digit code we sent to {{countryCode}} {{mobileNumber}}',
    invalidNumber: 'The code has digits only.',
  },
};
