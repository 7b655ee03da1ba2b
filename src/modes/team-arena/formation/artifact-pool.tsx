/*
 * Shows one button for each artifact that the members bring to the team, with the chosen one
 * highlighted. The choice itself belongs to the parent: a tap reports the id through `onSelect`,
 * and the new `selectedId` comes back as a prop. Below the buttons, the level and tier of the
 * chosen artifact appear if they are known.
 */
import { observer } from 'mobx-react-lite';
import { artifactName } from '@/hero/artifact/ui/artifact-summary';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { EmptyState } from '@/kit/empty-state';
import { Icon } from '@/kit/icon';
import type { TeamArenaSummaryPb } from '../messages';
import { sortTeamArtifacts, teamMemberArtifactCfg } from '../team';

interface TeamArenaArtifactPoolProps {
  team: TeamArenaSummaryPb;
  selectedId: string;
  onSelect: (artifactId: string) => void;
}

/** Lets the player choose which member's artifact the team uses in a fight. */
export const TeamArenaArtifactPool = observer(function TeamArenaArtifactPool({
  team,
  selectedId,
  onSelect,
}: TeamArenaArtifactPoolProps) {
  const { t } = useTranslation();
  const pool = sortTeamArtifacts(team);
  // Undefined if the id isn't in the pool. In that case no button is highlighted and the line with
  // the level is left out.
  const selected = pool.find(({ artifactId }) => artifactId === selectedId);
  // This return must stay below the hooks, because React needs the same hooks in each render.
  if (!pool.length) return <EmptyState message={t.ui.teamArena.noArtifactPool} className="py-1" />;
  return (
    <div className="flex flex-col items-center gap-2">
      <div className="flex justify-center gap-3">
        {pool.map(({ artifactId, member }) => {
          // Without a config, the button shows the member's name instead of an icon. It then has
          // no `aria-label`, so its accessible name comes from that text.
          const cfg = teamMemberArtifactCfg(member);
          const chosen = artifactId === selectedId;
          return (
            <button
              key={artifactId}
              type="button"
              data-testid="team-artifact"
              aria-pressed={chosen}
              aria-label={cfg ? `${artifactName(t, cfg.id)}, ${member.name}` : undefined}
              className="flex w-20 flex-col items-center gap-1"
              onClick={() => onSelect(artifactId)}
            >
              <span
                className={mergeClassNames(
                  'flex size-14 items-center justify-center rounded-md border-2 bg-black/40 p-1 text-2xs',
                  chosen ? 'border-amber-400 shadow-[0_0_10px_var(--color-amber-500)]' : 'border-white/25',
                )}
              >
                {cfg ? <Icon icon={cfg.icon} /> : <bdi className="truncate">{member.name}</bdi>}
              </span>
              <bdi className="max-w-full truncate text-xs">{member.name}</bdi>
            </button>
          );
        })}
      </div>
      {/* The level of other players' artifacts isn't known, so it is 0. */}
      {selected && selected.level > 0 && (
        <p className="text-xs text-muted-foreground">
          <span dir="ltr">Lv.{selected.level}</span> · {t.ui.artifact.tier.label} {selected.tier}
        </p>
      )}
    </div>
  );
});
