import { guildBuffNames } from '@/i18n-shared/generated-names';

export const guildBuff = guildBuffNames({
  warrior:
    'PV Guerriero, Attacco del Guerriero, CRIT Guerriero, Parata Guerriero, Danno abilità Guerriero, Velocità Guerriero, Costituzione del Guerriero, Mente del Guerriero',
  mage: 'PV Mago, Attacco del Mago, CRIT Mago, Precisione Mago, Danno abilità Mago, Velocità Mago, Costituzione del Mago, Mente del Mago',
  priest:
    'PV Sacerdote, Attacco del Sacerdote, CRIT Sacerdote, Velocità Sacerdote, Danno abilità Sacerdote, Rapidità Sacerdote, Costituzione del Sacerdote, Mente del Sacerdote',
  assassin:
    "PV Assassino, Danno CRIT Assassino, CRIT Assassino, Perforazione difesa Assassino, Danno abilità Assassino, Velocità Assassino, Costituzione dell'Assassino, Mente dell'Assassino",
  ranger:
    'PV Ranger, Attacco Ranger, Parata Ranger, Precisione Ranger, Danno abilità Ranger, Velocità Ranger, Costituzione del Ranger, Mente del Ranger',
});
