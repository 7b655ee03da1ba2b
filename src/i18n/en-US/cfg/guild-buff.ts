import { guildBuffNames } from '@/i18n-shared/generated-names';

export const guildBuff = guildBuffNames(
  [
    ['Warrior', 'HP, Attack, Crit Rate, Block, Skill Damage, Speed, Constitution, Mind'],
    ['Mage', 'HP, Attack, Crit Rate, Accuracy, Skill Damage, Speed, Constitution, Mind'],
    ['Priest', 'HP, Attack, Crit Rate, Speed, Skill Damage, Haste, Constitution, Mind'],
    ['Assassin', 'HP, Crit Damage, Crit Rate, Armor Break, Skill Damage, Speed, Constitution, Mind'],
    ['Ranger', 'HP, Attack, Block, Accuracy, Skill Damage, Speed, Constitution, Mind'],
  ],
  (hero, skill) => `${hero} ${skill}`,
);
