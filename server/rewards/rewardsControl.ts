import type { Send } from '../controlClient';

/** What can be made of a consumer, as the panel's buttons call it. */
export const rewardsCases = {
  addPoints: 'Add 50 points',
  gold: 'Tier Gold',
  platinum: 'Tier Platinum',
  diamond: 'Tier Diamond',
  locked: 'Lock by late payments',
  newPeriod: 'Begin a new period',
  notJoined: 'Has not joined',
  unknown: 'Unknown to the programme',
  member: 'Is a member',
  useOffer: 'Use a claimed offer',
  expireOffer: 'Let a claimed offer expire',
};

export type RewardsCase = keyof typeof rewardsCases;

export interface RewardsSummary {
  membership: 'member' | 'locked' | 'not joined' | 'unknown';
  points: number;
  tier: string;
  claimsLeft: number;
  /** Shops whose offers are claimed and can be used. */
  claimed: string[];
  paysNothingUpFront: boolean;
}

/** `consumer` is an account's id or email address. */
export const rewardsControl = (send: Send) => ({
  rewards: (consumer: string) =>
    send<RewardsSummary>(`rewards?consumer=${encodeURIComponent(consumer)}`),
  setRewards: (consumer: string, ...cases: RewardsCase[]) =>
    send<RewardsSummary>('rewards', { consumer, cases }),
});
