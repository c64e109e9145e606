export const qrCode = {
  errorTitle: 'Oups!',
  helpModal: {
    close: 'Compris',
    info: 'Cherchez le code QR de {{appName}} à la caisse, puis numérisez-le pour payer en magasin.',
  },
  authorization: {
    paymentRequestFrom: 'Demande de paiement de',
    merchant: 'Marchand',
    orderTotal: 'Total de la commande',
    dueToday: 'À payer aujourd’hui',
    approve: 'Approuver',
    cancel: 'Annuler',
  },
  reducer: {
    ACQUIRE_QR_CODE_FAILURE: {
      not_found: 'Désolé, aucune commande {{appName}} ne correspond à ce code.',
      qrcode_expired: 'Désolé, ce code n’est plus valide. Réessayez avec un nouveau code.',
      already_scanned: 'Désolé, ce code n’est plus valide. Réessayez avec un nouveau code.',
      exceed_preapproval:
        'Le montant de votre achat est trop élevé. Réduisez le montant et réessayez.',
      conflict:
        'Désolé, il semble y avoir un problème avec votre compte. Veuillez communiquer avec le service à la clientèle au {{helpLine}}.',
      unable_to_process_order:
        'Désolé, nous n’avons pas pu traiter cette commande. Réessayez ou, si le problème persiste, communiquez avec le service à la clientèle au {{helpLine}}.',
      unable_to_process_order_temporarily:
        'Désolé, nous n’avons pas pu traiter cette commande. Veuillez réessayer.',
      account_frozen:
        'Votre compte est bloqué. Vous ne pouvez pas magasiner sur place pour l’instant.',
      defaultError:
        'Désolé, nous n’avons pas pu traiter cette commande. Réessayez ou, si le problème persiste, communiquez avec le service à la clientèle au {{helpLine}}.',
    },
    AUTHORISE_QR_CODE_FAILURE: {
      not_found: 'Désolé, aucune commande {{appName}} ne correspond à ce code.',
      qrcode_expired: 'Désolé, ce code n’est plus valide. Réessayez avec un nouveau code.',
      invalid_code: 'Désolé, ce code n’est plus valide. Réessayez avec un nouveau code.',
      declined:
        'Désolé, il semble y avoir un problème avec votre compte. Veuillez communiquer avec le service à la clientèle au {{helpLine}}.',
      unable_to_process_order:
        'Désolé, nous n’avons pas pu traiter cette commande. Réessayez ou, si le problème persiste, communiquez avec le service à la clientèle au {{helpLine}}.',
      unable_to_process_order_temporarily:
        'Désolé, nous n’avons pas pu traiter cette commande. Veuillez réessayer.',
      defaultError:
        'Désolé, nous n’avons pas pu autoriser ce paiement. Rien ne vous a été facturé. Veuillez communiquer avec le service à la clientèle.',
    },
  },
  scanner: {
    notAuthorized:
      'L’accès à l’appareil photo est requis pour numériser un code QR. Réactivez-le pour l’appli {{appName}} dans les réglages généraux du téléphone.',
    close: 'Fermer',
    androidPermission: {
      title: 'Utiliser l’appareil photo?',
      message: '{{appName}} a besoin de l’appareil photo pour numériser le code QR.',
      buttonPositive: 'OK',
      buttonNegative: 'Annuler',
    },
  },
};
