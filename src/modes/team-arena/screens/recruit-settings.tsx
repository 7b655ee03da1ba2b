/*
 * Lets a team member change who may join the team and how much combat power that takes. The dialog
 * reads the team from `teamArenaStore` and passes it to a form, which keeps only the player's own
 * edits as local state and takes the rest from the team. Saving sends both settings through
 * `TeamArenaService`, and the dialog closes only if that succeeds. It also closes if the team
 * disappears while it is open.
 */
import { observer } from 'mobx-react-lite';
import { useId, useState } from 'react';
import { resolve } from '@/core/container';
import { useTranslation } from '@/i18n-shared';
import { PrimaryButton } from '@/kit/async-button';
import { mergeClassNames } from '@/kit/class-names';
import {
  Dialog,
  DialogContent,
  DialogDescription,
  DialogFooter,
  DialogHeader,
  DialogTitle,
} from '@/kit/dialog';
import type { Dismiss } from '@/kit/dialog-manager';
import { Input } from '@/kit/input';
import { Label } from '@/kit/label';
import { openDialog } from '@/kit/open-dialog';
import { Separator } from '@/kit/separator';
import { useAsyncAction } from '@/kit/use-async-action';
import { useDismissWhen } from '@/kit/use-dismiss-when';
import { Visibility } from '@/proto-enums';
import type { TeamArenaSummaryPb } from '../messages';
import { TeamArenaConfig } from '../tables/team-arena-config';
import { recruitAccessLabel } from '../team';
import { TeamArenaService } from '../team-arena-service';
import { teamArenaStore } from '../team-arena-store';

/**
 * Sets the order of the options on screen.
 */
const CHOICES = [
  Visibility.everyone,
  Visibility.friendsOnly,
  Visibility.guildOnly,
  Visibility.friendsOrGuild,
];

/**
 * Converts the digits to a number that JavaScript can hold exactly: '' becomes 0, '0500' becomes
 * 500, and a string of twenty nines is cut to 9007199254740991.
 */
const readPower = (typed: string) => Math.min(Number(typed), Number.MAX_SAFE_INTEGER);

interface AccessChoiceProps {
  access: Visibility;
  chosen: boolean;
  onChoose: () => void;
}

/**
 * The real radio input is only visually hidden, so keyboard and screen reader support remain. The
 * shared `name` makes the browser treat the options as one group, and the label shows the focus
 * outline for the input.
 */
function AccessChoice({ access, chosen, onChoose }: AccessChoiceProps) {
  const { t } = useTranslation();
  return (
    <label
      className={mergeClassNames(
        'flex min-h-11 cursor-pointer items-center rounded-md border bg-black/40 px-3 text-sm has-focus-visible:outline-2',
        chosen ? 'border-amber-400 text-white' : 'border-white/25',
      )}
    >
      <input
        type="radio"
        name="team-arena-recruit-access"
        className="sr-only"
        checked={chosen}
        onChange={onChoose}
      />
      {recruitAccessLabel(t, access)}
    </label>
  );
}

function SettingsForm({ team, dismiss }: { team: TeamArenaSummaryPb; dismiss: Dismiss }) {
  const { t } = useTranslation();
  const { teamArena, word } = t.ui;
  const { guildBuffPct, friendBuffPct } = resolve(TeamArenaConfig).cfg;
  // Show the team's current settings until the player edits them, because another member might change them in the
  // meantime.
  const [typedPower, setPower] = useState<string>();
  // Stays undefined until the player chooses. `??` and not `||` is needed below, because an enum
  // value of 0 is a valid choice and must not be replaced by the team's setting.
  const [chosenAccess, setAccess] = useState<Visibility>();
  // An emptied field is '' and not undefined, so it stays empty and doesn't jump back to the
  // team's value. Saving it sends 0.
  const power = typedPower ?? String(team.minCombatPower ?? 0);
  const access = chosenAccess ?? team.recruitAccess ?? Visibility.everyone;
  const groupId = useId();
  // If the update fails, the form stays open with the player's edits, so the player can try again.
  const [saving, save] = useAsyncAction(async () => {
    if (await TeamArenaService.updateConditions(readPower(power), access)) dismiss(true);
  });
  return (
    <>
      {/* Changes during the request would be lost. */}
      <div className="flex flex-col gap-1.5" inert={saving}>
        <Label htmlFor="min-combat-power">{teamArena.minCombatPower}</Label>
        <Input
          id="min-combat-power"
          inputMode="numeric"
          autoComplete="off"
          value={power}
          onChange={({ target: { value } }) => {
            // Input with anything but digits is ignored, so '12a' leaves '12'. Other input is
            // normalized, e.g. '007' to '7'. The `value &&` keeps '' as it is; without it,
            // clearing the field would put a 0 there.
            if (/^\d*$/.test(value)) setPower(value && String(readPower(value)));
          }}
        />
      </div>
      <div role="radiogroup" aria-labelledby={groupId} className="flex flex-col gap-1.5" inert={saving}>
        <span id={groupId} className="text-sm font-medium">
          {teamArena.recruitAccess}
        </span>
        {CHOICES.map((choice) => (
          <AccessChoice
            key={choice}
            access={choice}
            chosen={choice === access}
            onChoose={() => setAccess(choice)}
          />
        ))}
      </div>
      <Separator />
      <div className="flex flex-col gap-0.5 text-xs text-muted-foreground">
        <p>{teamArena.recruitBuffTitle}</p>
        <p>{teamArena.recruitBuffGuild.replace('{pct}', String(guildBuffPct))}</p>
        <p>{teamArena.recruitBuffFriend.replace('{pct}', String(friendBuffPct))}</p>
      </div>
      <DialogFooter>
        <PrimaryButton data-testid="team-settings-save" onClick={save}>
          {word.save}
        </PrimaryButton>
      </DialogFooter>
    </>
  );
}

const TeamArenaRecruitSettings = observer(function TeamArenaRecruitSettings({
  dismiss,
}: {
  dismiss: Dismiss;
}) {
  const { teamArena } = useTranslation().t.ui;
  const { team } = teamArenaStore;
  // The team can vanish while the dialog is open, for example if the player is no longer a member.
  // The check for `team` below covers the render before the dialog has closed.
  useDismissWhen(!team, dismiss);
  return (
    <Dialog>
      {team && (
        <DialogContent data-testid="team-settings">
          <DialogHeader>
            <DialogTitle>{teamArena.recruitAccess}</DialogTitle>
          </DialogHeader>
          <DialogDescription className="sr-only" />
          <SettingsForm team={team} dismiss={dismiss} />
        </DialogContent>
      )}
    </Dialog>
  );
});

export const openTeamArenaRecruitSettings = () =>
  openDialog(({ dismiss }) => <TeamArenaRecruitSettings dismiss={dismiss} />);
