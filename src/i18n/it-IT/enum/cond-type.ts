/*
 * Words game conditions in Italian, both as goals for the player and as requirements that gate
 * something. Patterns are keyed by CondType member name and take named values such as {target},
 * {cfgId} or {quality} from the condition. They lean on other text tables through references:
 * [feat:...] for features, [enum:...] for enum labels, [tpl:...] for shared formats, and
 * [cfg:...], [item:...] or [npc:...] for configured things. Most ask for an action, but regionOpen
 * and killedAt describe the state while the condition is unmet, "non sbloccato" and "in ricarica".
 */
import { enumTemplates } from '@/i18n-shared/enum-texts';
import { CondType } from '@/proto-enums';

/**
 * Optional details vanish through a sentinel branch: heroFuse with target 3 and star 5 reads
 * "Fondi 3 eroi a 5 stelle", while star -1 leaves "Fondi 3 eroi". Quality and difficulty use
 * select with null for the same purpose. Where verb or participle must agree too, as in heroLevel
 * and gearIdentified, the plural block covers that word as well. Articles before a reference are
 * fixed text that fits the present name: "nell'" needs a vowel as in "Arena", "del" a masculine
 * name as in "Dungeon Solitario". Renaming a feature or shop therefore means checking these
 * sentences.
 */
export const condType = enumTemplates(CondType, {
  not: 'Non',
  and: 'E',
  or: 'O',
  never: 'Mai',
  always: 'Sempre',
  arenaScore: "Raggiungi {target} punti nell'[feat:arena]",
  arenaTimes: "Combatti {target} {target, plural, one {volta} other {volte}} nell'[feat:arena]",
  arenaWinTimes: "Vinci {target} {target, plural, one {battaglia} other {battaglie}} nell'[feat:arena]",
  authed: 'Accesso effettuato',
  bountyClaimed:
    '[feat:bounty]: completa {target} {target, plural, one {missione} other {missioni}}{quality, select, null {} other { ([enum:quality.{quality}])}}',
  campaignLevel: 'Supera la fase {target} della [feat:campaign]',
  gold: "Ottieni {target} monete d'oro",
  combatPower: 'Raggiungi una potenza di {target}',
  costDiamond: 'Spendi {target} {target, plural, one {diamante} other {diamanti}}',
  dailyQuest: 'Completa {target} {target, plural, one {missione giornaliera} other {missioni giornaliere}}',
  diamond: 'Ottieni {target} {target, plural, one {diamante} other {diamanti}}',
  gearForge: 'Forgia equipaggiamento {target} {target, plural, one {volta} other {volte}}',
  gearTotal:
    'Ottieni {target} {target, plural, one {pezzo} other {pezzi}} di equipaggiamento{quality, select, null {} other { ([enum:quality.{quality}])}}',
  expeditionStage:
    'Supera la fase {target} della [feat:expedition]{difficulty, select, null {} other { ([enum:difficulty.{difficulty}])}}',
  expeditionTimes: 'Combatti {target} {target, plural, one {volta} other {volte}} nella [feat:expedition]',
  fastLoot: 'Usa la Ricompensa rapida {target} {target, plural, one {volta} other {volte}}',
  friendshipSent: 'Invia {target} {target, plural, one {volta} other {volte}} un [item:10017]',
  guildBuff: 'Porta [cfg:guildBuff.{cfgId}] al Lv.{target}',
  guildDonate: 'Dona alla [feat:guild] {target} {target, plural, one {volta} other {volte}}',
  hasAuthority: "Ha l'autorizzazione richiesta",
  hasGuild: 'Unisciti a una [feat:guild]',
  hasRole: 'Ha il ruolo richiesto',
  heroFuse:
    'Fondi {target} {target, plural, one {eroe} other {eroi}}{star, plural, =-1 {} other { a {star} stelle}}',
  heroAscend:
    'Fai ascendere {target} {target, plural, one {eroe} other {eroi}}{star, plural, =-1 {} other { a {star} stelle}}',
  heroDisassemble: 'Smonta {target} {target, plural, one {eroe} other {eroi}}',
  heroGem:
    '{target, plural, one {{target} gemma eroe raggiunge} other {{target} gemme eroe raggiungono}} la qualità [enum:quality.{quality}]',
  heroLevel:
    '{target, plural, one {{target} eroe raggiunge} other {{target} eroi raggiungono}} il [tpl:level:{level}]',
  heroSummon: 'Ottieni {target} {target, plural, one {eroe} other {eroi}} con [enum:cmdSource.{source}]',
  heroTotal:
    'Ottieni {target} {target, plural, one {eroe} other {eroi}}{star, plural, =-1 {} other { a {star} stelle}}',
  item: 'Possiedi {target} [item:{cfgId}]',
  level: 'Raggiungi il livello {target}',
  lootTimes:
    'Riscuoti {target} {target, plural, one {volta} other {volte}} le ricompense offline della [feat:campaign]',
  vipExp: 'Ottieni {target} EXP VIP',
  paidId: 'Acquista [cfg:payment.{cfgId}.name] {target} {target, plural, one {volta} other {volte}}',
  playTime: 'Online per {target}',
  shopBuy: 'Acquista {target} {target, plural, one {volta} other {volte}} nel [enum:shopType.{shopType}]',
  time: '{timeType, select, 2 {Gioca per [readable:{target}]} other {A un orario specifico}}',
  timeRange: 'Intervallo di tempo',
  towerLevel: 'Raggiungi il piano {target} della [feat:tower]',
  treasureBoss: 'Fai {target} {target, plural, one {volta} other {volte}} una [feat:treasure]',
  trialTimes: 'Completa {target} {target, plural, one {prova} other {prove}}',
  vipLevel: 'Raggiungi VIP {target}',
  wheelHero:
    'Ottieni {target} {target, plural, one {eroe} other {eroi}}{star, plural, =-1 {} other { a {star} stelle}} alla [feat:wheel]',
  wheelTimes: 'Gira la [feat:wheel] {target} {target, plural, one {volta} other {volte}}',
  solitaryStage:
    'Raggiungi il piano {target} del [feat:solitary]{daily, select, true { (giornaliero)} other {}}',
  guildBossTimes: 'Sfida il Boss della Gilda {target} {target, plural, one {volta} other {volte}}',
  dawnBoxRecord: "Registra {target} {target, plural, one {luogo} other {luoghi}} nella Cassetta dell'Alba",
  gearIdentified:
    'Ottieni {target} {target, plural, one {pezzo} other {pezzi}} di equipaggiamento {target, plural, one {identificato} other {identificati}}',
  goal: '',
  interact: 'Parla {target} {target, plural, one {volta} other {volte}} con: [npc:{cfgId}]',
  killNpc: 'Sconfiggi {target} {target, plural, one {volta} other {volte}}: [npc:{cfgId}]',
  killedAt: '[npc:{cfgId}] in ricarica',
  quest: '',
  visible: '',
  visibleById: '',
  regionOpen: '[cfg:map.{cfgId}.name] non sbloccato',
  teamArenaTimes: "Combatti {target} {target, plural, one {volta} other {volte}} nell'[feat:teamArena]",
});
