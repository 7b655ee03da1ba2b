/*
 * Holds the Russian gear texts for equipping, forging, identifying, selling and binding.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/gear';

/**
 * The identify descriptions fix the lower bound at 1 and take only the upper one, so 4 gives "от 1
 * до 4 характеристик". identifySigil.tier takes the minimum quality first and the seal count
 * second. capacitySubject is in lower case because it reads as part of a longer phrase.
 */
export const gear: typeof english.gear = {
  bound: 'Привязано',
  capacitySubject: 'лимит экипировки',
  equip: 'Надеть',
  equipAll: 'Надеть всё',
  forge: 'Сковать',
  forgeTitle: 'Ковка экипировки',
  identifiedViewAttrsDesc: createTemplate(
    'При получении опознанная экипировка случайно получает от 1 до {1} характеристик.',
  ),
  identifiedViewDesc: createTemplate(
    'При получении опознанная экипировка случайно получает от 1 до {1} характеристик случайного качества.',
  ),
  identify: 'Опознать',
  identifyPreviewDesc: createTemplate('Случайно генерирует от 1 до {1} характеристик со случайным качеством'),
  identifySigil: {
    label: 'Нижняя граница качества',
    none: 'Случайно',
    tier: createTemplate('Мин. {1} ({2} печ.)'),
  },
  identifyTips: 'Неопознанную экипировку носят герои, опознанную — ваш персонаж.',
  select: 'Выбрать',
  sell: {
    confirm: 'Подтвердите продажу эпической экипировки и выше',
  },
  sellBatch: 'Продать оптом',
  unbind: 'Отвязать',
  unbindTip: 'После отвязки экипировку можно выставить на [feat:auction] для торговли.',
  unbound: 'Не привязано',
  unequip: 'Снять',
  unequipAll: 'Снять всё',
  loot: 'Ничего не найдено',
};
