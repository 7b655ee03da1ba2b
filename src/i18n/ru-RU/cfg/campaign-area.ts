/*
 * Names the campaign areas in Russian by number, counting from 1, so there is no entry for 0.
 */
import type * as english from '@/i18n/en-US/cfg/campaign-area';

export const campaignArea: typeof english.campaignArea = {
  1: 'Туманный лес',
  2: 'Долина сухих деревьев',
  3: 'Лунное болото',
  4: 'Лавовые горы',
  5: 'Святилище ледяных кристаллов',
  6: 'Заброшенный замок',
  7: 'Руины в небесах',
  8: 'Звездные реликвии',
};
