/*
 * Labels what players own, wear, buy and summon, plus the states of a payment. Currencies and
 * materials carry a description of their use, whereas slots, shops and statuses need only a name.
 * Several labels are repeated or quoted by other texts of this language, which makes consistent
 * wording the main thing to keep when editing.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AssetType, GearType, ItemUseType, PaymentStatus, ShopType, SummonType } from '@/proto-enums';

/**
 * Keys tell the effect, but the name shown may be an item in the game world: expeditionHeal
 * appears as "Pão mágico" and expeditionEnergy as "Sangue demoníaco". The solitary counterparts
 * act on the current hero, as their descriptions say, while the expedition ones speak of any hero.
 */
export const assetType = enumNames(AssetType, {
  achievementPoint: ['Pontos de conquista', 'Obtidos ao completar conquistas'],
  bountyPoint: ['Pontos de recompensa', 'Usados para aceitar missões de recompensa com grandes prêmios'],
  gold: ['Ouro', 'Moeda básica do jogo'],
  diamond: ['Diamante', 'Moeda premium do jogo'],
  gear: ['Equipamento', 'Equipamentos e armamentos'],
  exp: ['Experiência', 'Aumenta o nível do jogador e desbloqueia conteúdo'],
  expeditionEnergy: ['Sangue demoníaco', 'Restaura totalmente a energia de um herói'],
  expeditionHeal: ['Pão mágico', 'Restaura totalmente o PV de um herói'],
  expeditionRevive: ['Pedra de ressurreição', 'Revive um herói derrotado'],
  guildExp: ['EXP da guilda', 'Reflete o nível de progressão da guilda'],
  hero: ['Herói', 'Personagens jogáveis'],
  heroExp: ['EXP de herói', 'Usado para subir o nível de heróis'],
  item: ['Itens', 'Consumíveis e materiais'],
  summonShard: ['Fragmentos de invocação', 'Obtidos em invocações de heróis para invocação por fragmentos'],
  trinket: ['Acessórios', 'Acessórios e amuletos'],
  vipExp: ['EXP VIP', 'Eleva o nível VIP para benefícios exclusivos'],
  solitaryCoin: ['Moeda solitária', 'Aumenta o limite de compra de um item aleatório na Loja Solitária'],
  solitaryEnergy: ['Energia solitária', 'Restaura totalmente a Energia do herói atual'],
  solitaryHeal: ['Cura solitária', 'Restaura totalmente o PV do herói atual'],
  solitaryPoison: ['Veneno solitário', 'Envenena o chefe atual.'],
  identifiedGear: ['Equipamento identificado', 'Equipamento que foi identificado'],
  mount: ['Montaria', 'Aumenta a velocidade de viagem'],
  crystal: ['Cristal', 'Moeda rara do jogo'],
});

/**
 * Same wording as the gear entries of attrSource in heroes.ts, where a bonus is traced back to its
 * slot.
 */
export const gearType = enumTexts(GearType, {
  weapon: 'Arma',
  ring: 'Anel',
  helmet: 'Elmo',
  armor: 'Armadura',
  belt: 'Cinto',
  boots: 'Botas',
  cloak: 'Capa',
  bracers: 'Braçadeiras',
  gloves: 'Luvas',
  shield: 'Escudo',
});

/**
 * Action verbs for an item. The assemble action reads "Fundir", the same verb the heroFuse
 * condition uses.
 */
export const itemUseType = enumTexts(ItemUseType, {
  none: '',
  use: 'Usar',
  assemble: 'Fundir',
  summon: 'Invocar',
});

/**
 * The shopBuy condition writes "na" before this name, so each one starts with the feminine "Loja":
 * target 2 with the guild shop gives "Comprar 2 vezes na Loja da Guilda".
 */
export const shopType = enumTexts(ShopType, {
  gold: 'Loja de Ouro',
  general: 'Loja Geral',
  daily: 'Loja Diária',
  arena: 'Loja da Arena',
  expedition: 'Loja da Expedição',
  guild: 'Loja da Guilda',
  hero: 'Loja de Heróis',
  wheel: 'Loja da Roda',
  summon: 'Loja de Invocação',
  battlePass: 'Loja do Passe de Batalha',
});

/**
 * Members ending in 10 repeat the name of their single version and have no description, so the ×10
 * must be shown by other means. The seer names repeat the labels of factionType, with light and
 * shadow joined as "Luz/Sombra". Star ranges and the five-star guarantee are plain text and must
 * be edited by hand when the summoning rules change.
 */
export const summonType = enumNames(SummonType, {
  basic: ['Básica', 'Invoca heróis de 1 a 5 estrelas'],
  basic10: ['Básica'],
  premium: ['Premium', 'Invoca heróis de 3 a 5 estrelas. Uma invocação ×10 garante um herói de 5 estrelas.'],
  premium10: ['Premium'],
  point: ['Fragmentos', 'Herói de 5 estrelas garantido'],
  seerUndead: ['Mortos-vivos'],
  seerUndead10: ['Mortos-vivos'],
  seerArcane: ['Arcana'],
  seerArcane10: ['Arcana'],
  seerDemon: ['Abismo'],
  seerDemon10: ['Abismo'],
  seerNature: ['Natureza'],
  seerNature10: ['Natureza'],
  seerLightAndShadow: ['Luz/Sombra'],
  seerLightAndShadow10: ['Luz/Sombra'],
});

/**
 * An approved payment still reads as being processed; only completed tells the player that it is
 * finished.
 */
export const paymentStatus = enumTexts(PaymentStatus, {
  approved: 'Processando pagamento',
  completed: 'Pagamento concluído',
  declined: 'Pagamento recusado',
  error: 'Erro no pagamento',
});
