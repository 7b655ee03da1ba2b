/*
 * Turns unlock conditions and quest goals into Portuguese sentences, one template per CondType
 * member. Arguments such as target, quality or star fill the braces, plural and select blocks pick
 * the matching wording, and bracketed references pull in names defined elsewhere, such as
 * features, qualities and shops. The fixed words around a reference must therefore agree in gender
 * and number with the name it brings in.
 */
import { enumTemplates } from '@/i18n-shared/enum-texts';
import { CondType } from '@/proto-enums';

/**
 * Optional filters vanish when unset: quality and difficulty use a null case, star uses =-1, and
 * the space before the extra words sits inside the block so none is left over. For heroFuse,
 * target 3 with star 5 gives "Fundir 3 heróis de 5 estrelas"; star -1 gives "Fundir 3 heróis". In
 * heroGem and heroLevel the verb is inside the plural block because it changes too: "1 herói
 * alcança", "2 heróis alcançam". The time entry formats target as a readable duration only when
 * timeType is 2; otherwise it shows a fixed phrase without the target.
 */
export const condType = enumTemplates(CondType, {
  not: 'Não',
  and: 'E',
  or: 'Ou',
  never: 'Nunca',
  always: 'Sempre',
  arenaScore: 'Alcançar {target} pontos na [feat:arena]',
  arenaTimes: 'Lutar {target} {target, plural, one {vez} other {vezes}} na [feat:arena]',
  arenaWinTimes: 'Vencer {target} {target, plural, one {batalha} other {batalhas}} na [feat:arena]',
  authed: 'Conectado',
  bountyClaimed:
    '[feat:bounty]: concluir {target}{quality, select, null {} other { ([enum:quality.{quality}])}}',
  campaignLevel: 'Concluir o estágio {target} da [feat:campaign]',
  gold: 'Obter {target} de ouro',
  combatPower: 'Alcançar {target} de poder',
  costDiamond: 'Gastar {target} {target, plural, one {diamante} other {diamantes}}',
  dailyQuest: 'Concluir {target} {target, plural, one {missão diária} other {missões diárias}}',
  diamond: 'Obter {target} {target, plural, one {diamante} other {diamantes}}',
  gearForge: 'Forjar equipamento {target} {target, plural, one {vez} other {vezes}}',
  gearTotal:
    'Obter {target} {target, plural, one {equipamento} other {equipamentos}}{quality, select, null {} other { ([enum:quality.{quality}])}}',
  expeditionStage:
    'Concluir o estágio {target} da [feat:expedition]{difficulty, select, null {} other { ([enum:difficulty.{difficulty}])}}',
  expeditionTimes: 'Lutar {target} {target, plural, one {vez} other {vezes}} na [feat:expedition]',
  fastLoot: 'Usar a Recompensa rápida {target} {target, plural, one {vez} other {vezes}}',
  friendshipSent: 'Enviar {target} {target, plural, one {vez} other {vezes}} um [item:10017]',
  guildBuff: 'Elevar [cfg:guildBuff.{cfgId}] ao nv. {target}',
  guildDonate: 'Doar à [feat:guild] {target} {target, plural, one {vez} other {vezes}}',
  hasAuthority: 'Tem a permissão necessária',
  hasGuild: 'Entrar em uma [feat:guild]',
  hasRole: 'Tem a função necessária',
  heroFuse:
    'Fundir {target} {target, plural, one {herói} other {heróis}}{star, plural, =-1 {} other { de {star} estrelas}}',
  heroAscend:
    'Ascender {target} {target, plural, one {herói} other {heróis}}{star, plural, =-1 {} other { de {star} estrelas}}',
  heroDisassemble: 'Desmontar {target} {target, plural, one {herói} other {heróis}}',
  heroGem:
    '{target, plural, one {{target} gema de herói alcança} other {{target} gemas de herói alcançam}} a qualidade [enum:quality.{quality}]',
  heroLevel:
    '{target, plural, one {{target} herói alcança} other {{target} heróis alcançam}} o [tpl:level:{level}]',
  heroSummon: 'Obter {target} {target, plural, one {herói} other {heróis}} de [enum:cmdSource.{source}]',
  heroTotal:
    'Obter {target} {target, plural, one {herói} other {heróis}}{star, plural, =-1 {} other { de {star} estrelas}}',
  item: 'Possuir {target} [item:{cfgId}]',
  level: 'Alcançar o nível {target}',
  lootTimes:
    'Resgatar {target} {target, plural, one {vez} other {vezes}} as recompensas offline da [feat:campaign]',
  vipExp: 'Ganhar {target} EXP VIP',
  paidId: 'Comprar [cfg:payment.{cfgId}.name] {target} {target, plural, one {vez} other {vezes}}',
  playTime: 'Online por {target}',
  shopBuy: 'Comprar {target} {target, plural, one {vez} other {vezes}} na [enum:shopType.{shopType}]',
  time: '{timeType, select, 2 {Jogar por [readable:{target}]} other {Em um horário específico}}',
  timeRange: 'Intervalo de tempo',
  towerLevel: 'Alcançar o andar {target} da [feat:tower]',
  treasureBoss: 'Fazer {target} {target, plural, one {vez} other {vezes}} a [feat:treasure]',
  trialTimes: 'Concluir {target} {target, plural, one {provação} other {provações}}',
  vipLevel: 'Alcançar VIP {target}',
  wheelHero:
    'Obter {target} {target, plural, one {herói} other {heróis}}{star, plural, =-1 {} other { de {star} estrelas}} na [feat:wheel]',
  wheelTimes: 'Girar a [feat:wheel] {target} {target, plural, one {vez} other {vezes}}',
  solitaryStage: 'Alcançar o andar {target} do [feat:solitary]{daily, select, true { (diário)} other {}}',
  guildBossTimes: 'Desafiar o chefe da guilda {target} {target, plural, one {vez} other {vezes}}',
  dawnBoxRecord: 'Registrar {target} {target, plural, one {local} other {locais}} na Caixa do Alvorecer',
  gearIdentified:
    'Obter {target} {target, plural, one {equipamento} other {equipamentos}} {target, plural, one {identificado} other {identificados}}',
  goal: '',
  interact: 'Falar {target} {target, plural, one {vez} other {vezes}} com: [npc:{cfgId}]',
  killNpc: 'Derrotar {target} {target, plural, one {vez} other {vezes}}: [npc:{cfgId}]',
  killedAt: '[npc:{cfgId}] em recarga',
  quest: '',
  visible: '',
  visibleById: '',
  regionOpen: '[cfg:map.{cfgId}.name] ainda não está disponível',
  teamArenaTimes: 'Lutar {target} {target, plural, one {vez} other {vezes}} na [feat:teamArena]',
});
