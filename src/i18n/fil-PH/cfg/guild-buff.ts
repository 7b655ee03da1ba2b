import { guildBuffNames } from '@/i18n-shared/generated-names';

export const guildBuff = guildBuffNames({
  warrior:
    'HP ng Warrior, Warrior Atake, Warrior Crit, Warrior I-block, Warrior Skill Pinsala, Warrior Bilis, Constitution ng Warrior, Warrior Intelligence',
  mage: 'HP ng Mage, Mage Atake, Mage Crit, Mage Precision, Mage Skill Pinsala, Mage Bilis, Constitution ng Mage, Mage Intelligence',
  priest:
    'HP ng Priest, Priest Atake, Priest Crit, Priest Bilis, Priest Skill Pinsala, Haste ng Priest, Constitution ng Priest, Priest Intelligence',
  assassin:
    'HP ng Assassin, Assassin Crit Pinsala, Assassin Crit, Assassin Defense Break, Assassin Skill Pinsala, Assassin Bilis, Constitution ng Assassin, Assassin Intelligence',
  ranger:
    'HP ng Ranger, Ranger Atake, Ranger I-block, Ranger Precision, Ranger Skill Pinsala, Ranger Bilis, Constitution ng Ranger, Ranger Intelligence',
});
