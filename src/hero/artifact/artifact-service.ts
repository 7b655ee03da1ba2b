import { RsocketClient } from '@/net/rsocket-client';
import { perform } from '@/rules/results/perform';
import { resolve } from '@/core/container';
import { eventBus } from '@/core/event-bus';
import { artifactQuestStore } from './artifact-quest-store';
import { artifactStore } from './artifact-store';
import * as m from './messages';

export const ArtifactService = {
  data: () => resolve(RsocketClient).request(m.ArtifactDataRequest.create({}), m.ArtifactDataResponse),

  activate: async (cfgId: number) =>
    !!(await perform(m.ArtifactActivateRequest.create({ cfgId }), m.ArtifactActivateResponse, 'none')),

  /** The reward of a quest. */
  async claim(cfgId: number) {
    const reply = await perform(m.ArtifactClaimRequest.create({ cfgId }), m.ArtifactClaimResponse, 'auto');
    artifactQuestStore.update(reply?.quest);
    return !!reply;
  },

  async levelUp(id: string) {
    const request = m.ArtifactLevelUpRequest.create({ id });
    const reply = await resolve(RsocketClient).request(request, m.ArtifactLevelUpResponse);
    if (!reply) return false;
    // First, so that whoever takes the results sees the new level.
    const artifact = artifactStore.findById(id);
    artifact?.update({ level: artifact.level + 1, tier: artifact.tier });
    if (reply.results) await eventBus.emit('cmds', reply.results, 'none');
    return true;
  },

  async tierUp(id: string) {
    const request = m.ArtifactTierUpRequest.create({ id });
    const reply = await resolve(RsocketClient).request(request, m.ArtifactTierUpResponse);
    if (!reply) return false;
    const artifact = artifactStore.findById(id);
    artifact?.update({ level: artifact.level, tier: artifact.tier + 1 });
    if (reply.results) await eventBus.emit('cmds', reply.results, 'none');
    return true;
  },

  /** Back to the first level; the ingots return. */
  async reset(id: string) {
    const request = m.ArtifactResetRequest.create({ id });
    const reply = await resolve(RsocketClient).request(request, m.ArtifactResetResponse);
    if (!reply) return false;
    artifactStore.addOrUpdate([reply.artifact]);
    if (reply.results) await eventBus.emit('cmds', reply.results, 'auto');
    return true;
  },
};
