/*
 * Draws one level of the fund with the milestone node between its two rewards. The row derives
 * from both stages which side is due, faded or locked. The reward cell turns these flags into its
 * look and into the effect of a click. Both sides share one claim action.
 */
import { observer } from 'mobx-react-lite';
import { mergeClassNames } from '@/kit/class-names';
import { TrackMilestoneNode } from '@/kit/track-milestone-node';
import { useAsyncAction } from '@/kit/use-async-action';
import { ClaimStatus } from '@/proto-enums';
import { openAssetDetail } from '@/rules/assets/asset-detail';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCell } from '@/rules/ui/asset-cell';
import { EventService } from '../event-service';
import type { LevelingFundLevel } from '../models/event-data';
import type { EventStage } from '../models/stages';

/** Level, basic reward on one side, extra reward on the other. */
export const FUND_COLUMNS = 'grid grid-cols-[1fr_5rem_1fr] items-center justify-items-center gap-2';

interface FundRewardProps {
  stage: EventStage;
  /** Can be claimed now. */
  due: boolean;
  /**
   * Changes the opacity and nothing else; a faded cell still reacts to clicks.
   */
  faded: boolean;
  locked?: boolean;
  onClick: () => unknown;
  testId: string;
}

/**
 * A click is decided in this order: a due or locked cell runs `onClick`, an unclaimed one opens
 * the asset's details, and a claimed one does nothing.
 */
function FundReward({ stage: { cfg, claimed }, due, faded, locked, onClick, testId }: FundRewardProps) {
  // The cell shows the first asset of the gain. If there is none, the check on `asset` keeps the
  // details from opening.
  const [asset] = new AssetList(cfg.gain).gain;
  return (
    <AssetCell
      data-testid={testId}
      asset={asset}
      name={false}
      locked={locked}
      selected={claimed}
      onClick={() => (due || locked ? void onClick() : !claimed && asset && openAssetDetail(asset))}
      className={mergeClassNames('rounded-md', due && 'glow-shadow-legendary', faded && 'opacity-60')}
    />
  );
}

interface LevelingFundRowProps {
  eventId: number;
  level: LevelingFundLevel;
  isFirst: boolean;
  isLast: boolean;
  prevAchieved: boolean;
  /** The player has bought the second track. */
  extraOpen: boolean;
  buy: () => unknown;
}

/**
 * The extra reward becomes due after the basic one is claimed. If the track is open and the extra
 * stage is claimable but the basic one is not yet claimed, `due` and `locked` are both false, so a
 * click shows the details and claims nothing.
 */
export const LevelingFundRow = observer(function LevelingFundRow({
  eventId,
  level: { id, basic, extra },
  extraOpen,
  buy,
  ...node
}: LevelingFundRowProps) {
  const [, claim] = useAsyncAction(EventService.claim);
  // Claimable and claimed both count as reached. The status of the basic stage alone decides this
  // for the whole row.
  const reached = basic.status !== ClaimStatus.active;
  return (
    <div className={mergeClassNames(FUND_COLUMNS, 'h-20')}>
      <FundReward
        testId={`fund-basic-${id}`}
        stage={basic}
        due={basic.status === ClaimStatus.claimable}
        faded={!reached}
        onClick={() => claim(eventId, basic.cfg.id)}
      />
      <TrackMilestoneNode achieved={reached} label={id} {...node} />
      <FundReward
        testId={`fund-extra-${id}`}
        stage={extra}
        due={extraOpen && basic.claimed && extra.status === ClaimStatus.claimable}
        faded={!reached && !extra.claimed}
        locked={!extraOpen}
        onClick={() => (extraOpen ? claim(eventId, extra.cfg.id) : buy())}
      />
    </div>
  );
});
