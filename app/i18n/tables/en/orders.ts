export const orders = {
  preorderLabel: 'Pre Order',
  selectPaymentAmount: 'Select payment amount',
  confirmAmount: 'Pay',
  confirmAmountMoney: 'Pay {{amount}}',
  due: 'DUE',
  problemWithPaymentDetails: 'There seems to be a problem with your payment details.',
  backToChoosePayments: 'Or choose from your payments',
  returnPurchaseButton: 'Return purchase in-store',
  paymentType: {
    CREDIT: 'credit cards',
    DEBIT: 'debit cards',
    PREPAID: 'prepaid',
    paymentMethod: 'payment method',
  },
  paymentHistory: {
    CARD_INSTALMENT_PAYMENT: 'Payment',
    CARD_LATE_FEE_PAYMENT: 'Late fee collected',
    COLLECTION_INSTALMENT_PAYMENT: 'Collections payment',
    COLLECTION_LATE_FEE_PAYMENT: 'Collected late fee',
    LATE_FEE_CHARGED: 'Late fee charged',
    MERCHANT_REFUND: 'Refund',
    TOLVENAR_INSTALMENT_REFUND: 'Refund to card',
    INSTALMENT_REFUND: 'Refund',
    TOLVENAR_LATE_FEE_REFUND: '{{appName}} late fee refund',
    DONATION_COLLECTED: 'Donation',
  },
  orderOptionsBottomSheet: {
    orderDetails: 'Order Details',
    changePaymentMethod: 'Change payment method',
    changeNextPaymentDate: 'Change next payment date',
    returningAnOrder: 'Returning an order',
    goodsNotReceived: 'I didn’t receive my order',
  },
  orderNumberPrefix: {
    online: 'Online',
    onlineGhostCard: 'In-App',
    instore: 'In-store',
  },
  orderHeader: {
    infoTip:
      'Swipe at the top of this page to see how much you have available to spend, and what’s due when.',
    total: {
      title: 'Total you owe',
    },
    limitTransparency: {
      title: 'Available to spend',
      'title-US': 'Pre-approved to spend',
    },
  },
  installmentPayment: {
    chooseYourPayments: 'Choose your payments',
    makeACustomPayment: 'Make a custom payment',
    orMakeACustomPayment: 'Or make a custom payment',
    orEnterCustomAmount: 'Or enter a custom amount',
    enterAmount: 'Enter amount',
    downPayment: 'Down payment',
    invalidInstallmentSelection:
      'You must select your current due and overdue payments before you can select future payments.',
    paymentTextMap: {
      FIRST: 'First payment',
      SECOND: 'Second payment',
      THIRD: 'Third payment',
      FINAL: 'Final payment',
      TOTAL: 'Total payment',
      payment: 'Payment',
    },
  },
  partialPayment: {
    paymentError: 'Your amount should be between {{minError}} and {{maxError}}.',
    makePartialPayment: 'Pay any amount you like. It goes towards your next payments.',
    customPayment: 'How much would you like to pay?',
    input: {
      placeholder: 'Enter amount',
      accessibilityLabel: 'Custom payment amount',
    },
  },
  paymentSchedule: {
    paid: 'Paid',
    partialRefund: 'Partial refund',
    refund: 'Refunded',
    cancelled: 'Cancelled',
    overdue: 'Overdue',
    overdueIncFee: 'Overdue inc. {{amount}} late fee',
    chargeAtShip: {
      installmentDueDate1: 'When 1st item ships',
      installmentDueDate2: '2 weeks later',
      installmentDueDate3: '4 weeks later',
      installmentDueDate4: '6 weeks later',
      installmentDueDateNpuf1: '2 weeks after item ships',
      installmentDueDateNpuf2: '4 weeks later',
      installmentDueDateNpuf3: '6 weeks later',
      installmentDueDateNpuf4: '8 weeks later',
    },
  },
  ordersManagement: {
    title: 'Orders',
    completed: 'Completed orders',
    seeAllCompleted: 'See all',
    paid: 'Paid',
    remaining: 'remaining',
    noActiveOrders: "You don't have any active orders right now.",
    firstTimeUser: 'First time using {{appName}}?',
    cta: 'Shop now',
    payNow: 'Pay {{amount}}',
    search: 'Search orders',
    retailer: 'Retailer',
    overdue:
      "You have an overdue payment. You'll need to pay it off before you can continue making purchases.",
    pay: 'Pay now',
    tabTitle1: 'Upcoming payments',
    tabTitle2: 'All orders',
    tabTitle3: 'Completed',
    noResults: 'No orders found',
    totalOwing: 'Total you owe',
    dueIn: 'Due in {{period}} Days',
    activeOrders: 'Active Orders',
    history: 'History',
  },
  orderMessaging: {
    overdue:
      "You have an overdue payment. You'll need to pay it off before you can continue making purchases. Please check your payment schedule.",
    overdueAndRestricted:
      'Your account has been placed on hold. For help releasing the hold, or for financial assistance, contact our Support team.',
    restricted:
      'Your account is currently restricted from spending. For help releasing the hold, or for financial assistance, contact our Support team.',
    overdueAndSuspended:
      "Due to your repayment history, we've blocked your account from making any purchases. Your account will remain visible to you so you can make payments on your overdue {{appName}} orders.",
    suspended:
      "Due to your repayment history, we've blocked your account from making any purchases.",
  },
  orderDetail: {
    donation: 'Donation amount',
    promo: '{{appName}} promo',
  },
  internalHardship: {
    buttonText: 'View your payment schedule',
    contentText1:
      'Your account is currently restricted from spending. For help releasing the hold, or for financial assistance, contact our support team.',
    contentText2:
      'To view your new payment schedule based on your hardship arrangement, you will need to log into the {{appName}} Consumer Portal.',
  },
  errorMessage: {
    amexNotEligible: 'Cannot use American Express with this order',
    blockedCardPayment:
      '{{issuingBank}} has restricted their {{paymentMethod}} from being used for {{appName}} payments. Please use a different form of payment',
  },
  refunds: {
    orphan: {
      toast: {
        title: 'Got a refund from a store?',
        text: 'We’ve received a refund but don’t know which order it’s for. Help us match it.',
        cta: 'Match my refund',
      },
      refund: {
        title: 'Select your refund',
        subtitle: 'Tell us which refund is yours, so we can finalise it.',
        picker: '{{name}} - {{amount}}',
        placeholder: 'Choose a refund',
        cta: 'Continue',
      },
      order: {
        title: 'Select your order',
        subtitle: 'Which order was this refund for?',
        picker: '{{name}} - {{amount}}',
        placeholder: 'Choose an order',
        cta: 'Submit',
        noResults:
          'We couldn’t find a {{appName}} order for this refund. The amount will go back to your preferred payment method within a few extra days.',
      },
      success: {
        title: 'Thanks, we’re on it',
        disclaimer:
          'It may take a few days until you see the refund in your order or on your card.',
        help: {
          description: 'Questions about your refund?',
          cta: 'Get help',
        },
        intro: 'We’re going to finalise your refund from {{orderName}}.',
      },
      error: {
        title: "Sorry, we're unable to complete this request right now",
        text: 'Please try again at a later time.',
      },
      selected: {
        refund: {
          title: 'Your refund',
          name: 'Store: {{name}}',
          amount: 'Refund amount: {{amount}}',
          date: 'Date requested: {{date}}',
          id: 'Refund #: {{id}}',
        },
        order: {
          title: 'Your order',
          name: 'Store: {{name}}',
          amount: 'Order total: {{amount}}',
          date: 'Purchase date: {{date}}',
          id: 'Order #: {{id}}',
        },
      },
    },
  },
  toast: {
    paymentSuccess: 'Your payment was successfully made!',
    cardChanged: 'Your card is successfully changed!',
    cardChangedRedesign: 'Your card has successfully changed!',
    paymentRescheduled: 'Your next payment has been rescheduled',
  },
  sagaErrors: {
    invalidPayment: 'This payment can’t be made. Please check the amount and try again.',
  },
  paymentFailureModal: {
    whoops: 'Whoops!',
    paid: 'Payment received',
  },
  paymentsPeriodSummary: {
    numDays: '{{days}} DAYS',
  },
  paymentRescheduleContainer: {
    subheader: 'Select date to reschedule',
    changeNext: 'Change next payment date',
    moreTime: 'Need more time? Choose a new date for your next payment. To learn more, ',
    paymentDate: 'Payment date',
    pleaseWait: 'Please wait...',
    confirmDate: 'Confirm date',
    faq: 'FAQ’s',
    seeFaqs: 'see FAQ’s',
  },
  paymentReschedulingUnavailable: {
    subheader: 'This payment date can’t be changed',
    uhoh: 'Uh oh!',
    moreInfo: 'For more information,',
    seeFaqs: 'see FAQ’s',
    somethingWentWrong: 'Something went wrong, please try again later.',
    backToOrder: 'Back to order',
  },
  paymentsDueContainer: {
    firstTime: 'First time?',
    allPaid: "You're all paid up!",
    gotIt: 'Got it!',
  },
  reschedulingErrors: {
    change_payment_schedule_max_changes_on_order:
      'Too many payments have been rescheduled on this order.',
    change_payment_schedule_merchant_blacklisted:
      'Payments on this merchant cannot be rescheduled.',
    change_payment_schedule_restricted_payments: 'First and last payments cannot be rescheduled.',
    change_payment_schedule_payment_overdue: 'Late payments cannot be rescheduled.',
    change_payment_schedule_max_changes_in_duration:
      'Too many payments on multiple orders have been rescheduled.',
    change_payment_schedule_too_close_to_due_date:
      'Upcoming payment is too close to its due date to change.',
    change_payment_schedule_account_too_new:
      'Payments cannot be changed by new {{appName}} accounts.',
    change_payment_schedule_account_hardship:
      'Accounts placed on our Hardship program cannot change payment dates.',
  },
  reducer: {
    ORDER_PAYMENT_FLOW_FAILURE: {
      not_found: "Sorry, we couldn't process this payment",
      chargeback_pending:
        'For security purposes, we have suspended your account. Please visit our help site to find out more.',
      card_not_enabled:
        'Sorry, your payment method was not accepted. Please try a different payment method.',
      precondition_failed: "Sorry, we've encountered an unexpected error. Please try again.",
      card_expiry:
        'This card has expired or is due to expire soon. Please choose another or add a new card.',
      unsupported_card_type:
        'Sorry, your payment method was not accepted. Please try a different payment method.',
      unsupported_card_issuer: 'Card type is not supported.',
      previous_order_required:
        'A previous order is required before the payment method can be changed.',
      no_outstanding_payments: 'The order has no outstanding payments remaining.',
      too_many_requests: 'Too many requests, please try again in a minute',
      earlier_payment_unanswered:
        'An earlier payment may still go through. Please try again in two minutes.',
      earlier_payment_made:
        'Your earlier payment went through. You now owe {{owed}} on this order. Nothing else was paid.',
      earlier_payment_unclear:
        'Your earlier payment may have gone through. You now owe {{owed}} on this order. Nothing else was paid.',
      defaultError: 'Uh-oh, something went wrong with your payment. Please try again.',
    },
    LIST_ORDERS_FAILURE: {
      not_found: "We couldn't find information on that order ",
      too_many_requests: 'Too many requests, please try again in a minute',
      defaultError: "Sorry, we couldn't process your request",
    },
    GET_ORDER_FAILURE: {
      not_found: "We couldn't find information on that order",
    },
    ORDER_PAYMENT_SCHEDULES_FAILURE: {
      not_found: "We couldn't find information on that order ",
      too_many_requests: 'Too many requests, please try again in a minute',
      defaultError: "Sorry, we couldn't process your request",
    },
    LIST_OWING_PAYMENT_SCHEDULES_FAILURE: {
      too_many_requests: 'Too many requests, please try again in a minute',
      defaultError: "Sorry, we couldn't process your request",
    },
    AMOUNT_DUE_SUMMARY_FAILURE: {
      too_many_requests: 'Too many requests, please try again in a minute',
      defaultError: "Sorry, we couldn't process your request",
    },
    ORDER_CHANGE_PREFERRED_CARD_FAILURE: {
      too_many_requests: 'Too many requests, please try again in a minute',
      card_expiry:
        'This card has expired or is due to expire before order payment completion. Please choose another or add a new card.',
      previous_order_required: 'To change your card you need to have one paid off order.',
      no_outstanding_payments: 'All orders have been paid off',
      defaultError: 'Uh-oh, something went wrong with your payment. Please try again.',
    },
  },
  availableToSpend: {
    button: {
      availableToSpend: 'Check Available to Spend',
    },
    modal: {
      spendAnyAmount: 'Spend any amount',
      upto: 'up to',
      amountWillChange:
        'This amount will change based on your orders and repayment history with us',
    },
  },
  emptyList: {
    findOut: 'Find out where you can',
  },
  orderChangePreferredCardContainer: {
    changeCard: 'Change card',
    forUpcoming: 'We’ll use it for all upcoming payments of this order.',
    confirm: 'Confirm',
  },
  orderContainer: {
    tooltip: {
      title: 'Change Next Payment Date',
      body: 'Need more time to make your next payment?',
    },
    remaining: 'Remaining',
    makeAPayment: 'Make a payment',
    pending: 'Pending',
  },
  orderDetails: {
    subtotal: {
      item: 'item',
      items: 'items',
      subtotal: 'Subtotal',
    },
    totalAmountPayable: 'Total Amount Payable',
    makeAPayment: 'Make a payment',
    item: 'Item',
    quantity: 'Quantity',
    completeOrderPaid: 'COMPLETE ORDER PAID',
    storeContactDetails: 'Store contact details',
    returnInstore: 'Return In-Store',
    remainingToPay: '{{money}} Remaining',
    remaining: 'Remaining',
    amountToPay: 'Purchase amount',
    pendingAmountToPay: 'Pending final amount',
    deliveryAddress: 'Delivery Address',
    visitWebsite: 'Visit website',
    sendEmail: 'Send email to merchant',
    copyEmail: 'Copy email to clipboard',
  },
  orderPaymentContainer: {
    paymentTotal: 'Payment total',
  },
  orderManagementContainer: {
    paymentsDue: 'Payments Due',
    orders: 'Orders',
    history: 'History',
  },
  return: {
    title: 'Returning an order',
    text1:
      'First, send your items back to the store. Then let us know, and we’ll try to push back your next payment while the store handles your return.',
    text2: 'You can return your order by mail or in one of the store’s shops.',
    question: 'How are you returning it?',
    returningByMail: 'By mail',
    returningInStore: 'In-store',
    continue: 'Continue',
    label: {
      yes: 'Yes',
      notYet: 'Not yet',
      notAsDescribed: 'Not as described',
      neverArrived: 'Never arrived',
      wasFaulty: 'Faulty or damaged',
      changedMind: 'Changed my mind',
      other: 'Something else',
    },
    byMail: {
      title: 'Returning by mail',
      text: 'Here’s how it works:',
      detailsTitle1: 'Contact the store',
      detailsText1: 'Check the store’s return policy and ask for a return label.',
      detailsTitle2: 'Send your items back',
      detailsText2: 'Keep the tracking number until you have your refund.',
      detailsTitle3: 'Let us know',
      detailsText3: 'Tell us about your return, and we’ll try to push back your next payment.',
      cta: 'Tell us about your return',
    },
    returnDetails: {
      title: 'Return details',
      retailer: 'Store:',
      orderTotal: 'Order total:',
      orderId: 'Order #:',
      purchaseDate: 'Purchase date:',
      itemsSentPlaceholder: 'Have you sent your items?',
      itemsSentLabel: 'When did you send them?',
      itemsSentError:
        "The return date should be after the purchase date and before or on today's date.",
      itemsSentInfo: 'Please send them soon. The store can only refund you once it has them.',
      returnReasonPlaceholder: 'Why are you returning it?',
      cta: 'Submit',
    },
    returnInStore: {
      title: 'Returning in-store',
      text: 'Here’s how it works:',
      detailsTitle1: 'Take your items to the store',
      detailsText1: 'Bring your receipt or your order confirmation.',
      detailsTitle2: 'Ask for a refund',
      detailsText2: 'Tell the store that you paid with {{appName}}. It sends the refund to us.',
      detailsTitle3: 'Keep your refund receipt',
      detailsText3: 'It may take a few days until you see the refund in your order.',
      cta: 'I’ve returned my items',
    },
    returnInStoreSuccess: {
      title: 'You’re all set!',
      description: 'Once the store has sent us your refund, you’ll see it in your order.',
      help: {
        description: 'Questions about your return? ',
        cta: 'Get help',
      },
      cta: 'Back to order',
    },
    returnSuccess: {
      datePushed: {
        title: 'We’ve pushed back your payment',
        description:
          'Your next payment is now due on {{updateScheduleDate}}. That gives the store time to handle your return.',
        cta: 'Back to order',
      },
      dateNotPushed: {
        title: 'Thanks for letting us know',
        description:
          'We’ve noted your return. Once the store has sent us your refund, you’ll see it in your order.',
        giftOrTravelCard:
          "Unfortunately we're unable to push back your next scheduled payment for this order. Payments on gift card or travel orders cannot be rescheduled.",
        orderPaidOff:
          "Unfortunately we're unable to push back your next scheduled payment for this order due to this order already being paid off.",
        overduePayment:
          'Unfortunately we’re unable to push back your next scheduled payment due to an overdue payment on this order.',
        upcomingPaymentCloseToDueDate:
          "Unfortunately we're unable to push back your next scheduled payment for this order due to the upcoming payment is too close to its due date.",
        help: {
          description: 'Questions about your return? ',
          cta: 'Get help',
        },
        cta: 'Back to order',
      },
    },
    returnError: {
      generic: {
        title: "Sorry, we're unable to complete this request right now",
        text: 'Please try again at a later time.',
        cta: 'Try again',
      },
      preConditionFailed: {
        title: 'We’re unable to process this return request',
        help: {
          description: 'Need help with your return? ',
          cta: 'Get help',
        },
        cta: 'Back to order',
      },
    },
  },
  reportProblem: {
    why: 'What went wrong with your order?',
    outOfStock: 'An item was out of stock',
    merchantCancelled: 'The store cancelled my order',
    reason: 'Reason',
    merchantQuestion: 'Have you contacted the store?',
    merchantHint: 'The store can usually help you fastest. If it couldn’t, we’re here for you.',
    continue: 'Yes, I’ve contacted them',
    cancel: 'No, not yet',
    merchantContact: 'Store contact',
    uploadReceipts: 'Add photos of your receipts',
    uploadHint: 'Please show us your ',
    uploadHint2: 'receipt',
    uploadHint3: ' and any ',
    uploadHint4: 'messages with the store',
    uploadHint5: ', so that we can look into it.',
    choosePhoto: 'Choose photos',
    upTo: 'Up to 3 photos of 5 MB each',
    next: 'Next',
    privacyHint: 'Please cover anything private on your photos. Our ',
    privacyHint2: 'Privacy Policy',
    privacyHint3: ' tells you how we look after your data.',
    remove: 'Remove',
    limitReached: 'You’ve added 3 photos',
    submit: 'Submit',
    describe: 'Describe the problem',
    describeHint: 'Tell us what happened in your own words.',
    receipts: 'Receipts',
    receiptImage: 'Receipt ',
    received: 'We’ve got your report',
    receivedHint: 'Our support team will get back to you within 3 business days.',
    done: 'Done',
    failure: 'We’re unable to process this request',
    failureHint: 'Please try again later, or ',
    failureHint2: 'get help',
    failureHint3: '.',
    back: 'Back to order',
    tooLarge: "Photos larger than 5 MB couldn't be attached.",
    tooMany: "Can't attach more than 3 photos.",
  },
  pendingOrder: {
    title: 'Order Amount Pending',
    body: 'Once the order is fully processed by <b>{{storeName}}</b>, the final amount wil be displayed here.',
  },
  optionsButton: 'Order options',
};
