import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/gear';

export const gear: typeof english.gear = {
  bound: 'Lié',
  capacitySubject: "Sac d'équipement",
  equip: 'Équiper',
  equipAll: 'Tout équiper',
  forge: 'Forger',
  forgeTitle: "Forger l'équipement",
  identifiedViewAttrsDesc: createTemplate(
    "À l'obtention, l'équipement identifié reçoit au hasard 1 à {1} attributs.",
  ),
  identifiedViewDesc: createTemplate(
    "À l'obtention, l'équipement identifié reçoit au hasard 1 à {1} attributs de qualité variable.",
  ),
  identify: 'Identifier',
  identifyPreviewDesc: createTemplate('Génère aléatoirement 1 à {1} attributs de qualité aléatoire'),
  identifySigil: {
    label: 'Qualité minimale',
    none: 'Aléatoire',
    tier: createTemplate('Min. {1} ({2} sceaux)'),
  },
  identifyTips:
    "L'équipement non identifié est porté par les héros, l'équipement identifié par votre personnage.",
  select: 'Choisir',
  sell: {
    confirm: "Confirmer la vente d'équipement épique ou supérieur",
  },
  sellBatch: 'Vente groupée',
  unbind: 'Délier',
  unbindTip: "Une fois délié, l'équipement peut être mis en vente à l'[feat:auction].",
  unbound: 'Non lié',
  unequip: 'Retirer',
  unequipAll: 'Tout retirer',
  loot: 'Rien trouvé',
};
