/*
 * Holds the Vietnamese name and story text of the world bosses, keyed by number and shaped by the
 * English table.
 */
import type * as english from '@/i18n/en-US/cfg/world-boss';

/**
 * The boss name is written again inside its own description, so a renamed boss needs both strings
 * changed.
 */
export const worldBoss: typeof english.worldBoss = {
  1: {
    name: 'Kẻ Dệt Sương · Morzar',
    desc: 'Kẻ Dệt Sương · Morzar trú ngụ nơi đầm lầy nuốt chửng con đường. Từ hơi thở và tiếng gọi của những kẻ chết đuối, nó dệt nên màn sương khiến cả đạo quân lạc lối. Khi chuông các thị trấn biên giới ngân lên mà không có gió, nó đã đến gần hơn.',
  },
  2: {
    name: 'Trái Tim Héo · Barluk',
    desc: 'Barluk từng là người canh giữ khu rừng già nhất, cho đến khi rìu tới và trái tim nó khô héo. Giờ gã khổng lồ lang thang lúc hoàng hôn, và nơi nó nghỉ chân, trăm năm không gì mọc nổi. Có người nói nó vẫn đang tìm hạt giống mà nó phải bảo vệ.',
  },
};
