import { useEffect, useState } from 'react';
import {
  type RewardsCase,
  type RewardsSummary,
  rewardsCases,
} from '../../server/rewards/rewardsControl';
import { tags } from '../parts/reports';
import type { Section } from '../Section';
import { keepAsking, localService } from '../service';
import { useCell } from '../useCell';

function Content() {
  const { consumerId } = useCell(tags);
  if (!consumerId) return <p className="hint">Nobody is signed in.</p>;
  return <Member key={consumerId} consumer={consumerId} />;
}

function Member({ consumer }: { consumer: string }) {
  const [summary, setSummary] = useState<RewardsSummary>();
  const [note, setNote] = useState('The app learns of a change when it is restarted.');

  useEffect(() => {
    const ask = () =>
      localService()
        .rewards(consumer)
        .then(setSummary, () => setSummary(undefined));
    return keepAsking(ask);
  }, [consumer]);

  async function make(wanted: RewardsCase) {
    try {
      setSummary(await localService().setRewards(consumer, wanted));
      setNote('Done. The app learns of it when it is restarted.');
    } catch {
      setNote('The local service did not take that.');
    }
  }

  if (!summary) return <p className="hint">The local service does not answer.</p>;
  const { points, tier, membership, claimsLeft, claimed } = summary;
  return (
    <>
      <p>
        {points} points, {tier}, {membership}. Can claim {claimsLeft}; has claimed{' '}
        {claimed.join(', ') || 'nothing'}.
      </p>
      <div className="row">
        {(Object.keys(rewardsCases) as RewardsCase[]).map((name) => (
          <button key={name} type="button" onClick={() => make(name)}>
            {rewardsCases[name]}
          </button>
        ))}
      </div>
      <p className="hint" role="status">
        {note}
      </p>
    </>
  );
}

export const section: Section = { title: 'Rewards', tab: 'service', place: 19, Content };
