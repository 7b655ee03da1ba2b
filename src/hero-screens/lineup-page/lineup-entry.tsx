/*
 * Shows one lineup as a section with its formation, its artifact and the buttons to change it. The
 * type of the lineup controls most of it: the condition that unlocks it, and whether the first
 * button opens the training drawer or offers to copy the attack lineup. A locked lineup still
 * shows its formation, but its footer buttons are disabled and the unlock condition is listed
 * below.
 */
import { observer } from 'mobx-react-lite';
import type { Ref } from 'react';
import { resolve } from '@/core/container';
import { navigateTo } from '@/core/navigation';
import { ROUTES } from '@/core/routes';
import { artifactStore } from '@/hero/artifact/artifact-store';
import { ArtifactConfig } from '@/hero/artifact/tables/artifact-table';
import { artifactName } from '@/hero/artifact/ui/artifact-summary';
import { heroStore } from '@/hero/hero-store';
import type { Lineup } from '@/hero/lineup/lineup';
import { LineupRules } from '@/hero/lineup/lineup-rules';
import { currentTranslation, useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { Button } from '@/kit/button';
import { Icon } from '@/kit/icon';
import { SectionEntry } from '@/kit/section-entry';
import { FeatureType, LineupType } from '@/proto-enums';
import { conditionStore } from '@/rules/condition-store';
import { condAlways } from '@/rules/conditions';
import { FeatureGate } from '@/rules/features/feature-gate';
import { ConditionList } from '@/rules/ui/condition-list';
import { openConfirmDialog } from '@/rules/ui/confirm-cost-dialog';
import { LineupFormationView } from '../lineup-edit/lineup-formation-view';
import { openLineupEditor } from '../lineup-edit/open-lineup-editor';
import { copyAttackLineup } from './copy-lineup';
import { openLineupDrillDrawer } from './drill-drawer';

/** A lineup unlocks together with the feature that uses it. */
const lineupTypeCond = (type: LineupType) => {
  if (type === LineupType.attack) return condAlways();
  // Every type other than attack and expedition ends up with the arena. A new type of lineup would
  // unlock with the arena too until it gets a case of its own.
  return FeatureGate.featureCond(type === LineupType.expedition ? FeatureType.expedition : FeatureType.arena);
};

/**
 * Asks before `copyAttackLineup` replaces the lineup of this type. The expedition gets an extra
 * paragraph, because its copy can also leave out heroes that the player owns: those that are dead
 * or below the minimum level.
 */
function openLineupCopyDialog(type: LineupType) {
  // This runs in a click handler, where `useTranslation` isn't allowed, so the current translation
  // is read directly.
  const { lineup } = currentTranslation.t.ui;
  openConfirmDialog(() => copyAttackLineup(type), {
    title: lineup.copy,
    text: (
      <div className="flex flex-col gap-2">
        <p>{lineup.copyTips(LineupType.attack, type)}</p>
        {type === LineupType.expedition && (
          <p className="text-sm text-muted-foreground">{lineup.expeditionTips}</p>
        )}
      </div>
    ),
  });
}

/**
 * Renders nothing if the store finds no artifact for the lineup. Otherwise, a tap leads to the
 * artifact page.
 */
const LineupArtifact = observer(function LineupArtifact({ lineup }: { lineup: Lineup }) {
  const { t } = useTranslation();
  const artifact = artifactStore.findById(lineup.artifact);
  if (!artifact) return null;
  return (
    <Button
      variant="ghost"
      size="sm"
      className="self-center"
      onClick={() => void navigateTo(ROUTES.TABS_ARTIFACT)}
    >
      <Icon icon={resolve(ArtifactConfig).cfg(artifact.cfgId).icon} className="w-7" />
      {artifactName(t, artifact.cfgId)}
    </Button>
  );
});

interface LineupEntryProps {
  lineup: Lineup;
  /** The hero that gets a marker. */
  focusHeroId: string;
  /**
   * Ends up on the section element, so that the page can scroll to this entry.
   */
  ref?: Ref<HTMLDivElement>;
}

export const LineupEntry = observer(function LineupEntry({ lineup, focusHeroId, ref }: LineupEntryProps) {
  const { t } = useTranslation();
  const { type } = lineup;
  const { copy, edit, training } = t.ui.lineup;
  const cond = lineupTypeCond(type);
  // The same `cond` is passed to the list below, so the player sees exactly the condition that
  // locks the buttons.
  const locked = !conditionStore.satisfy(cond);
  // Training is also disabled for an empty attack lineup. Copying has no such check here, because
  // `copyAttackLineup` reports the error itself when no member is left, which depends on the
  // target type as well.
  return (
    <SectionEntry
      ref={ref}
      variant="bleed"
      data-testid="lineup-entry"
      title={LineupRules.typeName(t, type)}
      footer={
        <>
          {type === LineupType.attack ? (
            <Button variant="outline" disabled={locked || lineup.isEmpty} onClick={openLineupDrillDrawer}>
              {training}
            </Button>
          ) : (
            <Button variant="outline" disabled={locked} onClick={() => openLineupCopyDialog(type)}>
              {copy}
            </Button>
          )}
          <AsyncButton disabled={locked} onClick={() => void openLineupEditor(type)}>
            {edit}
          </AsyncButton>
        </>
      }
    >
      <LineupFormationView heroes={lineup.toViewHeroes(heroStore.heroes)} focusHeroId={focusHeroId} />
      {locked && <ConditionList cond={cond} className="justify-center" />}
      <LineupArtifact lineup={lineup} />
    </SectionEntry>
  );
});
