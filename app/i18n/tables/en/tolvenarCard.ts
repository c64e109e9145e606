/**
 * Provides the English help page on paying in a store: an introduction, then question sections on
 * places, spending, card use, the PIN and barcodes. The numbered keys under usage and barcode are
 * the steps in reading order. JavaScript enumerates such integer keys first and in ascending
 * order, so a loop over usage meets 1, 2 and 3 before title and text, wherever they are written.
 * Code that lists the steps must therefore leave title and text out. The <b> pair in body is
 * markup inside the string, so it shows literally unless the renderer interprets it.
 */
export const tolvenarCard = {
  howItWorks: {
    backText: 'How it works',
    title: 'Shopping in-store',
    body: 'Before you pay in-store, <b>open the app and activate your Card or barcode</b>. Then just tap at the checkout.',
    subtitle: 'Common questions',
    where: {
      title: 'Where can I shop in-store?',
      text: 'You can use the {{appName}} Card at thousands of stores, from fashion and beauty to homewares and tech.',
      'shop-tab': 'Look for in-store locations near you in the Shop tab.',
    },
    'how-much': {
      title: 'How much can I spend?',
      p1: 'When you activate the Card, you see how much you can spend on your next purchase.',
      p2: 'The amount changes as you shop and make payments. Some stores also have a limit of their own.',
    },
    usage: {
      1: 'Open the Card tab and tap to activate the Card.',
      2: 'Hold your phone near the card reader to pay.',
      3: 'Pay the first part today and the rest over time.',
      title: 'How do I use the {{appName}} Card in-store?',
      text: 'Set up the Card once, then it takes three steps:',
    },
    'set-pin': {
      title: 'How to set or update your Card PIN?',
      p1: 'Some card readers ask for a PIN. It’s the four digits you chose when you set up your Card.',
      p2: 'Forgotten it, or want a new one? You can change it here at any time.',
      button: 'Set or update your card PIN',
    },
    barcode: {
      1: 'Open the In-Store tab and choose a payment method.',
      2: 'Create your barcode.',
      3: 'Show the barcode to the staff at the checkout.',
      4: 'Once it’s scanned, you’re done. Your order shows in the Orders tab.',
      title: 'When do I use the barcode in-store?',
      text: 'Some stores scan a barcode instead of taking a card:',
    },
  },
};
