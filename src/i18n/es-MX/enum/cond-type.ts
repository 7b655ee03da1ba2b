/*
 * Holds the Spanish sentences that describe conditions and goals, one template per CondType name,
 * which enumTemplates ties to the enum. Most goals are phrased around target, the amount to reach,
 * with plural branches that keep nouns and verbs in agreement. Optional details such as quality,
 * star or difficulty are added by further branches that yield nothing when the detail is not set.
 * Names of features, items and characters come from bracketed tokens, so the article before a
 * token is fixed here and has to suit the name that is inserted.
 */
import { enumTemplates } from '@/i18n-shared/enum-texts';
import { CondType } from '@/proto-enums';

/**
 * Optional parts use different marks for "not set": quality and difficulty test for null, star for
 * -1. So heroTotal with target 2 and star 5 reads "Obtener 2 héroes de 5 estrellas", and with star
 * -1 just "Obtener 2 héroes". The space before such a part sits inside its branch, so nothing is
 * left over when it is dropped. In heroLevel and heroGem the verb is inside the plural too,
 * because it changes with the noun: "1 héroe alcanza", "3 héroes alcanzan". The time entry uses
 * target just when timeType is 2; other values give a fixed phrase.
 */
export const condType = enumTemplates(CondType, {
  not: 'No',
  and: 'Y',
  or: 'O',
  never: 'Nunca',
  always: 'Siempre',
  arenaScore: 'Alcanzar {target} puntos en la [feat:arena]',
  arenaTimes: 'Combatir {target} {target, plural, one {vez} other {veces}} en la [feat:arena]',
  arenaWinTimes: 'Ganar {target} {target, plural, one {combate} other {combates}} en la [feat:arena]',
  authed: 'Con sesión iniciada',
  bountyClaimed:
    '[feat:bounty]: completar {target}{quality, select, null {} other { ([enum:quality.{quality}])}}',
  campaignLevel: 'Superar la etapa {target} de la [feat:campaign]',
  gold: 'Obtener {target} de oro',
  combatPower: 'Alcanzar {target} de poder de combate',
  costDiamond: 'Gastar {target} {target, plural, one {diamante} other {diamantes}}',
  dailyQuest: 'Completar {target} {target, plural, one {misión diaria} other {misiones diarias}}',
  diamond: 'Obtener {target} {target, plural, one {diamante} other {diamantes}}',
  gearForge: 'Forjar equipo {target} {target, plural, one {vez} other {veces}}',
  gearTotal:
    'Obtener {target} {target, plural, one {pieza} other {piezas}} de equipo{quality, select, null {} other { ([enum:quality.{quality}])}}',
  expeditionStage:
    'Superar la etapa {target} de la [feat:expedition]{difficulty, select, null {} other { ([enum:difficulty.{difficulty}])}}',
  expeditionTimes: 'Combatir {target} {target, plural, one {vez} other {veces}} en la [feat:expedition]',
  fastLoot: 'Usar la Recompensa rápida {target} {target, plural, one {vez} other {veces}}',
  friendshipSent: 'Enviar {target} {target, plural, one {vez} other {veces}} un [item:10017]',
  guildBuff: 'Subir [cfg:guildBuff.{cfgId}] al niv. {target}',
  guildDonate: 'Donar al [feat:guild] {target} {target, plural, one {vez} other {veces}}',
  hasAuthority: 'Tiene el permiso requerido',
  hasGuild: 'Unirse a un [feat:guild]',
  hasRole: 'Tiene el rol requerido',
  heroFuse:
    'Fusionar {target} {target, plural, one {héroe} other {héroes}}{star, plural, =-1 {} other { de {star} estrellas}}',
  heroAscend:
    'Ascender {target} {target, plural, one {héroe} other {héroes}}{star, plural, =-1 {} other { de {star} estrellas}}',
  heroDisassemble: 'Desmontar {target} {target, plural, one {héroe} other {héroes}}',
  heroGem:
    '{target, plural, one {{target} gema de héroe alcanza} other {{target} gemas de héroe alcanzan}} la calidad [enum:quality.{quality}]',
  heroLevel:
    '{target, plural, one {{target} héroe alcanza} other {{target} héroes alcanzan}} el [tpl:level:{level}]',
  heroSummon: 'Obtener {target} {target, plural, one {héroe} other {héroes}} de [enum:cmdSource.{source}]',
  heroTotal:
    'Obtener {target} {target, plural, one {héroe} other {héroes}}{star, plural, =-1 {} other { de {star} estrellas}}',
  item: 'Poseer {target} [item:{cfgId}]',
  level: 'Alcanzar el nivel {target}',
  lootTimes:
    'Reclamar {target} {target, plural, one {vez} other {veces}} las recompensas offline de la [feat:campaign]',
  vipExp: 'Ganar {target} EXP VIP',
  paidId: 'Comprar [cfg:payment.{cfgId}.name] {target} {target, plural, one {vez} other {veces}}',
  playTime: 'En línea durante {target}',
  shopBuy: 'Comprar {target} {target, plural, one {vez} other {veces}} en la [enum:shopType.{shopType}]',
  time: '{timeType, select, 2 {Jugar durante [readable:{target}]} other {En un momento específico}}',
  timeRange: 'Rango de tiempo',
  towerLevel: 'Alcanzar el piso {target} de la [feat:tower]',
  treasureBoss: 'Cazar {target} {target, plural, one {vez} other {veces}} en la [feat:treasure]',
  trialTimes: 'Completar {target} {target, plural, one {prueba} other {pruebas}}',
  vipLevel: 'Alcanzar VIP {target}',
  wheelHero:
    'Obtener {target} {target, plural, one {héroe} other {héroes}}{star, plural, =-1 {} other { de {star} estrellas}} en la [feat:wheel]',
  wheelTimes: 'Girar la [feat:wheel] {target} {target, plural, one {vez} other {veces}}',
  solitaryStage: 'Alcanzar el piso {target} de la [feat:solitary]{daily, select, true { (diario)} other {}}',
  guildBossTimes: 'Desafiar al jefe de gremio {target} {target, plural, one {vez} other {veces}}',
  dawnBoxRecord: 'Registrar {target} {target, plural, one {lugar} other {lugares}} en la Caja del alba',
  gearIdentified:
    'Obtener {target} {target, plural, one {pieza} other {piezas}} de equipo {target, plural, one {identificada} other {identificadas}}',
  goal: '',
  interact: 'Hablar {target} {target, plural, one {vez} other {veces}} con: [npc:{cfgId}]',
  killNpc: 'Derrotar {target} {target, plural, one {vez} other {veces}}: [npc:{cfgId}]',
  killedAt: '[npc:{cfgId}] en enfriamiento',
  quest: '',
  visible: '',
  visibleById: '',
  regionOpen: '[cfg:map.{cfgId}.name] aún no está disponible',
  teamArenaTimes: 'Combatir {target} {target, plural, one {vez} other {veces}} en la [feat:teamArena]',
});
