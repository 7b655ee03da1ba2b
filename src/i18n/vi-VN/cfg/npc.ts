/*
 * Vietnamese NPC names and spoken lines, keyed by NPC id; quest texts refer to the same ids
 * through tokens such as `[npc:100011]`.
 */
import type * as english from '@/i18n/en-US/cfg/npc';

/**
 * Each value is a pair of name and list of lines, the list being empty when there is nothing to
 * say. Renaming an entry needs no edit in quest texts that use its token.
 */
export const npc: typeof english.npc = {
  100001: ['Tỉnh giấc khỏi giấc mơ', []],
  100002: ['Dân làng', []],
  100003: ['Trưởng làng', []],
  100004: ['Ngư dân', []],
  100005: ['Điều tra hang động', []],
  100006: ['Thương nhân ngựa', []],
  100007: ['Thuyền trưởng', ['Hôm nay biển lặng quá, ta chẳng yên tâm. Sẵn sàng thì lên thuyền.']],
  100008: ['Rùa biển nhỏ bị lạc', []],
  100009: ['Cua thủy triều', []],
  100010: ['Cua hang', []],
  100011: ['Cua khổng lồ tráng men', []],
  100012: ['Hải tặc', []],
  100013: ['Thuyền trưởng hải tặc', []],
  100014: ['Gilly', ['Bạn có thấy một chú rùa nhỏ không? Mai nó có đốm trắng, và nó ghét lời tạm biệt.']],
  100015: ['Truy nã', []],
  100016: ['Hein Phàm Ăn', []],
  100020: [
    'Kane',
    ['Chào mừng đến Kiêu hãnh Bình Minh! Giường trên lầu, món hầm trên bếp, tin tức ở mọi bàn.'],
  ],
};
