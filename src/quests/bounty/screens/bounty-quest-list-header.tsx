/*
 * Shows how many quests and free refreshes the player has, and offers the refresh. All counts come
 * from `bountyStore`, so they follow each response without local state. The button shows a price
 * only when no free refresh is left.
 */
import { observer } from 'mobx-react-lite';
import { AttentionDot } from '@/attention/attention-dots';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { VipShortcutButton } from '@/player/ui/vip-shortcut-button';
import { AssetList } from '@/rules/assets/asset-list';
import { AssetCostList } from '@/rules/ui/asset-cost';
import { metClass } from '@/rules/ui/met-class';
import { BountyService } from '../bounty-service';
import { bountyStore } from '../bounty-store';
import { BountyConfig } from '../tables/bounty-config';

export const BountyQuestListHeader = observer(function BountyQuestListHeader() {
  const { t } = useTranslation();
  const { quests, started, questLimit, remainingFreeRefreshes, refreshAttention } = bountyStore;
  const { refreshFreeTimes, refreshItemCost, refreshDiamondCost } = resolve(BountyConfig).cfg;
  const ticket = new AssetList(refreshItemCost);
  // Tickets come first, and diamonds are used only if the tickets don't suffice. The click handler
  // derives its `diamond` argument from the same `ticket.enough`, so the shown price and the
  // requested payment must be changed together.
  const price = ticket.enough ? ticket : new AssetList(refreshDiamondCost);
  const { quest, freeRefresh } = t.ui.bounty;
  // Only started quests can block the refresh, because it replaces the others. With a limit of 30,
  // a full list with 10 started quests can still be refreshed, but 30 started ones disable the
  // button.
  return (
    <div className="flex flex-wrap items-center justify-center gap-x-4 gap-y-2 px-3 text-sm">
      <div className="flex flex-col">
        <span>
          {quest.limit}{' '}
          <span className={metClass(quests.length < questLimit)}>
            {t.tpl.fraction(quests.length, questLimit)}
          </span>
        </span>
        <span>
          {freeRefresh}{' '}
          <span className={metClass(remainingFreeRefreshes > 0)}>
            {t.tpl.fraction(remainingFreeRefreshes, refreshFreeTimes)}
          </span>
        </span>
      </div>
      <VipShortcutButton size="sm" />
      <AsyncButton
        size="sm"
        data-testid="bounty-refresh"
        disabled={started.length >= questLimit}
        onClick={() => BountyService.refresh(!ticket.enough)}
      >
        {!remainingFreeRefreshes && <AssetCostList assets={price.cost} />}
        {t.ui.word.refresh}
        <AttentionDot value={refreshAttention} />
      </AsyncButton>
    </div>
  );
});
