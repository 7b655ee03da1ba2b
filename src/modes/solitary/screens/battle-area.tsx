/*
 * Shows the fights of the solitary mode within its page, with the controls below. While
 * `battleStore` is busy, the duel cards replace the preview of the next fight. Fights start by
 * hand through `SolitaryService`, or in a row through a `SolitarySeries`, which belongs to the
 * mounted area and is shared with the controls. The components are observers, so changes in the
 * stores switch the view.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { battleStore } from '@/battle/battle-store';
import { runningBattles } from '@/battle/running-battles';
import { BattleAutoToggle } from '@/battle/screens/battle-auto-toggle';
import { BattleTopActions } from '@/battle/screens/battle-top-actions';
import { DuelCards } from '@/battle/ui/duel-cards';
import { RoleStatusCard } from '@/battle/ui/role-status-card';
import { resolve } from '@/core/container';
import { openHeroPreview } from '@/hero/ui/hero-preview';
import { useTranslation } from '@/i18n-shared';
import { usePageLeave } from '@/page';
import { BattleButton } from '@/rules/ui/battle-button';
import { getMobs } from '../../mob-members';
import { SolitarySeries } from '../solitary-series';
import { SolitaryService } from '../solitary-service';
import { solitaryStore } from '../solitary-store';
import { SolitaryStageConfig } from '../tables/solitary-config';

/** The selected hero, and the enemy on the next floor. */
const UpcomingFight = observer(function UpcomingFight() {
  const { selected, stage, mobHealthRatio, mobEnergyRatio } = solitaryStore;
  // Solitary groups have a single enemy, so the first one is the whole group. The group has no
  // current health or energy; those come from the store.
  const [boss] = getMobs(resolve(SolitaryStageConfig).cfg(stage + 1).mobId);
  // Without a selected hero, an empty span fills the first grid column, so the enemy stays in the
  // second.
  return (
    <>
      {selected ? (
        <RoleStatusCard {...selected} onClick={() => openHeroPreview(selected.cfg.id)} />
      ) : (
        <span />
      )}
      <RoleStatusCard
        flip
        cfg={boss!.cfg}
        level={boss!.level}
        healthRatio={mobHealthRatio}
        energyRatio={mobEnergyRatio}
        onClick={() => openHeroPreview(boss!.cfg.id)}
      />
    </>
  );
});

const Controls = observer(function Controls({ series }: { series: SolitarySeries }) {
  const { t } = useTranslation();
  const { auto, countdown, setAuto } = series;
  const { selected, hasNextFloor } = solitaryStore;
  const canFight = selected !== null && hasNextFloor;
  // Stays enabled while auto is on, even if no further fight is possible, so that the player can
  // always turn it off.
  const toggle = (
    <BattleAutoToggle auto={auto} countdown={countdown} disabled={!auto && !canFight} setAuto={setAuto} />
  );
  // Checked before `busy`: during a series, the toggle is the only control, even while a fight is
  // played back.
  if (auto) return toggle;
  if (battleStore.busy) return <BattleTopActions />;
  // The button is also disabled while any battle is running, so a second one can't be started from
  // here.
  return (
    <>
      <BattleButton
        data-testid="battle-run-next"
        disabled={!canFight || runningBattles.any}
        onClick={() => selected && SolitaryService.challenge(selected.heroId)}
      >
        {t.ui.word.challenge}
      </BattleButton>
      {toggle}
    </>
  );
});

/** Plays back fights on this page instead of the battle screen. */
export const SolitaryBattleArea = observer(function SolitaryBattleArea() {
  // The initializer function creates one series per mount. Calling `new` directly in the argument
  // would build another on each render.
  const [series] = useState(() => new SolitarySeries());
  const stop = () => series.setAuto(false);
  usePageLeave(stop);
  // Does nothing on mount; its cleanup ends the series when the area is removed. Together with
  // `usePageLeave`, this keeps a series from going on without its controls.
  useEffect(() => () => series.setAuto(false), [series]);
  return (
    <div data-testid="solitary-battle-area" className="flex flex-1 flex-col justify-center gap-4 py-2">
      {/* On low screens, smaller figures leave space for the buttons. */}
      <div className="mx-auto grid w-full max-w-[min(28rem,45dvh)] grid-cols-2 low:max-w-md items-end gap-12 px-4">
        {battleStore.busy ? <DuelCards /> : <UpcomingFight />}
      </div>
      <div className="flex min-h-11 items-center justify-center gap-3">
        <Controls series={series} />
      </div>
    </div>
  );
});
