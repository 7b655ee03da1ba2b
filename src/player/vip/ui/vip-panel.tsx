/*
 * Shows the player's VIP level and progress, and below them the bonus pack and privileges of a
 * level that the player can browse. The navigator holds the browsed level, which is separate from
 * the player's own level; the chooser changes it and the panel renders the matching table row.
 * Buying a pack goes through a confirmation to the VIP service, and the store then tells the pack
 * section that the level is claimed.
 */
import { ChevronLeft, ChevronRight } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { AttentionDot } from '@/attention/attention-dots';
import { attentionKeys } from '@/attention/attention-keys';
import { attentionService } from '@/attention/attention-service';
import { resolve } from '@/core/container';
import { AttrDeltaValue } from '@/hero/ui/attr-list';
import { formatDurationUnits, useTranslation } from '@/i18n-shared';
import { formatNumber } from '@/i18n-shared/numbers';
import { PrimaryButton } from '@/kit/async-button';
import { Badge } from '@/kit/badge';
import { Button } from '@/kit/button';
import { CircleButton } from '@/kit/circle-button';
import { mergeClassNames } from '@/kit/class-names';
import { SectionEntry } from '@/kit/section-entry';
import { Select, SelectContent, SelectItem, SelectTrigger } from '@/kit/select';
import { Separator } from '@/kit/separator';
import { VipLevelBadge } from '@/kit/vip-level-badge';
import { PageContent } from '@/page';
import { WaitForStores } from '@/page/content-placeholder';
import { FeatureType, PrivilegeType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { formatDiscount } from '@/rules/discount-text';
import { AssetCell } from '@/rules/ui/asset-cell';
import { DiscountedCost } from '@/rules/ui/asset-cost';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { FeatureLinkButton } from '@/rules/ui/feature-links';
import { playerStore } from '../../player-store';
import { type VipLevelRow, VipLevelConfig } from '../../tables/vip-level';
import type { VipPrivilege } from '../privileges';
import { VipService } from '../vip-service';
import { vipStore } from '../vip-store';
import { VipExpBar } from './vip-exp-bar';
import { VipLevelNavigator } from './vip-level-navigator';

/**
 * The select works with strings, so levels are converted on the way in and back to numbers on the
 * way out. The player's own level is gold in the list, whichever level is on display.
 */
const LevelChooser = observer(function LevelChooser({ navigator }: { navigator: VipLevelNavigator }) {
  const { settings, vip } = useTranslation().t.ui;
  const { keys, maxKey } = resolve(VipLevelConfig);
  return (
    <div className="flex items-center justify-center gap-3">
      <CircleButton
        size="sm"
        aria-label={vip.previous}
        vectorIcon={ChevronLeft}
        vectorIconClassName="rtl:-scale-x-100"
        disabled={!navigator.hasPrev()}
        onClick={navigator.prev}
      />
      <Select value={String(navigator.level)} onValueChange={(level) => navigator.setLevel(Number(level))}>
        <SelectTrigger aria-label={settings.vip.title} className="w-28 justify-center">
          <bdi dir="ltr">
            {navigator.level}/{maxKey}
          </bdi>
        </SelectTrigger>
        <SelectContent>
          {keys.map((level) => (
            <SelectItem
              key={level}
              value={String(level)}
              className={level === playerStore.vipLevel ? 'text-gold focus:text-gold' : ''}
            >
              {vip.title(level)}
            </SelectItem>
          ))}
        </SelectContent>
      </Select>
      <CircleButton
        size="sm"
        aria-label={vip.next}
        vectorIcon={ChevronRight}
        vectorIconClassName="rtl:-scale-x-100"
        disabled={!navigator.hasNext()}
        onClick={navigator.next}
      />
    </div>
  );
});

/**
 * Shows the pack of the browsed level with its discount. A claimed pack has a disabled button
 * without a price. Otherwise the button needs both enough assets and a claimable level, because
 * canClaimBonus ignores the price.
 */
const BonusPack = observer(function BonusPack({ cfg }: { cfg: VipLevelRow }) {
  const { t } = useTranslation();
  const { level, bonusCost, bonusGain, originalCost } = cfg;
  // Costs and gains go into one list, which separates them again: the gains fill the cells, the
  // costs the button, and the confirmation gets the whole list as its price.
  const pack = new AssetList([...bonusCost, ...bonusGain]);
  const original = new AssetList(originalCost);
  // Compares only the first cost of each list: a price of 80 instead of 100 gives 0.8. The
  // fallback of 1 prevents a division by zero. The badge shows the ratio rounded to two decimals,
  // so 0.666 becomes 0.67, while the price gets the exact ratio.
  const ratio = (pack.cost[0]?.count ?? 0) / (original.cost[0]?.count || 1);
  return (
    <>
      <Separator>{t.ui.vip.bonus}</Separator>
      <div className="flex flex-wrap justify-center gap-3">
        {pack.gain.map((asset, index) => (
          <AssetCell key={index} asset={asset} />
        ))}
      </div>
      <div className="flex items-center justify-center gap-3">
        <Badge className="bg-destructive text-white">
          {formatDiscount(t, Math.round(ratio * 100) / 100)}
        </Badge>
        {vipStore.isClaimed(level) ? (
          <Button disabled>{t.ui.word.claimed}</Button>
        ) : (
          <PrimaryButton
            bounce
            data-testid="vip-bonus-buy"
            disabled={!pack.enough || !vipStore.canClaimBonus(level)}
            onClick={() => openConfirmDialog(() => VipService.claim(level), { price: pack })}
          >
            <DiscountedCost assets={pack.cost} discount={ratio} />
            <AttentionDot value={vipStore.bonusAttention(level)} />
          </PrimaryButton>
        )}
      </div>
    </>
  );
});

/**
 * Formats one privilege for its row. Each type except the idle duration uses the general display
 * of a delta.
 */
function PrivilegeValue({ type, delta }: VipPrivilege) {
  const { t, intl } = useTranslation();
  // This delta is in milliseconds, so 7,200,000 must appear as a duration of two hours and not as
  // a plain number.
  if (type === PrivilegeType.idleDurationExt)
    return intl.applyCorrections(`+${formatDurationUnits(t, Math.floor(delta.value))}`);
  return <AttrDeltaValue delta={delta} />;
}

/**
 * Lists the experience that the level needs, then its privileges. A need of 0 marks the highest
 * level, whose first row has a text and no number.
 */
function Privileges({ cfg: { exp, privileges } }: { cfg: VipLevelRow }) {
  const { t } = useTranslation();
  // Sorting works in place, so it needs a copy; otherwise it would reorder the shared table row.
  // The order by type keeps the rows in the same sequence while the player browses levels.
  const rows = [...privileges].sort((a, b) => a.type - b.type);
  return (
    <ul className="divide-y divide-white/8 text-sm *:flex *:justify-between *:gap-3 *:py-1.5">
      <li>
        {exp ? t.ui.vip.upgradeExp : t.ui.vip.maxLevel}
        {exp > 0 && <span className="tabular-nums">{formatNumber(t, exp)}</span>}
      </li>
      {rows.map((privilege) => (
        <li key={privilege.type}>
          {t.enum.privilegeType[privilege.type]}
          <span className="shrink-0 text-green-400 tabular-nums">
            <PrivilegeValue {...privilege} />
          </span>
        </li>
      ))}
    </ul>
  );
}

/**
 * Declared outside the component, so that each render passes the same array.
 */
const STORES = [vipStore];

export const VipPanel = observer(function VipPanel() {
  const { t } = useTranslation();
  const { vipLevel } = playerStore;
  // The initializer runs once, so the navigator survives re-renders. It starts at the player's
  // level but doesn't follow a later level-up, which would move the player away from the browsed
  // level.
  const [navigator] = useState(() => new VipLevelNavigator(vipLevel));
  // Opening the panel counts as having seen the packs. This hides the attention dots, also the one
  // on the buy button, but the packs stay claimable.
  useEffect(() => attentionService.ignoreForToday(attentionKeys.vip), []);
  // Reading these from the navigator during the render makes the panel update when the browsed
  // level changes.
  const { cfg, level } = navigator;
  return (
    <PageContent data-perf-ready="settings-vip" columnClassName="flex flex-col gap-5">
      <SectionEntry
        title={t.ui.settings.vip.title}
        aside={<FeatureLinkButton type={FeatureType.diamondStore} />}
      >
        <div className="flex items-center gap-3">
          <VipLevelBadge level={vipLevel} className="text-lg" />
          <VipExpBar />
        </div>
      </SectionEntry>
      <SectionEntry
        title={t.ui.vip.title(level)}
        titleClassName={mergeClassNames(level === vipLevel && 'text-gold')}
      >
        <LevelChooser navigator={navigator} />
        {cfg.bonusGain.length > 0 && (
          <WaitForStores stores={STORES}>
            <BonusPack cfg={cfg} />
          </WaitForStores>
        )}
        <Privileges cfg={cfg} />
      </SectionEntry>
    </PageContent>
  );
});
