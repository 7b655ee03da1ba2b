/*
 * Lists the Turkish names of the guild buffs by hero class and passes them to guildBuffNames as
 * comma-separated strings.
 */
import { guildBuffNames } from '@/i18n-shared/generated-names';

/**
 * Each class has eight names, told apart only by position. The same position can mean different
 * stats: the third is critical hit for the warrior but block for the ranger, so copying a list
 * between classes and changing the class word gives wrong names.
 */
export const guildBuff = guildBuffNames({
  warrior:
    'Savaşçı Canı, Savaşçı Saldırısı, Savaşçı Kritik Vuruşu, Savaşçı Bloğu, Savaşçı Beceri Hasarı, Savaşçı Hızı, Savaşçı Bünyesi, Savaşçı Zekası',
  mage: 'Büyücü Canı, Büyücü Saldırısı, Büyücü Kritik Vuruşu, Büyücü İsabeti, Büyücü Beceri Hasarı, Büyücü Hızı, Büyücü Bünyesi, Büyücü Zekası',
  priest:
    'Rahip Canı, Rahip Saldırısı, Rahip Kritik Vuruşu, Rahip Hızı, Rahip Beceri Hasarı, Rahip Hızlanması, Rahip Bünyesi, Rahip Zekası',
  assassin:
    'Suikastçı Canı, Suikastçı Kritik Hasarı, Suikastçı Kritik Vuruşu, Suikastçı Zırh Delme, Suikastçı Beceri Hasarı, Suikastçı Hızı, Suikastçı Bünyesi, Suikastçı Zekası',
  ranger:
    'Okçu Canı, Okçu Saldırısı, Okçu Bloğu, Okçu İsabeti, Okçu Beceri Hasarı, Okçu Hızı, Okçu Bünyesi, Okçu Zekası',
});
