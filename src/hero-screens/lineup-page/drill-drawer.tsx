/*
 * Lets the player pick opponents for a training fight and start it. A single `Lineup` at module
 * level holds the opponents, and the dummies, the edit frame and the start button all work on it,
 * so a selection outlives the drawer. Each opening refreshes its artifact, starts loading the
 * battle page and builds a new selection store. The start button waits for that page before
 * `startTrainingFight` sends the request.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { resolve } from '@/core/container';
import { waitForPage } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { HeroRules } from '@/hero/hero-rules';
import { Lineup } from '@/hero/lineup/lineup';
import { LineupRules, MAX_MEMBERS } from '@/hero/lineup/lineup-rules';
import { lineupStore } from '@/hero/lineup/lineup-store';
import { PUPPET_HERO_CFG_IDS } from '@/hero/lineup/occupant';
import type { HeroSelectionStore } from '@/hero/selection/hero-selection-store';
import { HeroConfigService } from '@/hero/tables/hero-config';
import { useTranslation } from '@/i18n-shared';
import type { Dismiss } from '@/kit/dialog-manager';
import { HeroIconTile } from '@/kit/icon-tiles';
import { openDialog } from '@/kit/open-dialog';
import { useAsyncAction } from '@/kit/use-async-action';
import { LineupType } from '@/proto-enums';
import { BattleButton } from '@/rules/ui/battle-button';
import { LineupEditFrame } from '../lineup-edit/lineup-edit-drawer';
import { createLineupHeroSelection } from '../lineup-edit/lineup-selection';
import { startTrainingFight } from './start-training-fight';

/** The opponents of the training fight. They aren't saved, but stay selected until the game closes. */
const trainingOpponents = new Lineup(LineupType.attack);

/** Puppets are training dummies. */
const PuppetCell = observer(function PuppetCell({
  cfgId,
  store,
}: {
  cfgId: number;
  store: HeroSelectionStore;
}) {
  const { t } = useTranslation();
  const cfg = resolve(HeroConfigService).cfg(cfgId);
  const selected = LineupRules.isPuppetSelected(trainingOpponents, cfgId);
  // A selected dummy is never `full`, so it can still be tapped to remove it. Once the lineup has
  // `MAX_MEMBERS` members, the other dummies are dimmed and lose their `onClick`.
  const full = !selected && LineupRules.getMemberCount(trainingOpponents, store) >= MAX_MEMBERS;
  return (
    <HeroIconTile
      cfg={cfg}
      label={1}
      name={HeroRules.getName(t, cfg.baseId)}
      selected={selected}
      aria-pressed={selected}
      aria-disabled={full}
      data-testid="training-dummy"
      className={full ? 'cursor-not-allowed opacity-40' : ''}
      onClick={full ? undefined : () => LineupRules.togglePuppet(trainingOpponents, cfgId, store)}
    />
  );
});

const Puppets = ({ store }: { store: HeroSelectionStore }) => (
  <div className="flex flex-col gap-1">
    <span className="text-xs text-muted-foreground">{useTranslation().t.ui.lineup.trainingDummy}</span>
    <div className="grid grid-cols-[repeat(6,minmax(0,3.5rem))] gap-1.5">
      {PUPPET_HERO_CFG_IDS.map((cfgId) => (
        <PuppetCell key={cfgId} cfgId={cfgId} store={store} />
      ))}
    </div>
  </div>
);

/** Selects the opponents of a training fight (a "drill") from dummies and the player's own heroes. */
const LineupDrillEditDrawer = observer(function LineupDrillEditDrawer({ dismiss }: { dismiss: Dismiss }) {
  const { t } = useTranslation();
  // The initializer runs once for each opened drawer, so the store starts from the opponents left
  // over from last time and then survives every render. Calling the function directly in the
  // component would build a new store on each render.
  const [store] = useState(() => createLineupHeroSelection(trainingOpponents));
  // Kept in state so that the frame receives the same object each time. It can use `store` because
  // that never changes while the drawer is mounted.
  const [variant] = useState(() => ({
    autoSelect: LineupRules.fillTrainingLineup,
    others: <Puppets store={store} />,
  }));
  // The page has to be ready before the request, so that a battle that arrives can be shown at
  // once. `dismiss.isOpen` is passed as a function because the player can close the drawer while
  // the request is running, and the answer is needed at that later moment.
  const [starting, start] = useAsyncAction(async () => {
    await waitForPage(ROUTES.GAME_BATTLE);
    // Close the drawer if no fight starts. Otherwise, it closes when the battle page opens.
    if (!(await startTrainingFight(trainingOpponents, dismiss.isOpen))) dismiss();
  });
  // A fight needs members on both sides: the button stays disabled while there are no opponents or
  // while the attack lineup is empty.
  return (
    <LineupEditFrame
      title={t.ui.lineup.training}
      lineup={trainingOpponents}
      store={store}
      variant={variant}
      busy={starting}
      action={
        <BattleButton
          data-testid="lineup-confirm"
          disabled={trainingOpponents.isEmpty || lineupStore.isEmpty(LineupType.attack)}
          onClick={start}
        >
          {t.ui.lineup.trainingStart}
        </BattleButton>
      }
    />
  );
});

export function openLineupDrillDrawer() {
  // The opponents take over the artifact of the attack lineup on every opening, or null if there
  // is none. Only the artifact is replaced, and the members stay.
  trainingOpponents.setArtifactId(lineupStore.findByType(LineupType.attack)?.artifact ?? null);
  // Load the code of the battle page before the player selects opponents: if the download fails, the game reloads and
  // forgets the selection.
  void waitForPage(ROUTES.GAME_BATTLE);
  openDialog(({ dismiss }) => <LineupDrillEditDrawer dismiss={dismiss} />);
}
