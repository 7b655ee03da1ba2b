import './map/region-codex-store';
import './map/adventure-map-store';
import { registerFeatureAttention } from '@/attention/attention-service';
import { registerMobLook } from '@/battle/mob-looks';
import { resolve } from '@/core/container';
import { NpcRules } from '@/hero/npc-rules';
import { characterStore } from '@/player/character/character-store';
import { CondType, FeatureType } from '@/proto-enums';
import { registerCondTest, registerCondValue } from '@/rules/cond-readers';
import { conditionStore } from '@/rules/condition-store';
import { registerNpcNavigation } from '@/rules/npc-navigation';
import { registerItemSources } from '@/rules/obtain/item-sources';
import { registerAutoSellSetting } from '@/rules/results/auto-sold-gear';
import { AdventureService } from './map/adventure-service';
import { MapOpenConfig } from './map/tables/open-regions';
import { WikiRows } from './map/tables/wiki-rows';
import type { NpcCfg } from './npc/npc-cfg';
import { npcKillTimeStore } from './npc/npc-kill-times';
import { NpcConfigService } from './npc/npc-table';
import { pinnedTileStore } from './pinned-tiles/pinned-tile-store';
import { StoryQuestHelper } from './quest/story-quest-helper';
import { travelStore } from './travel/travel-store';

registerCondValue(CondType.dawnBoxRecord, () => pinnedTileStore.tileIds.length);
registerCondValue(CondType.quest, ({ cfgId }) => StoryQuestHelper.getClaimStatus(cfgId ?? 0));
registerCondValue(CondType.killedAt, ({ cfgId }) => npcKillTimeStore.getKillTime(cfgId ?? 0));

const isHere = (npc?: NpcCfg) => npc?.tileId === characterStore.tileId && conditionStore.satisfy(npc.cond);

registerCondTest(CondType.regionOpen, ({ cfgId }) => resolve(MapOpenConfig).isOpen(cfgId ?? 0));
registerCondTest(CondType.visible, ({ cfgId }) =>
  isHere(
    resolve(NpcConfigService)
      .cfgs(cfgId ?? 0)
      .find(({ tileId }) => tileId === characterStore.tileId),
  ),
);
registerCondTest(CondType.visibleById, ({ id }) => isHere(resolve(NpcConfigService).tryCfgById(id ?? 0)));

const findNpcCfg = ({ npcId }: { npcId: number }) => resolve(NpcConfigService).tryCfgById(npcId);
registerMobLook({
  icon(role) {
    const npc = findNpcCfg(role);
    return npc && NpcRules.resolveIcon(npc);
  },
  async loadDetails(role) {
    const { openNpcDetailDialog } = await import('./npc/screens/npc-detail-dialog');
    return () => openNpcDetailDialog(findNpcCfg(role)!);
  },
});

registerItemSources(() => resolve(WikiRows).cfgs);
registerNpcNavigation({
  canWalkTo: (npcCfgId) => AdventureService.resolveWalkableNpcTile(npcCfgId) !== null,
  goTo: (npcCfgId) => AdventureService.goToNpc(npcCfgId),
});

registerFeatureAttention(FeatureType.travel, () => travelStore.attention);
registerAutoSellSetting(() => travelStore.autoSellQuality !== null);
