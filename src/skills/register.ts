/*
 * Gives the attribute and rich-text registries callbacks that resolve SkillService only when
 * called, so importing it is enough to register them.
 */
import { resolve } from '@/core/container';
import { registerAttrSources } from '@/hero/attributes/attr-sources';
import { registerRichText } from '@/i18n-shared';
import { SkillService } from './skill-service';

registerAttrSources({ skills: (ids) => ids.flatMap((id) => resolve(SkillService).permanentAttrs(id)) });

registerRichText({ skillEffects: (id) => resolve(SkillService).effectCfg(id).effects });
