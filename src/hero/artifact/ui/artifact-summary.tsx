/*
 * Shows an artifact's name, level, tier, attributes, tier bonuses and skill, whether or not the
 * player owns it. The config says which artifact to show, and the store supplies the player's own
 * copy, if there is one. Level and tier then select the matching entries of the growth tables. The
 * list of tier bonuses is a separate component that gets the owned artifact from its parent.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { type Translator, useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { QualityStyle } from '@/kit/quality-style';
import { Separator } from '@/kit/separator';
import { Quality } from '@/proto-enums';
import { openSkillLevels } from '@/skills/ui/skill-lists';
import { SkillRow } from '@/skills/ui/skill-row';
import { AttrDeltaList } from '../../ui/attr-list';
import type { Artifact } from '../artifact';
import { artifactStore } from '../artifact-store';
import { ArtifactLevelConfig, ArtifactTierConfig } from '../tables/artifact-growth';
import type { ArtifactCfg } from '../tables/artifact-table';

/**
 * Empty if the language has no name for the id.
 */
export const artifactName = (t: Translator, id: number) => t.cfg.artifact[id] ?? '';

interface ArtifactTierAttrListProps {
  cfg: ArtifactCfg;
  /** Missing if the player doesn't own the artifact. */
  artifact?: Artifact;
  className?: string;
}

/**
 * Reached tiers are green, the others gray. With the bonuses at 8, 16 and 24, an artifact of tier
 * 15 has one green row and one of tier 16 has two. Without an artifact all rows are gray.
 */
export const ArtifactTierAttrList = observer(function ArtifactTierAttrList({
  cfg,
  artifact,
  className,
}: ArtifactTierAttrListProps) {
  const { t } = useTranslation();
  return (
    <div className={mergeClassNames('flex flex-col gap-1 text-sm', className)}>
      {cfg.attrs.map(({ tier, attrs }) => (
        <div
          key={tier}
          data-testid={`artifact-tier-row-${tier}`}
          className={mergeClassNames(
            'flex flex-wrap justify-between gap-x-4',
            artifact && artifact.tier >= tier ? 'text-green-400' : 'text-stone-400',
          )}
        >
          {t.ui.artifact.tier.attr(tier)}
          <AttrDeltaList deltas={attrs} layout="inline" className="ms-auto" />
        </div>
      ))}
    </div>
  );
});

/**
 * Looks the artifact up by config id, so callers can pass any config without checking ownership
 * first.
 */
export const ArtifactSummary = observer(function ArtifactSummary({ cfg }: { cfg: ArtifactCfg }) {
  const { t } = useTranslation();
  const owned = artifactStore.findByCfgId(cfg.id);
  // An artifact that the player doesn't own is previewed at level 1 and tier 0. The growth tables
  // below therefore get a valid-looking pair of numbers in both cases, and only the name's color
  // and the inactive skill depend on `owned`.
  const { level, tier } = owned ?? { level: 1, tier: 0 };
  return (
    <div className="flex flex-col gap-3">
      <h3
        className={mergeClassNames(
          'text-center text-lg font-medium',
          owned && QualityStyle.text(Quality.artifact),
        )}
      >
        {artifactName(t, cfg.id)}
      </h3>
      <p className="flex justify-center gap-6">
        <span>
          {t.ui.word.level} <b className="text-green-400">{level}</b>
        </span>
        <span>
          {t.ui.artifact.tier.label} <b className="text-green-400">{tier}</b>
        </span>
      </p>
      <AttrDeltaList deltas={resolve(ArtifactLevelConfig).of(cfg.id, level).attrs} />
      <Separator />
      <ArtifactTierAttrList artifact={owned} cfg={cfg} />
      <SkillRow
        cfgId={resolve(ArtifactTierConfig).of(cfg.id, tier).skillId}
        inactive={!owned}
        onClick={openSkillLevels}
      />
    </div>
  );
});
