/*
 * Draws one stage of an event as a reward card and wires its claim button to the event service.
 * The caller supplies the stage and may replace the condition or the asset list. The remaining
 * props go straight through to the card.
 */
import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import type { ClaimStatus } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import type { Cond } from '@/rules/conditions';
import { RewardStepCard } from '@/rules/ui/reward-cards';
import { EventService } from '../event-service';
import type { Gain } from '../tables/event-cfg';

interface Stage {
  cfg: { id: number; cond?: Cond; gain: Gain };
  status: ClaimStatus;
}

interface EventStageCardProps extends Pick<
  ComponentProps<typeof RewardStepCard>,
  'routes' | 'title' | 'titleSize' | 'subtitle'
> {
  eventId: number;
  stage: Stage;
  /** The condition that the card shows. Default: that of the stage. */
  cond?: Cond;
  assets?: AssetList;
}

/** With this many rewards or more, the button is below them. */
const MIN_GAINS_FOR_FOOTER_BUTTON = 4;

/**
 * `cfg` must be destructured before `cond` and `assets`, because their defaults read it. An
 * explicit `cond={undefined}` also falls back to the condition of the stage.
 */
export const EventStageCard = observer(function EventStageCard({
  eventId,
  stage: { cfg, status },
  cond = cfg.cond,
  assets = new AssetList(cfg.gain),
  ...props
}: EventStageCardProps) {
  return (
    <RewardStepCard
      cond={cond}
      assets={assets}
      status={status}
      claim={() => EventService.claim(eventId, cfg.id)}
      actionInFooter={assets.gain.length >= MIN_GAINS_FOR_FOOTER_BUTTON}
      {...props}
    />
  );
});
