/*
 * Shows the gains of a battle or a loot event and hands the confirmation back through `onConfirm`.
 * Both panels use the same preview, which shows either a grid of gains or, if the gear was sold
 * automatically, one line with the gear and its price. Neither panel changes a store itself.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { Button } from '@/kit/button';
import { PANEL_CLASS } from '@/kit/panel-styles';
import { AssetType } from '@/proto-enums';
import { gearAutoSoldSummary } from '@/rules/results/auto-sold-gear';
import { ResultSummary } from '@/rules/results/result-summary';
import { AssetLine } from '@/rules/ui/asset-line';
import { GainGrid } from '@/rules/ui/gain-grid';
import type { UnclaimedGains, TravelOutcome } from '../travel-store';

/** Shows gear that was sold as soon as it was found, and the gold for it. */
function SoldGear({ results }: Pick<UnclaimedGains, 'results'>) {
  const { travel } = useTranslation().t.ui;
  const sale = gearAutoSoldSummary(results);
  // Names only the first identified gear among the gains, while the gold comes from the sale
  // summary.
  const gear = new ResultSummary(results).gain.find(({ type }) => type === AssetType.identifiedGear);
  // The sentence needs both the gear and the gold, so nothing is shown if either is missing.
  if (!sale || !gear) return null;
  return (
    <div className="text-sm leading-9 *:inline-flex *:align-middle">
      {travel.gearAutoSoldPrefix} <AssetLine asset={gear} onClick={null} />
      {travel.gearAutoSoldMiddle}{' '}
      <AssetLine asset={{ type: AssetType.gold, count: sale.gold }} label={false} quality={false} />
    </div>
  );
}

const GainPreview = ({ results, gearAutoSold }: UnclaimedGains) =>
  gearAutoSold ? <SoldGear results={results} /> : <GainGrid gain={new ResultSummary(results).gain} />;

const hasGain = ({ results }: UnclaimedGains) => new ResultSummary(results).gain.length > 0;

/**
 * The type parameter lets the battle panel require `won`, while the loot panel gets by with plain
 * gains.
 */
interface PanelProps<T> {
  gains: T;
  onConfirm: () => void;
}

/**
 * After a defeat, gains stay hidden even if the results contain some, and the button confirms
 * instead of claiming.
 */
export const TravelBattleResultPanel = observer(function TravelBattleResultPanel({
  gains,
  onConfirm,
}: PanelProps<TravelOutcome>) {
  const { travel, battle, word } = useTranslation().t.ui;
  return (
    <section
      data-testid="travel-battle-result"
      className={`${PANEL_CLASS} flex w-full max-w-sm flex-col items-center gap-3 p-4 text-center`}
    >
      <h2 className={`font-display text-lg ${gains.won ? 'text-gold' : 'text-red-400'}`}>
        {gains.won ? travel.battleVictory : battle.defeat}
      </h2>
      {gains.won && hasGain(gains) && <GainPreview {...gains} />}
      <Button size="sm" onClick={onConfirm}>
        {gains.won ? word.claim : word.confirm}
      </Button>
    </section>
  );
});

/**
 * Without gains, the `gear.loot` text takes the place of the preview, but the button remains, so
 * the event can still be dismissed.
 */
export const TravelLootPanel = observer(function TravelLootPanel({
  gains,
  disabled,
  onConfirm,
}: PanelProps<UnclaimedGains> & { disabled: boolean }) {
  const { gear, word } = useTranslation().t.ui;
  return (
    <>
      {hasGain(gains) ? <GainPreview {...gains} /> : gear.loot}
      <Button size="sm" disabled={disabled} onClick={onConfirm}>
        {word.claim}
      </Button>
    </>
  );
});
