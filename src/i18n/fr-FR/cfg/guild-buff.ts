import { guildBuffNames } from '@/i18n-shared/generated-names';

export const guildBuff = guildBuffNames({
  warrior:
    'PV Guerrier, Attaque Guerrier, Critique Guerrier, Blocage Guerrier, Dégâts compétence Guerrier, Vitesse Guerrier, Constitution Guerrier, Intelligence Guerrier',
  mage: 'PV Mage, Attaque Mage, Critique Mage, Précision Mage, Dégâts compétence Mage, Vitesse Mage, Constitution Mage, Intelligence Mage',
  priest:
    'PV Prêtre, Attaque Prêtre, Critique Prêtre, Vitesse Prêtre, Dégâts compétence Prêtre, Hâte Prêtre, Constitution Prêtre, Intelligence Prêtre',
  assassin:
    'PV Assassin, Dégâts critiques Assassin, Critique Assassin, Perce-armure Assassin, Dégâts compétence Assassin, Vitesse Assassin, Constitution Assassin, Intelligence Assassin',
  ranger:
    'PV Ranger, Attaque Ranger, Blocage Ranger, Précision Ranger, Dégâts compétence Ranger, Vitesse Ranger, Constitution Ranger, Intelligence Ranger',
});
