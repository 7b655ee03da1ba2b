import { guildBuffNames } from '@/i18n-shared/generated-names';

export const guildBuff = guildBuffNames({
  warrior:
    'HP ng Warrior, Atake ng Warrior, Crit ng Warrior, Block ng Warrior, Pinsala ng Skill ng Warrior, Bilis ng Warrior, Constitution ng Warrior, Talino ng Warrior',
  mage: 'HP ng Mage, Atake ng Mage, Crit ng Mage, Presisyon ng Mage, Pinsala ng Skill ng Mage, Bilis ng Mage, Constitution ng Mage, Talino ng Mage',
  priest:
    'HP ng Priest, Atake ng Priest, Crit ng Priest, Bilis ng Priest, Pinsala ng Skill ng Priest, Haste ng Priest, Constitution ng Priest, Talino ng Priest',
  assassin:
    'HP ng Assassin, Crit Damage ng Assassin, Crit ng Assassin, Pagbasag ng Depensa ng Assassin, Pinsala ng Skill ng Assassin, Bilis ng Assassin, Constitution ng Assassin, Talino ng Assassin',
  ranger:
    'HP ng Ranger, Atake ng Ranger, Block ng Ranger, Presisyon ng Ranger, Pinsala ng Skill ng Ranger, Bilis ng Ranger, Constitution ng Ranger, Talino ng Ranger',
});
