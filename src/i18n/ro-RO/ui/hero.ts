import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/hero';

export const hero: typeof english.hero = {
  capacitySubject: 'Capacitate eroi',
  codex: {
    empty: 'Niciun erou potrivit',
    label: 'Codex',
  },
  convert: {
    desc: 'Convertește eroi de la 6 stele în sus într-un erou ales.',
    label: 'Convertește',
  },
  disassemble: {
    confirm: 'Confirmă dezasamblarea eroilor de la 4 stele în sus',
    label: 'Dezasamblează',
  },
  faction: {
    counter: 'Avantaje de facțiune',
  },
  fuse: {
    desc: 'Fuzionează eroi de 4 stele în 5 stele, și de 5 în 6.',
    label: 'Fuzionează',
    refundLabel: 'Resurse returnate',
  },
  gem: {
    convert: 'Convertește',
    convertTips:
      'Generează aleatoriu tipul atributului. Atributul actual se înlocuiește doar după confirmare. Anularea nu returnează materialele.',
    lock: 'Blochează atributul',
    refine: 'Rafinează',
    refineLimit: 'Limita de rafinare a fost atinsă',
    refineTips: 'Îmbunătățește atributele pietrei fără a le schimba tipul.',
    replace: 'Înlocuiește',
    upgradeLimit: 'Limita de îmbunătățire a fost atinsă',
    upgradeTips: 'Îmbunătățește atributele pietrei. Bifează „Blochează atributul” pentru a păstra tipul.',
  },
  hero: {
    empty: 'Niciun erou',
    generic: createTemplate(
      'Erou{2, plural, =100 {} =102 { de bază} other { [enum:factionType.{2}.name]}}{1, plural, =-1 {} other { de {1} stele}}',
    ),
    label: 'Erou',
  },
  level: {
    upgrade: createTemplate('Niv. +{1}'),
    upTitle: 'Crește nivelul',
  },
  material: {
    factions: 'Facțiuni potrivite',
  },
  materialTips: [
    'Eroii dezasamblați returnează echipamentul și materialele consumate pentru nivel, ascensiune, îmbunătățirea și rafinarea pietrelor.',
  ],
  next: 'Eroul următor',
  previous: 'Eroul anterior',
  rarity: {
    2000: 'Normal',
    4000: 'Rar',
    6000: 'Epic',
    8000: 'Legendar',
    10000: 'Mitic',
    12000: 'Etern',
    label: 'Raritate',
    tip: 'Cu cât raritatea e mai mare, cu atât schimbul pe eroi în Magazinul Invocare cere mai multe Relicve de văzător',
    txt_2000: 'Normal',
    txt_4000: 'Rar',
    txt_6000: 'Super rar',
    txt_8000: 'Foarte rar',
    txt_10000: 'Ultra rar',
    txt_12000: 'Etern',
  },
  replace: {
    desc: 'Înlocuiește aleatoriu eroi de 4 și 5 stele.',
    empty: 'Niciun erou de înlocuit',
    label: 'Înlocuiește',
  },
  revert: {
    desc: 'Readuce eroul la starea inițială.',
    label: 'Restabilește',
  },
  select: {
    label: 'Alege',
    unlockTip: 'Deblochezi eroul?',
  },
  shard: 'Fragment',
  skill: {
    label: 'Abilități',
    level: createTemplate('Se deblochează la nivelul {1}'),
    levels: 'Previzualizare abilități',
  },
  star: {
    label: 'Stele',
    level: createTemplate('{1, plural, one {# stea} few {# stele} other {# de stele}}'),
    preview: 'Previzualizare ascensiune',
  },
  tier: {
    ascend: 'Ridică',
  },
};
