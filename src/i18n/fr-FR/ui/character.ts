import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/character';

export const character: typeof english.character = {
  attrAllocate: 'Répartir',
  attrMappingFlat: createTemplate('Par point +{1} {2}'),
  attrMappingPercent: createTemplate('Par point +{1} % {2}'),
  character: 'Personnage',
  inheritSkill: 'Hériter des compétences',
  inheritSkillConfirm:
    'Le héros consommé disparaîtra et votre personnage héritera de ses compétences et de leurs niveaux.',
  inheritSkillStarTooHigh: createTemplate(
    "Les compétences de ce héros sont déjà au niveau maximal avec {1} étoiles. Un héros avec plus d'étoiles gaspillerait des ressources.",
  ),
};
