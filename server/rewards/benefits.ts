/*
 * Holds the wording of the rewards programme: the topics of its pages, the benefits of each tier
 * and the tasks that bring points. Benefits and tasks are functions of the origin because their
 * links are absolute, and linkTo builds each link from a key of topics. Every benefit has
 * contents, a link or both. The first two tasks have an empty link, since no topic belongs to
 * them.
 */
import { POINTS_PER_OFFER, type Tier } from './programme';

/**
 * Stands in front of each topic in a link, so the pages have to be served under this same path. It
 * has no slash at its end, because linkTo adds one.
 */
export const PAGES = '/rewards-pages';

/** The pages that benefits and tasks lead to. */
export const topics = {
  sales: ['Early access to sales', 'Members hear of a sale one day before everybody else.'],
  dates: ['Changing a payment date', 'Open the order, choose the payment and pick a new day.'],
  help: ['Help for Diamond members', 'Your questions go to the front of the queue.'],
  'in-store': ['Paying in a store', 'Show the code of the In-Store tab at the till.'],
  friends: ['Inviting a friend', 'Share your link from the profile. You both get points.'],
} as const;

const linkTo = (origin: string, topic: keyof typeof topics) => `${origin}${PAGES}/${topic}`;

/**
 * A tier lists its own benefits only; those of Gold are not repeated under Platinum. The entries
 * are typed as plain objects, so the compiler won't notice a misspelt field such as actionLink.
 * Bold tags occur in contents, while titles and descriptions are plain text. The points in the
 * first benefit follow the constant, so wording and rule change together.
 */
export const benefitsAt = (origin: string): Record<Tier['tierName'], object[]> => ({
  Gold: [
    {
      icon: '🛍',
      title: 'Exclusive offers',
      description: `Unlock an offer every time you earn ${POINTS_PER_OFFER} points.`,
      contents: [
        `Every <b>${POINTS_PER_OFFER} points</b> let you claim an offer of your choice.`,
        'It is taken off by itself when you check out.',
      ],
    },
    {
      icon: '💸',
      title: 'Pay nothing up front',
      description: 'Make your first payment two weeks after you shop.',
      contents: [
        'Your first payment is due <b>two weeks</b> after you shop, not at the checkout.',
        'Switch it on or off whenever you like.',
      ],
      npufBenefit: true,
    },
    {
      icon: '🎟',
      title: 'Early access to sales',
      description: 'Shop the big sales a day before everybody else.',
      actionLink: linkTo(origin, 'sales'),
    },
  ],
  Platinum: [
    {
      icon: '💳',
      title: 'Gift cards in 4 parts',
      description: 'Buy gift cards from brands you love and pay over time.',
      contents: ['Choose a gift card, make the <b>first payment</b>, and give it today.'],
    },
    {
      icon: '⏰',
      title: 'Change payment dates',
      description: 'Move a payment to a day that suits you.',
      contents: ['Need more time? Move an upcoming payment <b>free of charge</b>.'],
      actionTitle: 'See how it works',
      actionLink: linkTo(origin, 'dates'),
    },
  ],
  Diamond: [
    {
      icon: '💎',
      title: 'Priority help',
      description: 'Your questions are answered first.',
      actionLink: linkTo(origin, 'help'),
    },
    {
      icon: '🎁',
      title: 'A birthday treat',
      description: 'A small surprise, once a year.',
      contents: ['Look into your inbox in the week of your birthday.'],
    },
  ],
});

/** Those who have bought before have done the first two; these points are among their seeded ones. */
export const tasksAt = (origin: string, hasDoneSome: boolean) => [
  { points: 20, acquired: hasDoneSome, title: 'Complete your profile', actionLink: '' },
  { points: 10, acquired: hasDoneSome, title: 'Save a favourite store', actionLink: '' },
  {
    points: 30,
    acquired: false,
    title: 'Make a purchase in a store',
    actionLink: linkTo(origin, 'in-store'),
  },
  { points: 50, acquired: false, title: 'Invite a friend', actionLink: linkTo(origin, 'friends') },
];
