/*
 * Phrases conditions in Romanian, as goals to reach or states that hold, one ICU-style pattern per
 * CondType key, and hands the table to enumTemplates. Most patterns revolve around {target}, the
 * amount required; some add a qualifier such as quality, star or difficulty that disappears when
 * unset. Names of features, items, npcs and enum values are left as square-bracket tags, so a
 * pattern carries only the grammar around them. Several tags are completed by an argument first,
 * for example [enum:quality.{quality}], which ties these texts to the keys of the other enum
 * tables.
 */
import { enumTemplates } from '@/i18n-shared/enum-texts';
import { CondType } from '@/proto-enums';

/**
 * Romanian needs three plural forms: 1 is one, 0 and 2 to 19 are few, and 20 to 100 are other,
 * which inserts "de"; above that the last two digits decide, so 105 is few. Thus arenaTimes gives
 * "o dată", "de 3 ori" or "de 20 de ori". In heroGem and heroLevel the verb agrees too, so it sits
 * inside the branches. "Unset" is null for quality and difficulty but -1 for star: heroFuse with
 * target 2 and star 5 reads "Fuzionează 2 eroi de 5 stele", with star -1 just "Fuzionează 2 eroi".
 * The qualifiers bring their own leading space.
 */
export const condType = enumTemplates(CondType, {
  not: 'Nu',
  and: 'Și',
  or: 'Sau',
  never: 'Niciodată',
  always: 'Întotdeauna',
  arenaScore: 'Atinge {target} {target, plural, one {punct} few {puncte} other {de puncte}} în [feat:arena]',
  arenaTimes:
    'Luptă în [feat:arena] {target, plural, one {o dată} few {de {target} ori} other {de {target} de ori}}',
  arenaWinTimes:
    'Câștigă {target} {target, plural, one {luptă} few {lupte} other {de lupte}} în [feat:arena]',
  authed: 'Autentificat',
  bountyClaimed:
    '[feat:bounty]: finalizează {target} {target, plural, one {misiune} few {misiuni} other {de misiuni}}{quality, select, null {} other { ([enum:quality.{quality}])}}',
  campaignLevel: 'Treci etapa {target} din [feat:campaign]',
  gold: 'Obține {target} aur',
  combatPower: 'Atinge {target} putere de luptă',
  costDiamond: 'Cheltuie {target} {target, plural, one {diamant} few {diamante} other {de diamante}}',
  dailyQuest:
    'Finalizează {target} {target, plural, one {misiune zilnică} few {misiuni zilnice} other {de misiuni zilnice}}',
  diamond: 'Obține {target} {target, plural, one {diamant} few {diamante} other {de diamante}}',
  gearForge:
    'Forjează echipament {target, plural, one {o dată} few {de {target} ori} other {de {target} de ori}}',
  gearTotal:
    'Obține {target} {target, plural, one {piesă} few {piese} other {de piese}} de echipament{quality, select, null {} other { ([enum:quality.{quality}])}}',
  expeditionStage:
    'Treci etapa {target} din [feat:expedition]{difficulty, select, null {} other { ([enum:difficulty.{difficulty}])}}',
  expeditionTimes:
    'Luptă în [feat:expedition] {target, plural, one {o dată} few {de {target} ori} other {de {target} de ori}}',
  fastLoot:
    'Folosește Recompensa rapidă {target, plural, one {o dată} few {de {target} ori} other {de {target} de ori}}',
  friendshipSent:
    'Trimite un [item:10017] {target, plural, one {o dată} few {de {target} ori} other {de {target} de ori}}',
  guildBuff: 'Ridică [cfg:guildBuff.{cfgId}] la niv. {target}',
  guildDonate:
    'Donează pentru [feat:guild] {target, plural, one {o dată} few {de {target} ori} other {de {target} de ori}}',
  hasAuthority: 'Are permisiunea necesară',
  hasGuild: 'Intră într-o [feat:guild]',
  hasRole: 'Are rolul necesar',
  heroFuse:
    'Fuzionează {target} {target, plural, one {erou} few {eroi} other {de eroi}}{star, plural, =-1 {} other { de {star} stele}}',
  heroAscend:
    'Ridică {target} {target, plural, one {erou} few {eroi} other {de eroi}}{star, plural, =-1 {} other { de {star} stele}}',
  heroDisassemble: 'Dezasamblează {target} {target, plural, one {erou} few {eroi} other {de eroi}}',
  heroGem:
    '{target, plural, one {{target} piatră prețioasă de erou atinge} few {{target} pietre prețioase de erou ating} other {{target} de pietre prețioase de erou ating}} calitatea [enum:quality.{quality}]',
  heroLevel:
    '{target, plural, one {{target} erou atinge} few {{target} eroi ating} other {{target} de eroi ating}} [tpl:level:{level}]',
  heroSummon:
    'Obține {target} {target, plural, one {erou} few {eroi} other {de eroi}} prin [enum:cmdSource.{source}]',
  heroTotal:
    'Obține {target} {target, plural, one {erou} few {eroi} other {de eroi}}{star, plural, =-1 {} other { de {star} stele}}',
  item: 'Deține {target} [item:{cfgId}]',
  level: 'Atinge nivelul {target}',
  lootTimes:
    'Revendică recompensele offline din [feat:campaign] {target, plural, one {o dată} few {de {target} ori} other {de {target} de ori}}',
  vipExp: 'Obține {target} EXP VIP',
  paidId:
    'Cumpără [cfg:payment.{cfgId}.name] {target, plural, one {o dată} few {de {target} ori} other {de {target} de ori}}',
  playTime: 'Online timp de {target}',
  shopBuy:
    '[enum:shopType.{shopType}]: cumpără {target, plural, one {o dată} few {de {target} ori} other {de {target} de ori}}',
  time: '{timeType, select, 2 {Joacă timp de [readable:{target}]} other {La un moment anume}}',
  timeRange: 'Interval de timp',
  towerLevel: 'Atinge etajul {target} din [feat:tower]',
  treasureBoss:
    '[feat:treasure]: vânează {target, plural, one {o dată} few {de {target} ori} other {de {target} de ori}}',
  trialTimes: 'Finalizează {target} {target, plural, one {încercare} few {încercări} other {de încercări}}',
  vipLevel: 'Atinge VIP {target}',
  wheelHero:
    'Obține {target} {target, plural, one {erou} few {eroi} other {de eroi}}{star, plural, =-1 {} other { de {star} stele}} la [feat:wheel]',
  wheelTimes:
    'Învârte [feat:wheel] {target, plural, one {o dată} few {de {target} ori} other {de {target} de ori}}',
  solitaryStage: 'Atinge etajul {target} din [feat:solitary]{daily, select, true { (Zilnic)} other {}}',
  guildBossTimes:
    'Provoacă boss-ul breslei {target, plural, one {o dată} few {de {target} ori} other {de {target} de ori}}',
  dawnBoxRecord:
    'Înregistrează {target} {target, plural, one {loc} few {locuri} other {de locuri}} în Cutia Zorilor',
  gearIdentified:
    'Obține {target} {target, plural, one {piesă identificată} few {piese identificate} other {de piese identificate}} de echipament',
  goal: '',
  interact:
    'Vorbește {target, plural, one {o dată} few {de {target} ori} other {de {target} de ori}} cu: [npc:{cfgId}]',
  killNpc:
    'Învinge {target, plural, one {o dată} few {de {target} ori} other {de {target} de ori}}: [npc:{cfgId}]',
  killedAt: '[npc:{cfgId}] în cooldown',
  quest: '',
  visible: '',
  visibleById: '',
  regionOpen: '[cfg:map.{cfgId}.name] nu este deblocat',
  teamArenaTimes:
    'Luptă în [feat:teamArena] {target, plural, one {o dată} few {de {target} ori} other {de {target} de ori}}',
});
