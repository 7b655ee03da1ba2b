import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/hero';

export const hero: typeof english.hero = {
  capacitySubject: 'Capacité de héros',
  codex: {
    empty: 'Aucun héros trouvé',
    label: 'Codex',
  },
  convert: {
    desc: 'Convertit un héros de 6 étoiles ou plus en un héros de votre choix.',
    label: 'Conversion',
  },
  disassemble: {
    confirm: 'Confirmer le démontage de héros de 4 étoiles ou plus',
    label: 'Démonter',
  },
  faction: {
    counter: 'Avantage de faction',
  },
  fuse: {
    desc: 'Fusionne des héros 4 étoiles en 5 étoiles, et des 5 étoiles en 6 étoiles.',
    label: 'Fusion',
    refundLabel: 'Ressources rendues',
  },
  gem: {
    convert: 'Convertir',
    convertTips:
      "Tire de nouveaux types d'attributs. L'attribut actuel n'est remplacé qu'après confirmation. Une annulation ne rend pas les matériaux.",
    lock: "Verrouiller l'attribut",
    refine: 'Raffiner',
    refineLimit: 'Raffinage au maximum',
    refineTips: 'Renforce les attributs de la gemme. Leur type ne change pas.',
    replace: 'Remplacer',
    upgradeLimit: 'Amélioration au maximum',
    upgradeTips:
      "Renforce les attributs de la gemme. Cochez « Verrouiller l'attribut » pour garder leur type.",
  },
  hero: {
    empty: 'Aucun héros',
    generic: createTemplate(
      'Héros{2, plural, =100 {} =102 { de base} other { [enum:factionType.{2}.name]}}{1, plural, =-1 {} other { {1} étoiles}}',
    ),
    label: 'Héros',
  },
  level: {
    upgrade: createTemplate('Niv. +{1}'),
    upTitle: 'Niveau supérieur',
  },
  material: {
    factions: 'Factions possibles',
  },
  materialTips: [
    'Démonter un héros rend son équipement, ainsi que les matériaux dépensés pour ses niveaux, son ascension et ses gemmes.',
  ],
  next: 'Héros suivant',
  previous: 'Héros précédent',
  rarity: {
    2000: 'Commun',
    4000: 'Rare',
    6000: 'Épique',
    8000: 'Légendaire',
    10000: 'Mythique',
    12000: 'Éternel',
    label: 'Rareté',
    tip: "Plus un héros est rare, plus il coûte de reliques de voyant dans la boutique d'invocation",
    txt_2000: 'Commun',
    txt_4000: 'Rare',
    txt_6000: 'Très rare',
    txt_8000: 'Ultra rare',
    txt_10000: 'Rarissime',
    txt_12000: 'Éternel',
  },
  replace: {
    desc: 'Remplace au hasard des héros de 4 et 5 étoiles.',
    empty: 'Aucun héros à remplacer',
    label: 'Remplacer',
  },
  revert: {
    desc: "Ramène un héros à son état d'origine.",
    label: 'Restaurer',
  },
  select: {
    label: 'Choisir',
    unlockTip: 'Confirmer le déverrouillage du héros ?',
  },
  shard: 'Éclats',
  skill: {
    label: 'Compétences',
    level: createTemplate('Débloqué au niveau {1}'),
    levels: 'Niveaux de la compétence',
  },
  star: {
    label: 'Étoile',
    level: createTemplate('{1, plural, one {# étoile} other {# étoiles}}'),
    preview: "Aperçu de l'ascension",
  },
  tier: {
    ascend: 'Ascension',
  },
};
