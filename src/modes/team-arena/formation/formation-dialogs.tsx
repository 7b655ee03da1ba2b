/*
 * Provides the dialogs in which a player arranges the team's fighters and chooses an artifact,
 * either to attack or to save the defense. Both wrap the same editor, which keeps the draft in
 * local state and gives it to `submit` when the footer button is pressed. The wrappers supply the
 * starting formation, the texts, the button and the request. They take the team from the store and
 * close when it is gone.
 */
import { observer } from 'mobx-react-lite';
import { type ReactNode, useState } from 'react';
import { useTranslation } from '@/i18n-shared';
import { PrimaryButton } from '@/kit/async-button';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog, openDialogForResult } from '@/kit/open-dialog';
import { STACKED_CONTENT_SPACING_CLASS } from '@/kit/panel-styles';
import { Separator } from '@/kit/separator';
import { useAsyncAction } from '@/kit/use-async-action';
import { useDismissWhen } from '@/kit/use-dismiss-when';
import { AssetList } from '@/rules/assets/asset-list';
import { costResourceBar } from '@/rules/ui/confirm-cost-dialog';
import { SeasonChallengeButton } from '../../arena/season/screens/season-challenge-button';
import { sharedArenaSettings } from '../../shared-arena-settings';
import { TeamArenaAttackSlots } from '../attack-slots';
import type { TeamArenaSummaryPb } from '../messages';
import { resolveTeamArtifactId, sortTeamArtifacts } from '../team';
import { type TeamFormation, TeamArenaService } from '../team-arena-service';
import { teamArenaStore } from '../team-arena-store';
import { TeamArenaArtifactPool } from './artifact-pool';
import { TeamArenaFormation } from './team-formation';

interface FormationEditorProps {
  team: TeamArenaSummaryPb;
  /**
   * An empty object starts from the default formation, as the attack does. The defense passes the
   * team itself, which has the saved slots and artifact.
   */
  initial: Partial<Pick<TeamArenaSummaryPb, 'defenseArtifactId' | 'defenseSlots'>>;
  title: string;
  artifactLabel: string;
  /** Shows the artifact section even if no member has an artifact. */
  alwaysShowArtifacts?: boolean;
  formationLabel: string;
  overlayEnd?: ReactNode;
  /** Saves the formation or attacks with it. */
  submit: (formation: TeamFormation) => Promise<unknown>;
  /**
   * Renders the footer button. It must call the given function, which runs `submit` and blocks the
   * editor meanwhile.
   */
  button: (onClick: () => Promise<unknown>) => ReactNode;
}

const FormationEditor = observer(function FormationEditor({
  team,
  initial,
  title,
  artifactLabel,
  alwaysShowArtifacts = false,
  formationLabel,
  overlayEnd,
  submit,
  button,
}: FormationEditorProps) {
  // Created once per mount, so later updates of the team don't overwrite the player's changes.
  // `complete` drops fighters of members who have left and fills the gaps: with no saved slots and
  // members A and B, the order is A's character, A's hero, B's character, B's hero.
  const [slots] = useState(() => TeamArenaAttackSlots.fromPb(initial.defenseSlots ?? []).complete(team));
  const [chosen, setChosen] = useState(initial.defenseArtifactId);
  // Resolved again in each render against the current team, so the pool highlights the same id
  // that is submitted, even before the player has chosen one.
  const artifactId = resolveTeamArtifactId(team, chosen);
  const [submitting, run] = useAsyncAction(() => submit({ slots, artifactId }));
  return (
    <DialogContent data-testid="team-formation" overlayEnd={overlayEnd}>
      <DialogHeader>
        <DialogTitle>{title}</DialogTitle>
      </DialogHeader>
      <DialogDescription className="sr-only" />
      {/* Changes during the request would be lost. */}
      <div className={STACKED_CONTENT_SPACING_CLASS} inert={submitting}>
        {(alwaysShowArtifacts || sortTeamArtifacts(team).length > 0) && (
          <>
            <Separator>{artifactLabel}</Separator>
            <TeamArenaArtifactPool team={team} selectedId={artifactId} onSelect={setChosen} />
          </>
        )}
        <Separator>{formationLabel}</Separator>
        <TeamArenaFormation slots={slots} team={team} />
      </div>
      <DialogFooter>{button(run)}</DialogFooter>
    </DialogContent>
  );
});

/** Used as React key: the editor starts again when members join or leave. */
const membersKey = ({ members }: TeamArenaSummaryPb) => members?.map(({ playerId }) => playerId).join();

const TeamArenaAttackPrep = observer(function TeamArenaAttackPrep({ dismiss }: { dismiss: Dismiss }) {
  const { teamArena } = useTranslation().t.ui;
  const { team } = teamArenaStore;
  // The team can disappear while the dialog is open, for example when the player leaves it. The
  // check of `team` below covers the render before the dialog closes.
  useDismissWhen(!team, dismiss);
  return (
    <Dialog>
      {team && (
        <FormationEditor
          key={membersKey(team)}
          team={team}
          initial={{}}
          title={teamArena.attackPrep}
          artifactLabel={teamArena.selectArtifact}
          alwaysShowArtifacts
          formationLabel={teamArena.attackFormation}
          overlayEnd={costResourceBar(new AssetList(sharedArenaSettings().challengeCost))}
          submit={async (formation) => {
            // The dialog closes only if the request succeeds. Otherwise the editor stays mounted
            // and keeps the formation for another try.
            if (await TeamArenaService.challenge(false, formation)) dismiss(true);
          }}
          button={(attack) => (
            <SeasonChallengeButton store={teamArenaStore} data-testid="team-attack" onClick={attack} />
          )}
        />
      )}
    </Dialog>
  );
});

const TeamArenaDefenseFormation = observer(function TeamArenaDefenseFormation({
  dismiss,
}: {
  dismiss: Dismiss;
}) {
  const { teamArena, word } = useTranslation().t.ui;
  const { team } = teamArenaStore;
  useDismissWhen(!team, dismiss);
  return (
    <Dialog>
      {team && (
        <FormationEditor
          key={membersKey(team)}
          team={team}
          initial={team}
          title={teamArena.defenseFormation}
          artifactLabel={teamArena.defenseArtifact}
          formationLabel={teamArena.defenseFormation}
          submit={async (formation) => {
            // As with the attack, a failed save leaves the dialog open with the changes intact.
            if (await TeamArenaService.updateDefense(formation)) dismiss(true);
          }}
          button={(save) => (
            <PrimaryButton data-testid="team-defense-save" onClick={save}>
              {word.save}
            </PrimaryButton>
          )}
        />
      )}
    </Dialog>
  );
});

/** Resolves when the dialog has closed. */
export const openTeamArenaAttackPrep = () =>
  openDialogForResult(({ dismiss }) => <TeamArenaAttackPrep dismiss={dismiss} />);

export const openTeamArenaDefenseFormation = () =>
  openDialog(({ dismiss }) => <TeamArenaDefenseFormation dismiss={dismiss} />);
