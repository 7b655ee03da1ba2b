/*
 * Names assets, equipment slots, item actions, shops, summons and payment outcomes in Russian.
 * Entries for enumNames can carry a description after the name, while enumTexts entries are single
 * labels. Numbers inside the descriptions are fixed text, not placeholders, so they do not follow
 * changes in game data.
 */
import { enumNames, enumTexts } from '@/i18n-shared/enum-texts';
import { AssetType, GearType, ItemUseType, PaymentStatus, ShopType, SummonType } from '@/proto-enums';

/**
 * Several assets differ only in scope: expeditionEnergy and expeditionHeal speak of a hero, while
 * the solitary versions speak of the current hero. Keep that distinction when editing, since the
 * descriptions tell players where a consumable applies.
 */
export const assetType = enumNames(AssetType, {
  achievementPoint: ['Достижения', 'Получаются за выполнение достижений'],
  bountyPoint: ['Очки охоты', 'Используются для принятия заданий охоты с щедрыми наградами'],
  gold: ['Золото', 'Базовая внутриигровая валюта'],
  diamond: ['Алмаз', 'Премиум внутриигровая валюта'],
  gear: ['Экипировка', 'Снаряжение и вооружение'],
  exp: ['Опыт', 'Повышает уровень игрока и открывает новый контент'],
  expeditionEnergy: ['Кровь демона', 'Полностью восстанавливает энергию героя'],
  expeditionHeal: ['Магический хлеб', 'Полностью восстанавливает ОЗ героя'],
  expeditionRevive: ['Камень возрождения', 'Воскрешает павшего героя'],
  guildExp: ['Опыт гильдии', 'Отражает уровень развития гильдии'],
  hero: ['Герой', 'Игровые персонажи'],
  heroExp: ['Опыт героя', 'Используется для повышения уровня героев'],
  item: ['Предметы', 'Расходники и материалы'],
  summonShard: ['Осколки призыва', 'Получаются из призыва героев для призыва по осколкам'],
  trinket: ['Аксессуары', 'Украшения и талисманы'],
  vipExp: ['Опыт VIP', 'Повышает уровень VIP для эксклюзивных бонусов'],
  solitaryCoin: ['Монета Одиночества', 'Увеличивает лимит покупки случайного товара в магазине Одиночества'],
  solitaryEnergy: ['Энергия Одиночества', 'Полностью восстанавливает энергию текущего героя'],
  solitaryHeal: ['Исцеление Одиночества', 'Полностью восстанавливает ОЗ текущего героя'],
  solitaryPoison: ['Яд Одиночества', 'Отравляет текущего босса.'],
  identifiedGear: ['Опознанная экипировка', 'Экипировка, которую опознали'],
  mount: ['Скакун', 'Увеличивает скорость передвижения'],
  crystal: ['Кристалл', 'Редкая внутриигровая валюта'],
});

/**
 * Singular nouns naming one piece of equipment, apart from boots, bracers and gloves, which are
 * plural in Russian.
 */
export const gearType = enumTexts(GearType, {
  weapon: 'Оружие',
  ring: 'Кольцо',
  helmet: 'Шлем',
  armor: 'Доспех',
  belt: 'Пояс',
  boots: 'Сапоги',
  cloak: 'Плащ',
  bracers: 'Наручи',
  gloves: 'Перчатки',
  shield: 'Щит',
});

/**
 * Action labels in the infinitive. Here assemble reads "Слить", a verb that the heroFuse condition
 * also uses.
 */
export const itemUseType = enumTexts(ItemUseType, {
  none: '',
  use: 'Применить',
  assemble: 'Слить',
  summon: 'Призвать',
});

/**
 * The shopBuy condition inserts these before a colon, so the nominative form fits.
 */
export const shopType = enumTexts(ShopType, {
  gold: 'Магазин золота',
  general: 'Общий магазин',
  daily: 'Ежедневный магазин',
  arena: 'Магазин арены',
  expedition: 'Магазин экспедиции',
  guild: 'Магазин гильдии',
  hero: 'Магазин героев',
  wheel: 'Магазин колеса',
  summon: 'Магазин призыва',
  battlePass: 'Магазин боевого пропуска',
});

/**
 * Keys ending in 10 repeat the name of their single-summon partner and carry no description, so
 * the count must be shown separately. The star ranges and the 5★ guarantee for a ×10 premium
 * summon are promises to players; change them together with the summon rules.
 */
export const summonType = enumNames(SummonType, {
  basic: ['Базовый', 'Призывает героев от 1★ до 5★'],
  basic10: ['Базовый'],
  premium: ['Премиум', 'Призывает героев от 3★ до 5★. Призыв ×10 гарантирует 5★ героя.'],
  premium10: ['Премиум'],
  point: ['Осколки', 'Гарантированный 5★ герой'],
  seerUndead: ['Нежить'],
  seerUndead10: ['Нежить'],
  seerArcane: ['Магия'],
  seerArcane10: ['Магия'],
  seerDemon: ['Бездна'],
  seerDemon10: ['Бездна'],
  seerNature: ['Природа'],
  seerNature10: ['Природа'],
  seerLightAndShadow: ['Свет/Тень'],
  seerLightAndShadow10: ['Свет/Тень'],
});

/**
 * Approved does not mean finished: its text says the payment is still being processed, and only
 * completed reports success. Declined and error have separate wording, so a refused payment can be
 * told from a failed one.
 */
export const paymentStatus = enumTexts(PaymentStatus, {
  approved: 'Платёж обрабатывается',
  completed: 'Оплата прошла',
  declined: 'Оплата не удалась',
  error: 'Ошибка оплаты',
});
