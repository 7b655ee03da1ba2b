/*
 * Shows the rewards of a post and an optional action beside them, raised with `z-10` above the
 * layer that makes a whole post entry clickable.
 */
import type { ReactNode } from 'react';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetLineList } from '@/rules/ui/asset-line';
import type { CommunityPostPb } from '../messages';

interface CommunityPostRewardProps extends Pick<CommunityPostPb, 'rewards'> {
  /** Shown after the rewards. */
  action?: ReactNode;
}

export function CommunityPostReward({ rewards, action }: CommunityPostRewardProps) {
  const { gain } = new AssetList(rewards?.filter((reward) => !!reward));
  // An action is enough to show the row, even without rewards.
  if (!gain.length && !action) return null;
  return (
    <div className="relative z-10 flex w-fit max-w-full items-center gap-4">
      <AssetLineList assets={gain} total={false} className="flex-row flex-wrap gap-x-4" />
      {action}
    </div>
  );
}
