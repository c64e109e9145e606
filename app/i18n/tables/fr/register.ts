export const register = {
  titles: {
    onboarding: 'Créez votre compte',
    verify: 'Vérifiez votre numéro',
    details: 'Vos renseignements',
  },
  onboardingScreen: {
    email: 'Courriel',
  },
  button: {
    continue: 'Continuer',
  },
  addCard: {
    header: 'Ajoutez un mode de paiement',
    skip: 'Passer cette étape, je le ferai plus tard',
  },
  addNewCard: {
    header: 'Ajoutez votre carte',
    subHeader:
      'Nous l’utiliserons pour vos paiements prévus. Vous pouvez en changer en tout temps.',
    skip: 'Passer cette étape, je le ferai plus tard',
  },
  address: {
    header: 'Quelle est votre adresse?',
  },
  form: {
    header: 'Créez votre compte',
    emailPlaceholder: 'Courriel',
    passwordPlaceholder: 'Mot de passe',
  },
  passwordStrengthFeedback: {
    warning: {
      straight_rows_of_keys_are_easy_to_guess:
        'Les suites de touches voisines sont faciles à deviner',
      short_keyboard_patterns_are_easy_to_guess:
        'Les motifs courts au clavier sont faciles à deviner',
      repeats_like_aaa_are_easy_to_guess:
        'Les répétitions comme «\u00a0aaa\u00a0» sont faciles à deviner',
      repeats_like_abcabcabc_are_only_slightly_harder_to_guess_than_abc:
        '«\u00a0abcabcabc\u00a0» est à peine plus difficile à deviner que «\u00a0abc\u00a0»',
      sequences_like_abc_or_6543_are_easy_to_guess:
        'Les suites comme «\u00a0abc\u00a0» ou «\u00a06543\u00a0» sont faciles à deviner',
      recent_years_are_easy_to_guess: 'Les années récentes sont faciles à deviner',
      dates_are_often_easy_to_guess: 'Les dates sont souvent faciles à deviner',
      'this_is_a_top-10_common_password': 'C’est l’un des 10 mots de passe les plus courants',
      'this_is_a_top-100_common_password': 'C’est l’un des 100 mots de passe les plus courants',
      this_is_a_very_common_password: 'C’est un mot de passe très courant',
      this_is_similar_to_a_commonly_used_password: 'Il ressemble à un mot de passe courant',
      a_word_by_itself_is_easy_to_guess: 'Un mot seul est facile à deviner',
      names_and_surnames_by_themselves_are_easy_to_guess: 'Un nom seul est facile à deviner',
      common_names_and_surnames_are_easy_to_guess: 'Les noms courants sont faciles à deviner',
    },
    suggestions: {
      use_a_few_words_avoid_common_phrases:
        'Utilisez quelques mots, mais pas d’expressions courantes',
      no_need_for_symbols_digits_or_uppercase_letters:
        'Les symboles, les chiffres et les majuscules ne sont pas nécessaires',
      add_another_word_or_two_uncommon_words_are_better:
        'Ajoutez un mot ou deux. Les mots rares sont préférables.',
      use_a_longer_keyboard_pattern_with_more_turns:
        'Utilisez un motif plus long au clavier, avec plus de détours',
      avoid_repeated_words_and_characters: 'Évitez de répéter des mots et des caractères',
      avoid_sequences: 'Évitez les suites',
      avoid_recent_years: 'Évitez les années récentes',
      avoid_years_that_are_associated_with_you: 'Évitez les années liées à votre vie',
      avoid_dates_and_years_that_are_associated_with_you:
        'Évitez les dates et les années liées à votre vie',
      "capitalization_doesn't_help_very_much": 'Les majuscules n’aident pas beaucoup',
      'all-uppercase_is_almost_as_easy_to_guess_as_all-lowercase':
        'Tout en majuscules est presque aussi facile à deviner que tout en minuscules',
      "reversed_words_aren't_much_harder_to_guess":
        'Les mots inversés ne sont pas beaucoup plus difficiles à deviner',
      "predictable_substitutions_like_'@'_instead_of_'a'_don't_help_very_much":
        'Remplacer «\u00a0a\u00a0» par «\u00a0@\u00a0» n’aide pas beaucoup',
    },
  },
  nameContainer: {
    subHeader:
      'Entrez vos renseignements tels qu’ils figurent sur votre pièce d’identité officielle.',
    DOB: 'Date de naissance',
    errors: {
      underAged: 'Vous devez avoir 18 ans ou plus pour utiliser {{appName}}',
    },
    givenNamePlaceholder: 'Prénom officiel',
    middleNamePlaceholder: 'Deuxième prénom officiel',
    onboardingHeader: 'Comment vous appelez-vous?',
    otherNamesPlaceholder: 'Autres prénoms',
    surnamePlaceholder: 'Nom de famille officiel',
    addressPlaceholder: 'Adresse de résidence',
    agreeContinue: 'Accepter et continuer',
  },
  registerAddressBottomSheet: {
    residentialAddress: 'Adresse de résidence',
    confirmAddress: 'Confirmer l’adresse',
    selectState: 'Choisissez votre province',
  },
  registerSkipBottomSheet: {
    header: 'Recommencer?',
    body: 'Si vous revenez en arrière maintenant, vous devrez entrer vos renseignements de nouveau.',
    goBack: 'Revenir en arrière',
    continue: 'Rester et terminer l’inscription',
  },
  pushNotifications: {
    header: 'Ne manquez aucun paiement ni aucune offre',
    subHeader:
      'Nous vous rappellerons vos paiements avant leur échéance et vous parlerons des offres qui pourraient vous plaire.',
    allowNotifications: 'Autoriser les notifications',
    enableNotifications: 'Activer les notifications',
    offer: 'Nouvelles offres de vos magasins préférés!',
    skip: 'Passer cette étape, je le ferai plus tard',
    noThanks: 'Non merci',
    sendNotifications: '{{appName}} peut-il vous envoyer des notifications?',
    specialOffers: 'Nous vous rappellerons vos paiements et vous parlerons des offres spéciales.',
  },
  preApprovedSpend: {
    header: 'À vous de magasiner!',
    subHeader: 'Montant préapprouvé pour vos achats\u00a0: jusqu’à',
    'subHeader-GB': 'Vous pouvez dépenser jusqu’à',
    uniqueHeader: 'Rien que pour vous',
    unique:
      'Ce montant est établi selon vos renseignements. Il peut augmenter à mesure que vous magasinez et payez à temps.',
    fyiHeader: 'Bon à savoir',
    fyi: 'Nous vérifions chaque commande séparément. Une commande peut donc être refusée même si elle est inférieure à ce montant.',
    start: 'Commencer à magasiner',
  },
  reducer: {
    errors: {
      REGISTER_ERROR: {
        account_disabled:
          'Désolé, ce compte est désactivé. Pour obtenir de l’aide, appelez-nous au {{helpLine}}.',
        conflict:
          'Ce courriel appartient déjà à un compte {{appName}}. Connectez-vous plutôt, ou utilisez un autre courriel.',
        email_exists_in_another_region:
          'Ce courriel est associé à un compte {{appName}} dans un autre pays. Veuillez créer un compte avec un autre courriel.',
        existing_phone_number:
          'Ce numéro de cellulaire appartient déjà à un compte {{appName}}. Connectez-vous plutôt, ou utilisez un autre numéro.',
        failed_to_send_sms_verification_code:
          'Désolé, nous n’avons pas pu envoyer de code par texto. Veuillez réessayer plus tard.',
        invalid_email_address: 'Veuillez entrer un courriel valide.',
        invalid_email: 'Veuillez entrer un courriel valide.',
        invalid_mobile: 'Veuillez entrer un numéro de cellulaire valide.',
        invalid_new_password: 'Veuillez choisir un autre mot de passe.',
        invalid_object: 'Veuillez vérifier vos renseignements et réessayer.',
        invalid_phone_number: 'Veuillez entrer un numéro de cellulaire valide.',
        weak_password: 'Veuillez choisir un mot de passe plus fort.',
        defaultError: 'Désolé, nous n’avons pas pu créer votre compte. Veuillez réessayer.',
      },
      REGISTER_STEP_1_FAILURE: {
        invalid_date: 'Veuillez entrer une date valide.',
        no_dob: 'Veuillez entrer votre date de naissance.',
        no_given_names: 'Nous avons besoin de vos prénoms officiels.',
        invalid_given_names:
          'Vos prénoms ne peuvent pas contenir de chiffres ni de caractères spéciaux.',
        invalid_other_given_names:
          'Vos autres prénoms ne peuvent pas contenir de chiffres ni de caractères spéciaux.',
        no_surname: 'Nous avons besoin de votre nom de famille officiel.',
        invalid_surname:
          'Votre nom de famille ne peut pas contenir de chiffres ni de caractères spéciaux.',
        over_age: 'Désolé, vous devez avoir 110 ans ou moins pour utiliser {{appName}}.',
        under_age: 'Désolé, vous devez avoir 18 ans ou plus pour utiliser {{appName}}.',
      },
      RESEND_VERIFY_FAILURE: {
        failed_to_send_sms_verification_code:
          'Désolé, nous n’avons pas pu envoyer de code par texto. Veuillez réessayer plus tard.',
        registration_not_found: 'Cette inscription a expiré. Veuillez recommencer.',
        sms_verification_code_generation_not_allowed:
          'Vous avez demandé trop de codes. Veuillez réessayer plus tard.',
        too_many_requests: 'Vous avez demandé trop de codes. Veuillez réessayer dans une minute.',
        defaultError:
          'Désolé, nous n’avons pas pu vous envoyer un nouveau code. Veuillez réessayer.',
      },
      VERIFY_ERROR: {
        password_reset_code_generation_not_allowed:
          'Désolé, vous avez entré un code incorrect trop de fois ou vous n’avez pas pu terminer la saisie du code.',
        registration_not_found: 'Cette inscription a expiré. Veuillez recommencer.',
        defaultError: 'Désolé, nous n’avons pas pu vérifier votre numéro. Veuillez réessayer.',
        invalid_sms_code: 'Désolé! Ce code est incorrect. Veuillez réessayer.',
        max_sms_code_attempts:
          'Désolé, vous avez entré un code incorrect trop de fois ou vous n’avez pas pu terminer la saisie du code.',
      },
    },
    RESEND_VERIFY_SUCCESS: {
      successNotice: 'Nous vous avons envoyé un nouveau code.',
      successNoticeV2: 'Nouveau code envoyé',
    },
  },
  verifyContainer: {
    codeInputPlaceholder: 'Code de vérification',
    onboardingHeader: 'Entrez le code que vous avez reçu',
    resendSMS: 'Renvoyer le texto',
    enterCode: 'Entrez le code à 6 chiffres envoyé au {{countryCode}} {{mobileNumber}}',
    invalidNumber: 'Le code ne contient que des chiffres.',
  },
};
