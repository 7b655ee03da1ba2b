/*
 * Supplies Brazilian Portuguese gear names as compact comma-separated lists, which a shared helper
 * expands at load time. The keys are gear kinds: 1 weapons, 2 rings, 3 helmets, 4 chest armour, 11
 * belts, 12 boots, 13 cloaks, 14 bracers, 15 gloves and 16 shields. The numbering jumps from 4 to
 * 11, so the keys are ids and not positions. Unlike most tables here, the result has no annotation
 * against the English type, so a wrong number of names inside a string is not something the
 * compiler can notice.
 */
import { gearNames } from '@/i18n-shared/generated-names';

/**
 * Every kind has two strings, the first with 8 names and the second with 11, which makes 19 per
 * kind. No name carries an id, so its place in the list is what identifies it: dropping or
 * swapping one shifts the names after it. A comma inside a name would likewise count as an extra
 * entry. The second strings follow one series across the kinds, from rune, guardian and obsidian
 * to purple light and abyss, so the eleventh name is the abyss piece for swords, rings and shields
 * alike.
 */
export const gear = gearNames({
  1: [
    'Espada de Iniciante, Cimitarra de Ferro Puro, Espada de Ferro Refinada, Cajado do Errante, Cajado Radiante, Cajado de Batalha, Cajado de Cristal, Cajado Mágico',
    'Espada Rúnica, Espada do Guardião, Espada de Obsidiana, Martelo de Guerra Mágico, Martelo da Esperança, Machado de Guerra da Luz Negra, Machado de Guerra da Luz Sagrada, Espada Longa da Intuição, Espada Longa da Glória, Espada Longa da Luz Roxa, Espada Longa do Abismo',
  ],
  2: [
    'Anel de Iniciante, Anel de Cobre Puro, Anel Refinado, Anel Banhado a Ouro, Anel de Magia, Anel de Safira, Anel de Jade de Mana, Anel Encantado',
    'Anel Rúnico, Anel do Guardião, Anel de Obsidiana, Anel Mágico, Anel da Esperança, Anel da Luz Negra, Anel da Luz Sagrada, Anel da Intuição, Anel da Glória, Anel da Luz Roxa, Anel do Abismo',
  ],
  3: [
    'Capacete de Iniciante, Capacete de Ferro Puro, Capacete Refinado, Capacete do Duelista, Capacete do Líder, Capacete do Patrulheiro, Capacete Mágico, Capacete Encantado',
    'Capacete Rúnico, Capacete do Guardião, Capacete de Obsidiana, Capacete Arcano, Capacete da Esperança, Capacete da Luz Negra, Capacete da Luz Sagrada, Capacete da Intuição, Capacete da Glória, Capacete da Luz Roxa, Capacete do Abismo',
  ],
  4: [
    'Peitoral de Iniciante, Peitoral de Ferro Puro, Peitoral Refinado, Peitoral do Duelista, Peitoral do Líder, Peitoral do Patrulheiro, Peitoral Mágico, Peitoral Encantado',
    'Armadura Rúnica, Armadura do Guardião, Armadura de Obsidiana, Armadura Mágica, Armadura da Esperança, Armadura da Luz Negra, Armadura da Luz Sagrada, Armadura da Intuição, Armadura da Glória, Armadura da Luz Roxa, Armadura do Abismo',
  ],
  11: [
    'Cinto de Iniciante, Cinto de Couro Rústico, Cinto Endurecido, Cinto de Ferro, Cinto de Prata, Cinto de Ouro, Cinto de Esmeralda, Cinto do Soldado',
    'Cinto Rúnico, Cinto do Guardião, Cinto de Obsidiana, Cinto Mágico, Cinto da Esperança, Cinto da Luz Negra, Cinto da Luz Sagrada, Cinto da Intuição, Cinto da Glória, Cinto da Luz Roxa, Cinto do Abismo',
  ],
  12: [
    'Botas de Couro Gastas, Botas de Couro Rústico, Botas de Marcha, Botas de Ferro, Botas de Couro Leve, Botas de Prata, Botas de Ouro, Botinas do Patrulheiro',
    'Botas Rúnicas, Botas do Guardião, Botas de Obsidiana, Botas Mágicas, Botas da Esperança, Botas da Luz Negra, Botas da Luz Sagrada, Botas da Intuição, Botas da Glória, Botas da Luz Roxa, Botas do Abismo',
  ],
  13: [
    'Capa de Tecido Grosso, Capa Corta-vento, Capa de Couro Grosso, Capa do Patrulheiro, Capa de Seda, Capa do Nobre, Capa das Sombras, Capa de Batalha',
    'Capa Rúnica, Capa do Guardião, Capa de Obsidiana, Capa Mágica, Capa da Esperança, Capa da Luz Negra, Capa da Luz Sagrada, Capa da Intuição, Capa da Glória, Capa da Luz Roxa, Capa do Abismo',
  ],
  14: [
    'Braçadeiras de Linho, Braçadeiras Rústicas, Braçadeiras Endurecidas, Braçadeiras de Ferro, Braçadeiras de Bronze, Braçadeiras de Prata, Braçadeiras de Ouro, Braçadeiras de Tropa',
    'Braçadeiras Rúnicas, Braçadeiras do Guardião, Braçadeiras de Obsidiana, Braçadeiras Mágicas, Braçadeiras da Esperança, Braçadeiras da Luz Negra, Braçadeiras da Luz Sagrada, Braçadeiras da Intuição, Braçadeiras da Glória, Braçadeiras da Luz Roxa, Braçadeiras do Abismo',
  ],
  15: [
    'Luvas de Iniciante, Luvas de Couro, Luvas do Caçador, Luvas de Aço, Luvas do Lutador, Luvas de Prata, Luvas de Ouro, Luvas de Elite',
    'Luvas Rúnicas, Luvas do Guardião, Luvas de Obsidiana, Luvas Mágicas, Luvas da Esperança, Luvas da Luz Negra, Luvas da Luz Sagrada, Luvas da Intuição, Luvas da Glória, Luvas da Luz Roxa, Luvas do Abismo',
  ],
  16: [
    'Escudo de Madeira Gasto, Escudo Redondo de Madeira, Escudo Reforçado, Escudo de Ferro, Grande Escudo de Bronze, Escudo de Prata, Escudo de Ouro, Escudo com Espinhos',
    'Escudo Rúnico, Escudo do Guardião, Escudo de Obsidiana, Escudo Mágico, Escudo da Esperança, Escudo da Luz Negra, Escudo da Luz Sagrada, Escudo da Intuição, Escudo da Glória, Escudo da Luz Roxa, Escudo do Abismo',
  ],
});
