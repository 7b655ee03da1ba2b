import { registerAttrSources } from '@/hero/attributes/attr-sources';
import { guildBuffAttrs } from './buff/guild-buff-attrs';

// Apart from the stores, since the stand-in server registers the same.
registerAttrSources({ guildBuffs: guildBuffAttrs });
