import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/battle';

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
    addBuff: createTemplate('{target} reçoit {buff}'),
    castBuff: createTemplate('{actor} utilise {skill} et {target} reçoit {buff}'),
    damage: createTemplate('{actor} utilise {skill} sur {target} et inflige {value} dégâts'),
    decHealth: createTemplate('{target} subit {value} dégâts'),
    gainEnergy: createTemplate("{target} gagne {value} points d'énergie"),
    heal: createTemplate('{actor} utilise {skill} sur {target} et rend {value} PV'),
    label: 'Journal de combat',
    loseEnergy: createTemplate("{target} perd {value} points d'énergie"),
    round: createTemplate('Tour {1}'),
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
