import { enterAttrSources } from '@/hero/attributes/attr-sources';
import { EffectType } from '@/proto-enums';
import { provideRichText } from '@/i18n-shared';
import { resolve } from '@/shell/container';
import { SkillService } from './skill-service';

// Only what a skill does without any condition stands at its top.
enterAttrSources({
  skills: (ids) =>
    ids.flatMap((id) =>
      resolve(SkillService)
        .effectCfg(id)
        .effects.flatMap((effect) => (effect.type === EffectType.attr ? effect.delta : [])),
    ),
});

provideRichText({ skillEffects: (id) => resolve(SkillService).effectCfg(id).effects });
