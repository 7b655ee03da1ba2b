/*
 * Shows the reward tracks of the battle pass and the bar with the season's countdown. Each level
 * is a row with a basic and an extra reward, in the order of `sortedPasses`. The head shows the
 * paid product and the points, which open the dialog for buying more. Claims go to
 * `BattlePassService`, and the rows follow the store because the component observes it.
 */
import { Plus } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { formatNumber } from '@/i18n-shared/numbers';
import { Button } from '@/kit/button';
import { CountdownChip } from '@/kit/countdown-chip';
import { ScreenReaderText } from '@/kit/screen-reader-text';
import { VirtualList } from '@/kit/virtual-list';
import { ClaimStatus, ShopType } from '@/proto-enums';
import { StoreLinkButton } from '@/rules/ui/feature-links';
import { metClass } from '@/rules/ui/met-class';
import { PaymentConfig } from '@/shops/payment/payment-config';
import { PaidTrackHead, PaidTrackRow } from '../../ui/paid-track';
import { BattlePassService } from '../battle-pass-service';
import { battlePassStore } from '../battle-pass-store';
import { BattlePassConfig } from '../tables/battle-pass-config';
import { openBattlePassPointDialog, openBattlePassResetDialog } from './battle-pass-dialogs';

export const BattlePassSeasonBar = observer(function BattlePassSeasonBar() {
  const { t } = useTranslation();
  // 0 until the pass has loaded. It is then passed on as it is, because a season end counted from
  // 0 would be meaningless.
  const { seasonalResetAt } = battlePassStore;
  return (
    <div className="flex items-center justify-center gap-4">
      <CountdownChip endAt={seasonalResetAt && resolve(BattlePassConfig).seasonEnd(seasonalResetAt)} />
      <Button variant="outline" size="sm" onClick={openBattlePassResetDialog}>
        {t.ui.word.reset}
      </Button>
      <StoreLinkButton type={ShopType.battlePass} size="sm" />
    </div>
  );
});

export const BattlePassTracks = observer(function BattlePassTracks() {
  const { t } = useTranslation();
  // The rows are in sorted order, so `isFirst`, `isLast` and `prevAchieved` refer to the position
  // in the list and not to the level's id. The first row has no row above it and gets false for
  // `prevAchieved`.
  const { isExtraUnlocked, sortedPasses, point } = battlePassStore;
  // The product comes from the same condition that decides `isExtraUnlocked`, so the offered
  // product is the one that unlocks the extra track. The condition must therefore have a `cfgId`.
  const product = resolve(PaymentConfig).displayCfg(resolve(BattlePassConfig).cfg.extraCond.cfgId!);
  return (
    <>
      <PaidTrackHead product={product} isExtraUnlocked={isExtraUnlocked}>
        {t.ui.battlePass.point}
        <Button
          variant="outline"
          size="sm"
          className={metClass(true)}
          data-testid="battle-pass-points"
          onClick={openBattlePassPointDialog}
        >
          {formatNumber(t, point)}
          <ScreenReaderText>{t.ui.battlePass.point}</ScreenReaderText>
          <Plus className="size-4" />
        </Button>
      </PaidTrackHead>
      <div className="-mt-2 -mb-4 min-h-64 flex-1">
        <VirtualList scrollMode="self">
          {sortedPasses.map(({ cfg, status, extraStatus }, index) => (
            <PaidTrackRow
              key={cfg.id}
              id={cfg.id}
              label={cfg.point}
              basic={{ gain: cfg.gain, status, claim: () => BattlePassService.claim(cfg.id) }}
              extra={{
                gain: cfg.extra,
                status: extraStatus,
                // Uses the same id as the basic reward. The two don't collide, because the store
                // keeps `claimed` and `extraClaimed` apart.
                claim: () => BattlePassService.extraClaim(cfg.id),
              }}
              isExtraUnlocked={isExtraUnlocked}
              product={product}
              isFirst={index === 0}
              isLast={index === sortedPasses.length - 1}
              prevAchieved={index > 0 && sortedPasses[index - 1]!.status !== ClaimStatus.active}
            />
          ))}
        </VirtualList>
      </div>
    </>
  );
});
