/*
 * Renders one stage of a run as cleared, current or not started, depending on how its id compares
 * with the last cleared id in `expeditionStore`. The current stage is expanded with its opponents
 * and a challenge button, while the others are a single row. A click goes through `challenge`,
 * which picks either the lineup editor or the fight, and `ExpeditionService.challenge` is called
 * from the callback given to the fight.
 */
import { observer } from 'mobx-react-lite';
import { beginFight } from '@/hero-screens/lineup-edit/begin-fight';
import { ExpeditionLineupRules } from '@/hero-screens/lineup-edit/expedition-lineup';
import { type FormationMember, LineupFormationView } from '@/hero-screens/lineup-edit/lineup-formation-view';
import { openLineupEditor } from '@/hero-screens/lineup-edit/open-lineup-editor';
import { avatarCfg } from '@/hero/lineup/lineup';
import { lineupStore } from '@/hero/lineup/lineup-store';
import { useTranslation } from '@/i18n-shared';
import { centerInList } from '@/kit/center-in-list';
import { mergeClassNames } from '@/kit/class-names';
import { SectionEntry } from '@/kit/section-entry';
import { LineupType } from '@/proto-enums';
import { BattleButton } from '@/rules/ui/battle-button';
import { RewardsIconButton } from '@/rules/ui/gain-displays';
import { PlayerEntry } from '@/social/player/player-entry';
import { difficultyLabel } from '../difficulty-label';
import { ExpeditionService } from '../expedition-service';
import { expeditionStore } from '../expedition-store';
import type { ExpeditionTargetPb } from '../messages';
import { type ExpeditionStage, stageNumber } from '../tables/expedition-stages';

interface StageProps {
  stage: ExpeditionStage;
}

const LAST_NON_PLAYER_ID = 10_000;
/**
 * The limit itself doesn't count as a player: 10000 gives false and 10001 gives true. A missing id
 * becomes NaN, which also gives false.
 */
const belongsToPlayer = ({ targetId }: ExpeditionTargetPb) => Number(targetId) > LAST_NON_PLAYER_ID;

/**
 * Missing health counts as 0, i.e. defeated, and a missing level as 1. `cfgId` and `pos` get no
 * fallback.
 */
const toMember = ({ cfgId, health, level, pos }: ExpeditionTargetPb): FormationMember => ({
  cfg: avatarCfg(cfgId!),
  health: health ?? 0,
  level: level ?? 1,
  pos: pos!,
});

/** Whether the run has ended, which happens at the daily reset. */
const isUnavailable = () => expeditionStore.difficulty === null;

/** Defeated heroes in the lineup have to be replaced before the next fight. */
function challenge() {
  const lineup = lineupStore.findByType(LineupType.expedition);
  // If no lineup is found, this goes to `beginFight` too. `isUnavailable` is passed as a function,
  // not as its result, so that it reads the store whenever it's called. The run can end after this
  // click.
  return lineup && ExpeditionLineupRules.hasDeadMemberInLineup(lineup)
    ? openLineupEditor(LineupType.expedition, undefined, isUnavailable)
    : beginFight(LineupType.expedition, (skip) => ExpeditionService.challenge(skip), isUnavailable);
}

/**
 * Shows the number within the difficulty instead of the id, e.g. 7 for stage 1007.
 */
const StageTitle = ({ stage: { id, difficulty } }: StageProps) => {
  const { t } = useTranslation();
  return (
    <span className="whitespace-nowrap">
      {difficultyLabel(t, difficulty)} {stageNumber(id)}
    </span>
  );
};

const CurrentStage = observer(function CurrentStage({ stage }: StageProps) {
  const { t } = useTranslation();
  // Each target carries the id of its stage, and only those of this stage belong in the formation.
  const defenders = expeditionStore.targets.filter((target) => target.stage === stage.id);
  // The first opponent that is a player represents the team. Without one, this is undefined and
  // the player entry is left out.
  const leader = defenders.find(belongsToPlayer)?.targetId;
  return (
    <SectionEntry
      variant="bleed"
      data-testid={`expedition-entry-${stage.id}`}
      ref={centerInList}
      title={<StageTitle stage={stage} />}
      aside={<RewardsIconButton gain={stage.gain} />}
      className="my-4"
      footer={
        <BattleButton bounce={false} data-testid="expedition-challenge" onClick={challenge}>
          {t.ui.word.challenge}
        </BattleButton>
      }
    >
      {leader && <PlayerEntry playerId={leader} status="none" />}
      <LineupFormationView heroes={defenders.map(toMember)} />
    </SectionEntry>
  );
});

export const ExpeditionStageEntry = observer(function ExpeditionStageEntry({ stage }: StageProps) {
  const { t } = useTranslation();
  const { stage: lastCleared } = expeditionStore;
  // Ids are consecutive within a difficulty. If 1007 was cleared last, 1008 is current, 1007 is
  // cleared and 1009 hasn't started. Once 1015 is cleared, no stage of that difficulty matches, so
  // all of them are plain rows.
  if (stage.id === lastCleared + 1) return <CurrentStage stage={stage} />;
  const cleared = stage.id <= lastCleared;
  return (
    <div
      role="group"
      data-testid={`expedition-entry-${stage.id}`}
      className="flex items-center gap-3 rounded-md border border-white/15 bg-black/60 p-2 ps-3 text-sm font-medium"
    >
      <StageTitle stage={stage} />
      <span
        className={mergeClassNames(
          'ms-auto',
          cleared ? 'text-green-400 text-outline' : 'text-muted-foreground',
        )}
      >
        {cleared ? t.ui.word.cleared : t.ui.campaign.status.notStarted}
      </span>
      <RewardsIconButton size="sm" gain={stage.gain} />
    </div>
  );
});
