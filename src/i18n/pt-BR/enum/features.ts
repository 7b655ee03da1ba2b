/*
 * Labels game features, rankings, privileges and several status enums in Portuguese. Tables built
 * with enumNames take arrays, whose second text is optional, while those built with enumTexts take
 * one plain string per member. The tables are independent of one another, but several share
 * wording with other texts of this language.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import {
  ClaimStatus,
  Difficulty,
  EventCategory,
  FeatureType,
  LeaderboardType,
  MenuType,
  PrivilegeType,
} from '@/proto-enums';

/**
 * Condition templates use the same keys in references such as [feat:arena] and put a fixed "na",
 * "da" or "do" before them. A new name of another gender would break those sentences: "na" suits
 * Arena, "do" suits Calabouço Solitário.
 */
export const featureType = enumNames(FeatureType, {
  arena: ['Arena'],
  artifact: ['Artefato'],
  dailyQuest: ['Missões Diárias'],
  event: ['Evento'],
  expedition: ['Expedição'],
  treasure: ['Busca ao Tesouro'],
  guild: ['Guilda'],
  heroManagement: ['Gestão de Heróis'],
  leaderBoard: ['Classificação'],
  lineup: ['Formação'],
  achievement: ['Conquistas'],
  diamondStore: ['Loja de Diamantes', 'Comprar diamantes'],
  store: ['Loja'],
  summonHero: ['Invocar Herói'],
  bounty: ['Missões de Recompensa'],
  tower: ['Torre Esquecida'],
  trial: ['Provações'],
  travel: ['Viagem'],
  wheel: ['Roda da Sorte'],
  solitary: ['Calabouço Solitário'],
  battlePass: ['Passe de Batalha'],
  adventure: ['Aventura'],
  campaign: ['Campanha'],
  auction: ['Casa de Leilões'],
  teamArena: ['Arena de Equipe'],
  worldBoss: ['Chefe Mundial'],
  community: ['Comunidade'],
});

/**
 * The second text names what the ranking measures, not a description: campaign ranks by "Estágio",
 * travel by "Passos".
 */
export const leaderboardType = enumNames(LeaderboardType, {
  campaign: ['Campanha', 'Estágio'],
  combatPower: ['Poder de Combate', 'Poder'],
  arena: ['Arena', 'Pontos'],
  guild: ['Guilda', 'Nível'],
  tower: ['Torre Esquecida', 'Andar'],
  heroCodex: ['Códice de Heróis', 'Ativados'],
  achievement: ['Conquistas', 'Quantidade'],
  treasure: ['Tesouro', 'Pontos'],
  solitary: ['Calabouço Solitário', 'Andar'],
  teamArena: ['Arena de Equipe', 'Pontos'],
  travel: ['Viagem', 'Passos'],
});

/**
 * Plain noun phrases without placeholders, so any amount has to be shown beside the label.
 */
export const privilegeType = enumTexts(PrivilegeType, {
  heroBagExt: 'Capacidade da bolsa de heróis',
  arenaFreeTimes: 'Tentativas grátis diárias na arena',
  fastLootTimes: 'Recompensas rápidas grátis',
  bountyQuestExt: 'Capacidade de missões de recompensa',
  buyGoldBonus: 'Bônus na compra de ouro',
  buyHeroExpBonus: 'Bônus na compra de EXP de herói',
  idleDurationExt: 'Duração offline',
  idleGoldBonus: 'Bônus de ouro offline',
  idleExpBonus: 'Bônus de EXP offline',
  idleHeroExpBonus: 'Bônus de EXP de herói offline',
  trialBuyTimes: 'Compras de provação',
  dawnBoxExt: 'Registros da Caixa do Alvorecer',
  gearBagExt: 'Espaços extras na bolsa de equipamentos',
  travelRestoreExt: 'Restaurações diárias extras de viagem',
});

/**
 * The expeditionStage condition puts this label in parentheses after the stage, as in "(Difícil)",
 * so a single word reads best.
 */
export const difficulty = enumTexts(Difficulty, {
  easy: 'Fácil',
  normal: 'Padrão',
  hard: 'Difícil',
  crazy: 'Insano',
  nightmare: 'Pesadelo',
  despair: 'Desespero',
  death: 'Mortal',
  hell: 'Infernal',
});

/**
 * Masculine singular adjectives, agreeing with "Evento".
 */
export const eventCategory = enumTexts(EventCategory, {
  common: 'Contínuo',
  timed: 'Limitado',
  beginner: 'Iniciante',
});

/**
 * The wording for claimable and claimed equals that of mailStatus in social.ts; change both to
 * keep the terms consistent.
 */
export const claimStatus = enumTexts(ClaimStatus, {
  acceptable: 'Disponível',
  active: 'Em andamento',
  claimable: 'Resgatável',
  failed: 'Falha',
  claimed: 'Resgatado',
});

/**
 * Entries are verbs in the infinitive, except quest, which is the noun "Missão".
 */
export const menuType = enumTexts(MenuType, {
  attack: 'Atacar',
  buy: 'Comprar',
  interact: 'Interagir',
  pick: 'Pegar',
  quest: 'Missão',
  talk: 'Conversar',
  travel: 'Viajar',
});
