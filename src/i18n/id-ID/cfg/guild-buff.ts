/*
 * Hands the Indonesian guild buff names to a shared helper, as one comma-separated list of 8 per
 * hero class.
 */
import { guildBuffNames } from '@/i18n-shared/generated-names';

/**
 * Order differs by class, so do not align the lists: SPD is fourth for priest but sixth for the
 * other four.
 */
export const guildBuff = guildBuffNames({
  warrior:
    'HP Warrior, ATK Warrior, Crit Warrior, Block Warrior, DMG Skill Warrior, SPD Warrior, Konstitusi Warrior, Intelek Warrior',
  mage: 'HP Mage, ATK Mage, Crit Mage, Presisi Mage, DMG Skill Mage, SPD Mage, Konstitusi Mage, Intelek Mage',
  priest:
    'HP Priest, ATK Priest, Crit Priest, SPD Priest, DMG Skill Priest, Haste Priest, Konstitusi Priest, Intelek Priest',
  assassin:
    'HP Assassin, DMG Crit Assassin, Crit Assassin, Penetrasi DEF Assassin, DMG Skill Assassin, SPD Assassin, Konstitusi Assassin, Intelek Assassin',
  ranger:
    'HP Ranger, ATK Ranger, Block Ranger, Presisi Ranger, DMG Skill Ranger, SPD Ranger, Konstitusi Ranger, Intelek Ranger',
});
