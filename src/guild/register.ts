import { registerFeatureAttention } from '@/attention/attention-service';
import { registerAttrSources } from '@/hero/attributes/attr-sources';
import { AssetType, CondType, FeatureType } from '@/proto-enums';
import { registerHeldCount } from '@/rules/assets/held-counts';
import { registerCondTest, registerCondValue } from '@/rules/cond-readers';
import { registerStartingValues } from '@/rules/results/delta-annotator';
import { registerGuildLinks } from '@/social/player/guild-links';
import { guildBuffAttrs } from './buff/guild-buff-attrs';
import { guildBuffStore } from './buff/guild-buff-store';
import { guildStore } from './guild-store';

registerGuildLinks({ ownGuild: () => guildStore.guild });
registerFeatureAttention(FeatureType.guild, () => guildStore.attention);
registerStartingValues(() => ({ guildExp: guildStore.guild?.exp }));
registerHeldCount(AssetType.guildExp, () => guildStore.guild?.exp);
registerCondTest(CondType.hasGuild, () => guildStore.guildId !== '');
registerCondValue(CondType.guildBossTimes, () => guildStore.player.challengeTimes);
registerCondValue(CondType.guildDonate, () => (guildStore.player.hasDonatedToday ? 1 : 0));

registerAttrSources({
  guildBuffs: guildBuffAttrs,
  ownGuildBuffs: (classType) => guildBuffStore.attrsOf(classType),
});
