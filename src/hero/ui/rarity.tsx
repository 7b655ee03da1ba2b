/*
 * Shows the rarity of a hero as a colored badge and explains all rarities in a dialog. Everything
 * is derived from the hero's `worth`: the letters come from the table below, the color from
 * `HeroBaseRules`, and the texts from translations with `worth` in their key. Badge and dialog use
 * each other: a tap on a badge opens the dialog by default, and the dialog contains one badge per
 * rarity.
 */
import { ShoppingBag } from 'lucide-react';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { RichText, useTranslation } from '@/i18n-shared';
import { CircleButton } from '@/kit/circle-button';
import { mergeClassNames } from '@/kit/class-names';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import { openDialog } from '@/kit/open-dialog';
import { QualityStyle } from '@/kit/quality-style';
import { AssetType, ShopType } from '@/proto-enums';
import { AssetCostIcon } from '@/rules/ui/asset-cost';
import { HeroBaseRules } from '../tables/hero-base';

/**
 * Keep the order ascending. The first entry is both the lowest worth that gets a badge and the
 * fallback label, and the dialog numbers its rows by position.
 */
export const RARITY_LABELS = [
  { label: 'N', worth: 2000 },
  { label: 'R', worth: 4000 },
  { label: 'SR', worth: 6000 },
  { label: 'SSR', worth: 8000 },
  { label: 'UR', worth: 10_000 },
  { label: 'SP', worth: 12_000 },
] as const;

/**
 * Item id for the amount in each dialog row. The count is `worth / 100`, so "SSR" with 8000 shows
 * 80.
 */
const SEER_RELIC = 10_014;

interface RarityBadgeProps {
  /** The hero's `worth`, which decides the rarity: 8000 is "SSR". */
  worth: number;
  /** Whether to show letters such as "SSR" instead of a star. Default: true. */
  showLabel?: boolean;
  /** Default: opens a dialog that explains the rarity. Null disables the button. */
  onClick?: (() => void) | null;
  className?: string;
}

/** Shows nothing for heroes without a rarity. */
export function RarityBadge({
  worth,
  showLabel = true,
  onClick = openRarityDialog,
  className,
}: RarityBadgeProps) {
  // Must stay above the early return, because React hooks have to run in the same order on each
  // render.
  const { t } = useTranslation();
  if (worth < RARITY_LABELS[0].worth) return null;
  const quality = HeroBaseRules.worthToQuality(worth);
  // Only exact matches count: 6000 gives "SR", but an unlisted worth such as 7000 gets the label
  // "N".
  const { label } = RARITY_LABELS.find((grade) => grade.worth === worth) ?? RARITY_LABELS[0];
  // The handler is called without the click event, so it can be a function with unrelated optional
  // parameters.
  return (
    <button
      type="button"
      disabled={!onClick}
      className={mergeClassNames(
        'inline-flex w-fit items-center gap-1 rounded-md border bg-black/40 px-2 py-0.5 text-sm font-medium',
        QualityStyle.border(quality),
        QualityStyle.text(quality),
        className,
      )}
      onClick={() => onClick?.()}
    >
      <b>{showLabel ? label : '★'}</b>
      {t.ui.hero.rarity[worth]}
    </button>
  );
}

/**
 * The badges in the rows get a null `onClick`. If it were omitted, the default would open this
 * dialog again on top of itself.
 */
export function RarityDialog() {
  const { t } = useTranslation();
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{t.ui.hero.rarity.label}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <ul className="flex flex-col gap-3 low:gap-1">
          {RARITY_LABELS.map(({ worth }, index) => (
            <li key={worth} className="flex items-center gap-3">
              <b className={mergeClassNames('w-4', QualityStyle.text(HeroBaseRules.worthToQuality(worth)))}>
                {index + 1}
              </b>
              <RarityBadge worth={worth} onClick={null} />
              <span className="min-w-0 flex-1 text-sm">{t.ui.hero.rarity[`txt_${worth}`]}</span>
              <AssetCostIcon asset={{ type: AssetType.item, cfgId: SEER_RELIC, count: worth / 100 }} />
            </li>
          ))}
        </ul>
        <div className="flex items-center gap-3 rounded-md bg-black/30 p-3 text-sm">
          <div className="flex-1">
            <RichText tpl={t.ui.hero.rarity.tip} />
          </div>
          <CircleButton
            aria-label={t.ui.store.tabs[ShopType.summon]}
            vectorIcon={ShoppingBag}
            onClick={() => navigateTo(ROUTES.TABS_STORE, { tab: ShopType.summon })}
          />
        </div>
      </DialogContent>
    </Dialog>
  );
}

export function openRarityDialog() {
  openDialog(() => <RarityDialog />);
}
