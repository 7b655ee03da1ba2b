/*
 * Sends the artifact requests and brings the stores up to date with the replies. The reply to a
 * level or tier upgrade carries no artifact, so the client raises the numbers itself; a reset
 * returns the whole artifact.
 */
import { perform } from '@/core/requests';
import { artifactQuestStore } from './artifact-quest-store';
import { artifactStore } from './artifact-store';
import * as m from './messages';

function raise(id: string, levels: number, tiers: number) {
  const artifact = artifactStore.findById(id);
  // Passes both fields, because `update` would set a missing one back to its default. An unknown
  // id changes nothing.
  artifact?.update({ level: artifact.level + levels, tier: artifact.tier + tiers });
}

export const ArtifactService = {
  activate: (cfgId: number) =>
    perform(m.ArtifactActivateRequest.create({ cfgId }), m.ArtifactActivateResponse, 'none'),

  claim: (cfgId: number) =>
    perform(m.ArtifactClaimRequest.create({ cfgId }), m.ArtifactClaimResponse, 'auto', {
      after: ({ quest }) => artifactQuestStore.update(quest),
    }),

  levelUp: (id: string) =>
    perform(m.ArtifactLevelUpRequest.create({ id }), m.ArtifactLevelUpResponse, 'none', {
      // Runs once the request has succeeded but before its results are applied, so listeners to
      // the results already see the new level.
      before: () => raise(id, 1, 0),
    }),

  tierUp: (id: string) =>
    perform(m.ArtifactTierUpRequest.create({ id }), m.ArtifactTierUpResponse, 'none', {
      before: () => raise(id, 0, 1),
    }),

  reset: (id: string) =>
    perform(m.ArtifactResetRequest.create({ id }), m.ArtifactResetResponse, 'auto', {
      before: ({ artifact }) => artifactStore.addOrUpdate([artifact]),
    }),
};
