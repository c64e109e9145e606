export const creditLimit = {
  disclaimerModal: {
    title: 'Available to spend',
    'title-US': 'Pre-approved to spend',
    text: 'This is the most you can spend on your next order with {{appName}}. It changes as you shop and pay, and every order still needs our approval.',
    'text-US':
      'This is an estimate of what you can spend with {{appName}}. It isn’t a line of credit, and every order is approved on its own. To learn more, visit our ',
    'text-new-US':
      'This is an estimate of what you can spend with {{appName}}. It isn’t a line of credit, and every order is approved on its own.',
    helpCenter: 'Help Center',
    'text2-US': '.',
    howReasonsTitle: 'Why does the amount change?',
    howReasonDescription:
      'The amount you have available to spend goes up and down over time. These matter most:',
    'howReasonDescription-US':
      'The amount you’re pre-approved to spend goes up and down over time. These matter most:',
    howReason1: 'Whether you make your payments on time',
    howReason2: 'How long you’ve been shopping with {{appName}}, and how much you still owe',
    howReasonHelp: 'Want to know more? ',
    howReasonLink: 'Get help',
  },
};
