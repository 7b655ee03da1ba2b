/*
 * Maps campaign area ids to their Mexican Spanish names.
 */
import type * as english from '@/i18n/en-US/cfg/campaign-area';

/**
 * The annotation takes its shape from the English table, so leaving out a key that table requires
 * fails at compile time.
 */
export const campaignArea: typeof english.campaignArea = {
  1: 'Bosque brumoso',
  2: 'Valle marchito',
  3: 'Pantano de luz de luna',
  4: 'Peñasco fundido',
  5: 'Santuario de carámbano',
  6: 'Ciudadela en ruinas',
  7: 'Ruinas del cielo caído',
  8: 'Ruinas estelares',
};
