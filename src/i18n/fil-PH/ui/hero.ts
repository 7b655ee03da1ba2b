import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/hero';

export const hero: typeof english.hero = {
  capacitySubject: 'Kapasidad ng Bayani',
  codex: {
    empty: 'Walang nahanap na tugmang bayani',
    label: 'Codex',
  },
  convert: {
    desc: 'I-convert ang mga bayaning 6-star pataas sa tinukoy na bayani.',
    label: 'I-convert',
  },
  disassemble: {
    confirm: 'Kumpirmahin ang pag-disassemble ng 4-star pataas na bayani',
    label: 'I-disassemble',
  },
  faction: {
    counter: 'Kontra sa Paksyon',
  },
  fuse: {
    desc: 'I-fuse ang 4-star na bayani para maging 5-star, at 5-star para maging 6-star.',
    label: 'I-fuse',
    refundLabel: 'Mga ibabalik na resource',
  },
  gem: {
    convert: 'I-convert',
    convertTips:
      'Random na bumubuo ng uri ng attribute. Mapapalitan lang ang kasalukuyang attribute pagkatapos kumpirmahin. Hindi ibinabalik ang materyales kapag kinansela.',
    lock: 'I-lock ang Attribute',
    refine: 'I-refine',
    refineLimit: 'Naabot na ang limit ng refinement',
    refineTips: 'Pinapahusay ang attribute ng gem. Hindi binabago ang uri ng attribute.',
    replace: 'Palitan',
    upgradeLimit: 'Naabot na ang limit ng upgrade',
    upgradeTips:
      "Pinapahusay ang attribute ng gem. I-check ang 'I-lock ang Attribute' para hindi magbago ang uri nito.",
  },
  hero: {
    empty: 'Walang bayani',
    generic: createTemplate(
      '{1, plural, =-1 {} other {{1}-star na }}{2, plural, =100 {bayani} other {bayaning [enum:factionType.{2}.name]}}',
    ),
    label: 'Bayani',
  },
  level: {
    upgrade: createTemplate('Lv. +{1}'),
    upTitle: 'Mag-level Up',
  },
  material: {
    factions: 'Para sa mga Paksyon',
  },
  materialTips: [
    'Ibabalik ng na-disassemble na bayani ang suot na gear, pati ang mga materyales na nagastos sa level, ascension, at pagpapahusay at refine ng gem.',
  ],
  next: 'Susunod na bayani',
  previous: 'Nakaraang bayani',
  rarity: {
    2000: 'Karaniwan',
    4000: 'Bihira',
    6000: 'Epic',
    8000: 'Maalamat',
    10000: 'Mitiko',
    12000: 'Walang Hanggan',
    label: 'Rarity',
    tip: 'Habang mas mataas ang rarity, mas maraming Relic ng Seer ang kailangan para ipalit sa bayani sa Tindahan ng Summon',
    txt_2000: 'Karaniwan',
    txt_4000: 'Bihira',
    txt_6000: 'Napakabihira',
    txt_8000: 'Lubhang Bihira',
    txt_10000: 'Pinakabihira',
    txt_12000: 'Walang Hanggan',
  },
  replace: {
    desc: 'Random na papalitan ang 4-star at 5-star na bayani.',
    empty: 'Walang bayaning mapapalitan',
    label: 'Palitan',
  },
  revert: {
    desc: 'Ibalik ang bayani sa orihinal na estado.',
    label: 'Ibalik',
  },
  select: {
    label: 'Piliin',
    unlockTip: 'Kumpirmahin ang pag-unlock ng bayani?',
  },
  shard: 'Shard',
  skill: {
    label: 'Skills',
    level: createTemplate('Na-unlock sa level {1}'),
    levels: 'Preview ng Upgrade ng Skill',
  },
  star: {
    label: 'Star',
    level: createTemplate('{1}-star'),
    preview: 'Preview ng Ascend',
  },
  tier: {
    ascend: 'I-ascend',
  },
};
