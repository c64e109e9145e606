const tiers = ['Gold', 'Platinum', 'Diamond'].map((tierName, index) => ({
  tierId: String(index + 1),
  tierName,
  eligiblePoints: 300 * index,
  benefits: [{ title: `${tierName} benefit` }],
}));

/** A rewards status as the service sends it: a member of the lowest tier with 250 of 300 points. */
export const sentStatus = (membership: object = {}, period: object = {}) => ({
  vimroStatus: { isEnrolled: true, isLocked: false, currentTier: '1', ...membership },
  cycleProgress: { currentPoints: 250, nextTier: '2', earnedTier: '1', ...period },
  offerInfo: { pointsPerOffer: 100 },
  tiers,
});
