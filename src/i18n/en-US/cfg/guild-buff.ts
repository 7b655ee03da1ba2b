/*
 * Lists the English guild buff names per hero class, eight to a class, in one string separated by
 * commas.
 */
import { guildBuffNames } from '@/i18n-shared/generated-names';

/**
 * Position matters, and the classes differ: the sixth buff is Speed for four of them but Haste for
 * the priest, whose Speed is fourth.
 */
export const guildBuff = guildBuffNames({
  warrior:
    'Warrior HP, Warrior Attack, Warrior Crit Rate, Warrior Block, Warrior Skill Damage, Warrior Speed, Warrior Constitution, Warrior Mind',
  mage: 'Mage HP, Mage Attack, Mage Crit Rate, Mage Accuracy, Mage Skill Damage, Mage Speed, Mage Constitution, Mage Mind',
  priest:
    'Priest HP, Priest Attack, Priest Crit Rate, Priest Speed, Priest Skill Damage, Priest Haste, Priest Constitution, Priest Mind',
  assassin:
    'Assassin HP, Assassin Crit Damage, Assassin Crit Rate, Assassin Armor Break, Assassin Skill Damage, Assassin Speed, Assassin Constitution, Assassin Mind',
  ranger:
    'Ranger HP, Ranger Attack, Ranger Block, Ranger Accuracy, Ranger Skill Damage, Ranger Speed, Ranger Constitution, Ranger Mind',
});
