import { registerAttrSources } from '@/hero/attributes/attr-sources';
import { guildBuffAttrs } from './buff/guild-buff-attrs';

// The local server imports this file, too. Don't import stores here.
registerAttrSources({ guildBuffs: guildBuffAttrs });
