/*
 * Builds the French names and descriptions of map tiles, keyed by tile id. Each entry is a pair,
 * name first and description second, and the whole table goes through tileTexts, whose result must
 * fit the type of the English tile table. Tiles that differ just by a number in their name share
 * one description constant.
 */
import { tileTexts } from '@/i18n-shared/generated-names';
import type * as english from '@/i18n/en-US/cfg/tile';

/**
 * Shared by the seven "Rivage Rocheux" tiles, 90007 to 90013, so an edit here changes all of them.
 */
const SHORE =
  'Les vagues se brisent sur la roche noire, et les embruns ont un goût de sel et de vieilles épaves. Les pirates aiment débarquer ici, loin des yeux du village.';
/**
 * Shared by the twelve "Plage Dorée" tiles, whose ids are not contiguous: 90015 to 90024, then
 * 90026 and 90030.
 */
const BEACH =
  'Du sable doré et chaud à perte de vue. À marée basse, les crabes sortent, et depuis peu ils sont bien trop gros.';

/**
 * The number in a beach name does not follow the id. 90017 is "Plage Dorée 3" but 90018 is 5,
 * because 4 sits at 90026 and 11 at 90030. Take the label from the entry, never from an offset on
 * the id. Swapping the two strings of a pair would still be valid strings, so the compiler may not
 * notice.
 */
export const tile: typeof english.tile = tileTexts({
  40038: [
    'Village de pêche du Cap',
    "Des filets sèchent entre des maisons de travers, au bout de la terre. C'est ici qu'accostent les navires de l'Île de l'Aube.",
  ],
  90001: [
    "Cabane de l'Ancien",
    "Des livres, des herbes séchées et un feu qui ne s'éteint jamais. Qui cherche un conseil vient d'abord ici.",
  ],
  90002: [
    "Place de l'Aube",
    'Le cœur du village. Le premier rayon de soleil du royaume tombe sur ce vieux puits.',
  ],
  90003: ['Hutte miteuse', "Quatre murs à toi. Le toit fuit, mais la vue sur la mer n'a pas de prix."],
  90004: [
    'Hutte du pêcheur',
    'Cela sent la fumée et le hareng. Une lampe à la fenêtre guide les bateaux attardés.',
  ],
  90005: ['Hutte en bois', "Quelqu'un empile ici du bois comme si l'hiver était déjà à la porte."],
  90006: [
    'Entrée du village',
    "Deux poteaux sculptés et un sentier vers l'inconnu. Avant de partir, les villageois touchent le bois pour la chance.",
  ],
  90007: ['Rivage Rocheux 1', SHORE],
  90008: ['Rivage Rocheux 2', SHORE],
  90009: ['Rivage Rocheux 3', SHORE],
  90010: ['Rivage Rocheux 4', SHORE],
  90011: ['Rivage Rocheux 5', SHORE],
  90012: ['Rivage Rocheux 6', SHORE],
  90013: ['Rivage Rocheux 7', SHORE],
  90014: [
    'Camp de pillards',
    "Des tonneaux volés, des voiles déchirées et un feu qui brûle toute la nuit. Le capitaine pirate s'est installé comme chez lui.",
  ],
  90015: ['Plage Dorée 1', BEACH],
  90016: ['Plage Dorée 2', BEACH],
  90017: ['Plage Dorée 3', BEACH],
  90018: ['Plage Dorée 5', BEACH],
  90019: ['Plage Dorée 6', BEACH],
  90020: ['Plage Dorée 7', BEACH],
  90021: ['Plage Dorée 8', BEACH],
  90022: ['Plage Dorée 9', BEACH],
  90023: ['Plage Dorée 10', BEACH],
  90024: ['Plage Dorée 12', BEACH],
  90025: [
    'Quai abandonné',
    'La moitié des planches manque. Des bateaux y accostent encore parfois, mais jamais en plein jour.',
  ],
  90026: ['Plage Dorée 4', BEACH],
  90027: [
    'Grotte de la Marée',
    'La mer a creusé la falaise. Quelque chose claque dans le noir, encore et encore, comme des pinces sur la pierre.',
  ],
  90028: [
    'Grotte de la Marée Profonde',
    "Le soleil n'arrive pas jusqu'ici. Les parois brillent comme du verre, et l'une d'elles respire.",
  ],
  90029: [
    "Quai de l'Aube",
    "D'ici partent les navires pour Aveon. Peu de ceux qui sont partis ont voulu faire demi-tour.",
  ],
  90030: ['Plage Dorée 11', BEACH],
});
