import { registerAttrSources } from '@/hero/attributes/attr-sources';
import { guildBuffAttrs } from './buff/guild-buff-attrs';

// In a separate file, because the stand-in server needs these attributes without the stores.
registerAttrSources({ guildBuffs: guildBuffAttrs });
