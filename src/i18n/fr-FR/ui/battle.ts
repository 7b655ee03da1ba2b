import type * as english from '@/i18n/en-US/ui/battle';
import { createTemplate } from '@/i18n-shared/template';

export const battle: typeof english.battle = {
  artifactTip: 'Aucun artefact équipé',
  audio: {
    mute: 'Couper la musique et les sons du combat',
    unmute: 'Activer la musique et les sons du combat',
  },
  auto: 'Auto',
  autoStop: 'Arrêt',
  back: 'Arrière',
  berserk: {
    attackBonus: createTemplate('ATQ +{1}'),
    label: 'Berserk',
  },
  block: 'Blocage',
  defeat: 'Défaite',
  front: 'Avant',
  log: {
    apply: 'applique',
    buffGain: 'reçoit',
    damageUnit: ' dégâts',
    deals: 'inflige',
    energyUnit: ' énergie',
    gain: 'gagne',
    healUnit: ' PV',
    label: 'Journal de combat',
    receive: 'subit',
    reduce: 'perd',
    restore: 'récupère',
    round: createTemplate('Manche {1}'),
    to: 'sur',
    use: 'utilise',
  },
  next: 'Suivant',
  rerun: 'Revoir',
  sceneAnimation: {
    disable: "Désactiver l'animation de la scène",
    enable: "Activer l'animation de la scène",
  },
  skip: 'Aller à la fin',
  stat: {
    attack: 'Attaque',
    damage: 'Dégâts',
    defend: 'Défense',
    heal: 'Soins',
    label: 'Statistiques du combat',
  },
  timeUp: 'Plus de tours',
  title: 'Combat',
  victory: 'Victoire',
};
