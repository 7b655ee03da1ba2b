/*
 * Shows a dialog that ranks the fighters of a battle by damage or healing. When it mounts, it
 * takes the fighters from the store and calculates the highest value and the sum of both stats.
 * After that, the buttons in the footer change only the chosen stat, which reorders the rows and
 * the two bars within each row. The highest value scales the bars, and the sum is the base of the
 * percentages.
 */
import { Sword } from 'lucide-react';
import { useState } from 'react';
import { HeroRules } from '@/hero/hero-rules';
import { avatarCfg } from '@/hero/lineup/lineup';
import { HeroBaseRules } from '@/hero/tables/hero-base';
import { formatPercent, useTranslation } from '@/i18n-shared';
import { formatCompact } from '@/i18n-shared/numbers';
import { Button } from '@/kit/button';
import { mergeClassNames } from '@/kit/class-names';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '@/kit/dialog';
import { HeroIconTile } from '@/kit/icon-tiles';
import { openDialog } from '@/kit/open-dialog';
import { ProgressBar } from '@/kit/progress-bar';
import { RankNumberBadge } from '@/kit/rank-number-badge';
import { ScrollArea } from '@/kit/scroll-area';
import { BattleParty } from '@/proto-enums';
import { battleStore } from '../battle-store';
import { mobIcon } from '../mob-looks';
import type { BattleRole } from '../model/battle-role';

type Stat = 'damage' | 'heal';
/**
 * The field of `BattleRole` for each stat. Totals, sorting and bars all read through this map, so
 * they can't use different fields. `as const` keeps the literal names, which TypeScript needs to
 * type `role[FIELDS[stat]]`.
 */
const FIELDS = { damage: 'statDmg', heal: 'statHeal' } as const;
const BAR_CLASSES = { damage: 'bg-red-500', heal: 'bg-green-500' };

interface Totals {
  highest: number;
  sum: number;
}

/**
 * Values of 300, 100 and 0 give a highest value of 300 and a sum of 400.
 */
const totalsOf = (roles: readonly BattleRole[], stat: Stat): Totals => {
  const values = roles.map((role) => role[FIELDS[stat]]);
  // The extra 0 matters for an empty list, where `Math.max()` would return -Infinity.
  return { highest: Math.max(0, ...values), sum: values.reduce((sum, value) => sum + value, 0) };
};

interface BattleStatBarProps {
  stat: Stat;
  value: number;
  totals: Totals;
  chosen: boolean;
}

/**
 * The bar compares with the best fighter, but the percentage is the share of the sum: with values
 * of 300 and 100, the second bar is a third full and its share is 0.25. Shares are rounded to a
 * tenth of a percent, so 1/3 becomes 0.333. The share appears only for the chosen stat and for
 * values above 0, which also avoids dividing 0 by 0 if nobody has healed, for example.
 */
function BattleStatBar({ stat, value, totals: { highest, sum }, chosen }: BattleStatBarProps) {
  const { t } = useTranslation();
  return (
    <div className={mergeClassNames('flex items-center gap-2 text-xs', !chosen && 'opacity-60')}>
      <span className="w-14 shrink-0">{t.ui.battle.stat[stat]}</span>
      <ProgressBar
        value={highest ? value / highest : 0}
        className="h-1.5 flex-1"
        indicatorClass={BAR_CLASSES[stat]}
      />
      <span className="w-24 shrink-0 text-end tabular-nums">
        {formatCompact(t, value)}
        {chosen && value > 0 && ` (${formatPercent(t, Math.round((value / sum) * 1000) / 1000)})`}
      </span>
    </div>
  );
}

interface BattleStatRowProps {
  role: BattleRole;
  /**
   * The position in the current order, starting at 1. Fighters with equal values still get
   * different ranks.
   */
  rank: number;
  sortedBy: Stat;
  /**
   * Calculated over all fighters, not just this one, so that the bars of different rows are
   * comparable.
   */
  totals: Readonly<Record<Stat, Totals>>;
}

function BattleStatRow({ role, rank, sortedBy, totals }: BattleStatRowProps) {
  const { t } = useTranslation();
  const cfg = avatarCfg(role.cfgId);
  // Set only for a mob with a registered look. It then replaces just the icon, and the other
  // fields of `cfg` stay.
  const icon = mobIcon(role);
  const isAttacker = role.party === BattleParty.ATK;
  // The stat that decides the order comes first.
  const stats: readonly Stat[] = sortedBy === 'damage' ? ['damage', 'heal'] : ['heal', 'damage'];
  return (
    <li className="flex flex-col gap-1.5 border-b border-white/10 py-2">
      <div className="flex items-center gap-2">
        <RankNumberBadge seqNum={rank} />
        <div className="w-10 shrink-0">
          <HeroIconTile cfg={icon ? { ...cfg, icon } : cfg} label={role.level} />
        </div>
        <span className="min-w-0 flex-1 truncate font-medium">
          {HeroRules.getName(t, HeroBaseRules.toBaseId(role.cfgId))}
        </span>
        <span
          className={mergeClassNames(
            'rounded px-1.5 py-0.5 text-xs text-white',
            isAttacker ? 'bg-amber-700' : 'bg-emerald-700',
          )}
        >
          {isAttacker ? t.ui.battle.stat.attack : t.ui.battle.stat.defend}
        </span>
      </div>
      {stats.map((stat) => (
        <BattleStatBar
          key={stat}
          stat={stat}
          value={role[FIELDS[stat]]}
          totals={totals[stat]}
          chosen={stat === sortedBy}
        />
      ))}
    </li>
  );
}

function BattleStatsDialog() {
  const { t } = useTranslation();
  // The initializer runs only on the first render, so choosing another stat keeps the same
  // fighters and totals. Fighters aren't split by party here: they share one ranking, and the
  // badge in each row tells the sides apart.
  const [{ roles, totals }] = useState(() => {
    const { roles: fighters } = battleStore;
    return {
      roles: fighters,
      totals: { damage: totalsOf(fighters, 'damage'), heal: totalsOf(fighters, 'heal') },
    };
  });
  const [sortedBy, setSortedBy] = useState<Stat>('damage');
  // `toSorted` returns a copy, so the array of the store keeps its order. Subtracting a from b
  // puts the highest value first, and fighters with equal values stay in the order of the store.
  const ranked = roles.toSorted((a, b) => b[FIELDS[sortedBy]] - a[FIELDS[sortedBy]]);
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{t.ui.battle.stat.label}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <ScrollArea>
          <ul>
            {ranked.map((role, index) => (
              <BattleStatRow key={role.id} role={role} rank={index + 1} sortedBy={sortedBy} totals={totals} />
            ))}
          </ul>
        </ScrollArea>
        <DialogFooter>
          {(['damage', 'heal'] as const).map((stat) => (
            <Button
              key={stat}
              variant={stat === sortedBy ? 'default' : 'outline'}
              aria-pressed={stat === sortedBy}
              onClick={() => setSortedBy(stat)}
            >
              <Sword className="size-4" />
              {t.ui.battle.stat[stat]}
            </Button>
          ))}
        </DialogFooter>
      </DialogContent>
    </Dialog>
  );
}

export const openBattleStatsDialog = () => openDialog(() => <BattleStatsDialog />);
