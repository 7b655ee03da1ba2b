/*
 * Romanian names of the guild buffs, one comma-separated list per hero class, which guildBuffNames
 * receives as a table.
 */
import { guildBuffNames } from '@/i18n-shared/generated-names';

/**
 * Each class has 8 names identified by position. The stats differ between classes: the fourth is a
 * block buff for warrior but precision for mage, so never copy one list's order to another.
 */
export const guildBuff = guildBuffNames({
  warrior:
    'Viață Războinic, Atac Războinic, Critică Războinic, Blocaj Războinic, Daune abilitate Războinic, Viteză Războinic, Constituție Războinic, Intelect Războinic',
  mage: 'Viață Mag, Atac Mag, Critică Mag, Precizie Mag, Daune abilitate Mag, Viteză Mag, Constituție Mag, Intelect Mag',
  priest:
    'Viață Preot, Atac Preot, Critică Preot, Viteză Preot, Daune abilitate Preot, Rapiditate Preot, Constituție Preot, Intelect Preot',
  assassin:
    'Viață Asasin, Daune critice Asasin, Critică Asasin, Penetrare apărare Asasin, Daune abilitate Asasin, Viteză Asasin, Constituție Asasin, Intelect Asasin',
  ranger:
    'Viață Ranger, Atac Ranger, Blocaj Ranger, Precizie Ranger, Daune abilitate Ranger, Viteză Ranger, Constituție Ranger, Intelect Ranger',
});
