/*
 * Vietnamese names of guild buffs, one comma-separated string per hero class, turned into the
 * exported table by `guildBuffNames`.
 */
import { guildBuffNames } from '@/i18n-shared/generated-names';

/**
 * Every class lists 8 names and order identifies the buff. HP is first, skill damage fifth, and
 * the last two are constitution and mind; the slots between differ, as with block in fourth place
 * for warriors but accuracy for mages.
 */
export const guildBuff = guildBuffNames({
  warrior:
    'HP Chiến binh, Tấn công Chiến binh, Bạo kích Chiến binh, Chặn Chiến binh, Sát thương kỹ năng Chiến binh, Tốc độ Chiến binh, Thể chất Chiến binh, Tâm trí Chiến binh',
  mage: 'HP Pháp sư, Tấn công Pháp sư, Bạo kích Pháp sư, Chính xác Pháp sư, Sát thương kỹ năng Pháp sư, Tốc độ Pháp sư, Thể chất Pháp sư, Tâm trí Pháp sư',
  priest:
    'HP Mục sư, Tấn công Mục sư, Bạo kích Mục sư, Tốc độ Mục sư, Sát thương kỹ năng Mục sư, Tốc độ đánh Mục sư, Thể chất Mục sư, Tâm trí Mục sư',
  assassin:
    'HP Sát thủ, Sát thương bạo kích Sát thủ, Bạo kích Sát thủ, Xuyên giáp Sát thủ, Sát thương kỹ năng Sát thủ, Tốc độ Sát thủ, Thể chất Sát thủ, Tâm trí Sát thủ',
  ranger:
    'HP Cung thủ, Tấn công Cung thủ, Chặn Cung thủ, Chính xác Cung thủ, Sát thương kỹ năng Cung thủ, Tốc độ Cung thủ, Thể chất Cung thủ, Tâm trí Cung thủ',
});
