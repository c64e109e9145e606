/**
 * Supplies the French wording for proving identity, from choosing a document to success, rejection
 * or another attempt. Split sentences differ in spacing: `help1` to `help3` carry their own
 * spaces, but `requirementCopy1`, `doc1` and `requirementCopy2` have none at the edges, so
 * whatever joins them must add them. `doc1` and `doc2` are feminine to agree with "pièce(s)",
 * giving "vous devez soumettre une pièce(s) d’identité supplémentaire(s)." Keys ending in `_NZ` or
 * `_AU` are country wordings. Under `reducer`, the licence, Medicare and passport failures repeat
 * the same two messages, so edits belong in all three; `rejectedError` and `defaultSoftCheckError`
 * sit outside those action groups.
 */
export const idCheck = {
  title: 'Vérification d’identité',
  titleV2: 'Vérifiez votre identité',
  countrySearch: {
    placeHolder: 'Rechercher un pays',
    noResults: 'Aucun résultat',
  },
  idCheckFailed: {
    header: 'La vérification a échoué',
    verifyIdentity_NZ:
      'Nous n’avons pas pu vérifier votre identité. Vous pouvez continuer à utiliser l’appli {{appName}}, mais vous devrez faire vérifier votre profil avant de pouvoir faire un achat avec {{appName}}.',
    verifyIdentity:
      'Nous n’avons pas pu vérifier votre identité. Nous devons vérifier votre profil avant que vous puissiez continuer à magasiner avec {{appName}}.',
    verifyFailed: 'Nous n’avons pas pu vérifier votre identité',
    requirementCopy1: 'Pour continuer, vous devez soumettre',
    doc1: 'une',
    doc2: 'deux',
    requirementCopy2: 'pièce(s) d’identité supplémentaire(s).',
    helpCopy1: 'Visitez le',
    helpCopy2: 'centre d’aide',
    helpCopy3: 'pour soumettre vos documents.',
    helpGenericCopy1: 'Veuillez',
    helpGenericCopy2: 'visiter le centre d’aide',
    helpGenericCopy3:
      'pour savoir comment vérifier votre identité et continuer à magasiner avec {{appName}}.',
    onContinue: 'Continuer',
    submit: 'Soumettre le document',
  },
  passportFormFields: {
    countryOfIssue: 'Pays de délivrance',
    verify: 'Vérifier',
    identificationUnavailable:
      'Cette pièce d’identité n’est pas acceptée pour l’instant. Veuillez en choisir une autre.',
    dateOfBirth: 'Date de naissance',
    expiryDate: 'Date d’expiration du passeport',
    placeholder: {
      passportNumber: 'Numéro de passeport',
      givenNames: 'Prénom(s)',
      otherGivenNames: 'Deuxième(s) prénom(s)',
      surname: 'Nom de famille',
    },
    validationErrors: {
      givenNames: 'Veuillez entrer votre prénom.',
      surname: 'Veuillez entrer votre nom de famille.',
    },
  },
  idCheckForm: {
    title: 'Vérification d’identité',
    verify: 'Vérifiez votre compte avec l’une des pièces d’identité suivantes.',
    verifyV2: 'Choisissez l’un des documents ci-dessous pour vérifier votre identité.',
    containerTitle: 'Choisissez votre pièce d’identité',
    tabOptions: {
      driverLicence: 'Permis',
      passport: 'Passeport',
      medicare: 'Medicare',
    },
    friendlyIdNames: {
      driverLicence_AU: 'Permis de conduire australien',
      driverLicence_NZ: 'Permis de conduire néo-zélandais',
      driverLicence: 'Permis de conduire',
      medicare: 'Medicare',
      passport_NZ: 'Passeport néo-zélandais',
      passport: 'Passeport',
    },
  },
  idCheckPreview: {
    description:
      'Nous avons récemment ajouté la vérification d’identité pour améliorer notre service.',
    verification_NZ:
      'Avant que vous puissiez faire un achat avec {{appName}}, nous devons vérifier votre permis de conduire ou votre passeport néo-zélandais. C’est très simple et vous ne le ferez qu’une fois.',
    verification:
      'Avant que vous puissiez faire un achat avec {{appName}}, nous devons vérifier votre permis de conduire australien, votre carte Medicare ou votre passeport. C’est très simple et vous ne le ferez qu’une fois.',
    help1: 'Pour utiliser une autre pièce d’identité, veuillez ',
    help2: 'visiter le centre d’aide',
    help3: ' pour savoir comment vérifier votre profil autrement.',
    continue: 'Continuer',
    skip: 'Passer, je le ferai au moment d’acheter',
  },
  idCheckSucceeded: {
    thankyou: 'Merci!',
    verified: 'Votre profil est maintenant vérifié.',
    continue: 'Continuer',
  },
  formFields: {
    state: 'État de délivrance',
    stateSelector: 'Veuillez choisir un État',
    firstName: 'Prénom(s)',
    givenNamePlaceholder: 'Prénom officiel',
    middleName: 'Deuxième(s) prénom(s)',
    middleNamePlaceholder: 'Deuxième prénom officiel',
    lastName: 'Nom de famille',
    surnamePlaceholder: 'Nom de famille officiel',
    licenceNumber: 'Numéro de permis',
    licenceVersion: 'Version (5b sur les anciens permis)',
    dob: 'Date de naissance',
    verify: 'Vérifier',
    agreeContinue: 'Accepter et continuer',
    help: 'Où se trouve ce renseignement?',
    fullName: 'Nom complet sur la carte (exactement)',
    medicareNumber: 'Numéro Medicare',
    referenceNumber: 'Numéro de référence',
    cardColour: 'Couleur de la carte',
  },
  validationErrors: {
    emptyGivenNames: 'Veuillez entrer votre prénom.',
    emptySurname: 'Veuillez entrer votre nom de famille.',
    emptyFullname: 'Veuillez entrer votre nom complet.',
    invalidName:
      'Nom non valide. Vérifiez que votre nom ne contient ni caractères spéciaux ni chiffres.',
    invalidGivenNames:
      'Prénom non valide. Vérifiez que votre prénom ne contient ni caractères spéciaux ni chiffres.',
    invalidFirstName:
      'Prénom non valide. Vérifiez que votre prénom ne contient ni caractères spéciaux ni chiffres.',
    invalidOtherGivenNames:
      'Autres prénoms non valides. Vérifiez qu’ils ne contiennent ni caractères spéciaux ni chiffres.',
    invalidMiddleNames:
      'Deuxièmes prénoms non valides. Vérifiez qu’ils ne contiennent ni caractères spéciaux ni chiffres.',
    invalidSurname:
      'Nom de famille non valide. Vérifiez qu’il ne contient ni caractères spéciaux ni chiffres.',
    invalidLastName:
      'Nom de famille non valide. Vérifiez qu’il ne contient ni caractères spéciaux ni chiffres.',
    invalidMedicareNumber: 'Le numéro Medicare doit compter exactement 10 chiffres.',
    invalidReferenceNumber: 'Le numéro de référence doit compter exactement 1 chiffre.',
    invalidExpiryDate: 'Veuillez entrer un mois et une année valides.',
  },
  idCheckSkipBottomSheet: {
    header: 'Voulez-vous vraiment passer cette étape?',
    body: 'Vous ne pourrez pas faire d’achat avant de l’avoir terminée.',
    skip: 'Oui, passer cette étape',
    continue: 'Non, terminer la vérification d’identité',
  },
  auCreditHeader: {
    validTo: 'Valide jusqu’au',
    firstNames: 'Prénom(s)',
    middleNames: 'Deuxième(s) prénom(s)',
    lastName: 'Nom de famille',
    nameMismatch:
      'Ce nom diffère de celui de votre inscription. Votre profil sera mis à jour selon votre pièce d’identité officielle.',
    dobMismatch:
      'Cette date de naissance diffère de celle de votre inscription. Votre profil sera mis à jour selon votre pièce d’identité officielle.',
    congrat: 'Félicitations!',
    idSuccess: 'Votre profil a été vérifié. À vous de magasiner avec {{appName}}.',
    continue: 'Continuer',
    agree: 'Accepter et continuer',
    failureHint:
      'Nous n’avons pas pu vérifier votre identité à partir de l’évaluation fournie à cette fin par l’agence d’évaluation du crédit ',
    failureHint2:
      '. Nous pouvons encore la vérifier si vous entrez ci-dessus les renseignements de votre pièce d’identité officielle.',
    hardIdHint1:
      'Choisissez l’un des documents ci-dessous pour vérifier votre identité.\n\nPour utiliser une autre pièce d’identité, veuillez',
    editShort: 'Modifier',
    legalName: 'Nom officiel',
    hardIdHint2: ' visiter le centre d’aide ',
    hardIdHint3: 'pour savoir comment vérifier votre profil autrement.',
    hardIdFooter1:
      'Je confirme être en droit de fournir ces renseignements personnels à {{appName}}. J’accepte qu’ils soient vérifiés auprès de l’émetteur du document ou du titulaire du registre officiel, au moyen de systèmes externes, pour confirmer mon identité et évaluer mon admissibilité, conformément aux ',
    hardIdFooter2: 'Conditions d’utilisation',
    hardIdFooter3: ' et à la ',
    hardIdFooter4: 'Politique de confidentialité',
    hardIdFooter5: '.',
    verify: 'Vous y êtes presque',
    verifyHint:
      'Avant que vous puissiez faire un achat avec {{appName}}, nous devons vérifier davantage votre identité.',
    verifyHint2:
      'J’accepte que {{appName}} communique mon nom, mon adresse de résidence et ma date de naissance à une agence d’évaluation du crédit. Celle-ci évalue s’ils correspondent à ses dossiers, pour aider à vérifier mon identité en vertu de l’Anti-Money Laundering and Counter-Terrorism Financing Act 2006.\n\nVous pouvez plutôt vérifier votre identité avec votre pièce d’identité officielle en touchant ',
    verifyHint3: 'ici',
    verifyHint4: '.',
    alert: {
      title: 'Vous ne pourrez pas faire d’achat avant d’avoir terminé cette étape.',
      message: 'Voulez-vous vraiment la passer?',
      skip: 'Passer',
      cancel: 'Annuler',
    },
    edit: 'Modifiez vos renseignements',
    editButton: 'Modifier mes renseignements',
    editHint:
      'Entrez vos renseignements tels qu’ils figurent sur votre pièce d’identité officielle.',
    review: 'Ces renseignements sont-ils exacts?',
    reviewHint:
      'Assurez-vous qu’ils correspondent à votre pièce d’identité officielle afin que nous puissions vérifier votre identité.',
    address: 'Adresse de résidence',
    failedHeader: 'Soumettez une photo de votre pièce d’identité',
    failedInstruction:
      'Nous n’avons pas pu vérifier votre identité. Pour terminer la configuration de votre compte, téléversez une photo de l’un de ces documents\u00a0:\n\n• Permis de conduire australien\n• Carte Medicare\n• Passeport australien\n• Passeport étranger\n\nVous pouvez continuer à utiliser l’appli, mais vous ne pourrez pas faire d’achat tant que ce n’est pas fait.',
    submit: 'Soumettre les documents',
    later: 'Je le ferai plus tard',
    verifyFailed: 'Nous n’avons pas pu vérifier votre identité',
    verifyFailedHint:
      'Vous pouvez encore vérifier votre compte avec votre pièce d’identité officielle.',
    verifyGovtId: 'Vérifier avec une pièce d’identité officielle',
    or: 'ou',
    profileHint:
      'Ou, si vous voyez une faute de frappe, corrigez-la et essayez la vérification de nouveau.',
    fullNamePlaceholder: 'Nom officiel complet',
    dobPlaceholder: 'Date de naissance',
  },
  biometric: {
    modal: {
      header: 'Presque terminé!',
      notify:
        'Nous vous aviserons une fois la vérification terminée. En attendant, découvrez des centaines de magasins qui offrent Dunshale dans notre section Magasiner!',
      continue: 'Continuer',
    },
    skip: 'Passer',
    retry: 'Réessayer',
    headerFail: 'La vérification n’a pas pu être soumise',
    headerVerify: 'Vérifiez votre identité',
    description: {
      section1:
        'Nous avons récemment ajouté la vérification d’identité pour améliorer notre service.',
      section2:
        'Avant que vous puissiez faire un achat avec {{appName}}, nous devons vérifier votre compte. C’est très simple et vous ne le ferez qu’une fois.',
      section3:
        'Dans l’appli {{appName}}, vous pouvez vérifier votre compte avec un permis de conduire du Royaume-Uni ou un passeport étranger.',
      section4:
        'Nous n’avons pas pu vérifier votre identité. Vous pouvez continuer à utiliser l’appli {{appName}}, mais vous devrez faire vérifier votre profil avant de pouvoir faire un achat avec {{appName}}.',
      section5a: 'Pour continuer, vous devez soumettre ',
      section5b: 'une',
      section5c: ' autre pièce d’identité.',
      section6: 'La liste complète des documents acceptés se trouve à la page suivante.',
      section7:
        'Pour continuer la configuration de votre compte, nous devons vérifier votre identité en numérisant votre permis de conduire ou votre passeport.',
      section8: 'C’est simple et vous ne le ferez qu’une fois.',
    },
    scanId: 'Numériser ma pièce d’identité',
    submit: 'Soumettre les documents',
    update: 'Mettre à jour mes renseignements',
  },
  docType: {
    choose: 'Choisissez votre document',
    photoId: 'Il doit s’agir d’une pièce d’identité officielle avec photo',
    passport: 'Passeport',
    driverLicence: 'Permis de conduire',
  },
  reducer: {
    'idCheck/VERIFY_LICENCE_FAILURE': {
      duplicate_identity:
        'Ce document est déjà utilisé dans un autre profil. Vérifiez vos renseignements et réessayez.',
      defaultError:
        'Oups! Un problème est survenu pendant la vérification de votre identité. Veuillez réessayer. Nous nous excusons pour ce désagrément.',
    },
    'idCheck/VERIFY_MEDICARE_FAILURE': {
      duplicate_identity:
        'Ce document est déjà utilisé dans un autre profil. Vérifiez vos renseignements et réessayez.',
      defaultError:
        'Oups! Un problème est survenu pendant la vérification de votre identité. Veuillez réessayer. Nous nous excusons pour ce désagrément.',
    },
    'idCheck/VERIFY_PASSPORT_FAILURE': {
      duplicate_identity:
        'Ce document est déjà utilisé dans un autre profil. Vérifiez vos renseignements et réessayez.',
      defaultError:
        'Oups! Un problème est survenu pendant la vérification de votre identité. Veuillez réessayer. Nous nous excusons pour ce désagrément.',
    },
    rejectedError:
      'Nous ne pouvons pas vérifier votre identité avec les renseignements fournis. Vérifiez-les et réessayez, ou choisissez une autre pièce d’identité.',
    defaultSoftCheckError:
      'Pour terminer la création de votre compte, nous avons besoin d’une autre pièce d’identité.',
  },
  resubmitAddress: {
    header: 'Soumettez votre adresse de nouveau',
    button: 'Soumettre de nouveau',
  },
  resubmitProfile: {
    header: 'Soumettez vos renseignements de nouveau',
    button: 'Continuer',
  },
  verifyAddress: {
    header: 'Nous ne pouvons pas vérifier votre adresse',
    description: 'Vérifiez votre adresse de résidence et réessayez.',
    error:
      'Nous ne pouvons pas vérifier cette adresse de résidence. Pour terminer la création de votre compte, vous devrez soumettre une autre pièce d’identité.',
    continue: 'Continuer',
    verifying: 'Vérification...',
    verify: 'Vérifier',
  },
};
