import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/summon';

export const summon: typeof english.summon = {
  button: createTemplate('{1, select, 1 {Çağır ×1} other {Çağır ×10}}'),
  diamondSummon: 'Elmasla Çağır',
  diamondSummonTip: '5 yıldızlı bir kahraman çağırıp 30 puan kazanmak ister misiniz?',
  free: 'Ücretsiz',
  helpTips: [
    'Temel Çağırma 8 saatte bir, Premium Çağırma günde bir kez ücretsizdir.',
    'Her çağırma Çağırma Parçası da kazandırır. Yeterince toplayıp 5 yıldızlı bir kahraman çağırın.',
  ],
  normal: 'Çağır',
  point: {
    diamond: 'Elmas Çağırmaları',
    premium: 'Premium Çağırmalar',
    seer: 'Kâhin Çağırmaları',
    total: 'Puan',
  },
  seer: 'Kâhin',
  seerHelpTips: [
    'Kâhin Çağırması seçtiğiniz fraksiyonun kahramanlarını çağırır.',
    "Kâhin Kalıntılarını Çağırma Mağazası'nda kahramanlara harcayın.",
  ],
  skip: 'Atla',
  themed: 'Temalı',
  themedClaimTips: 'Bir ödül aldıktan sonra, geri sayım bitince puanlarınız silinir.',
  themedHelpTips: [
    'Her Elmas Çağırması 5 yıldızlı bir kahraman ve 30 puan verir.',
    'Her Premium Çağırma 1 puan kazandırır.',
    'Her Kâhin Çağırması 2 puan kazandırır.',
    'Kahraman takası Çağırma Mağazası ile aynı fiyattadır.',
    'Işık ve Gölge kahramanları yalnızca birbirleriyle, diğer fraksiyonların kahramanları da yalnızca kendi aralarında takas edilebilir.',
  ],
  vote: 'Oy Ver',
  voteHelpTips: [
    'Günde bir ücretsiz oyunuz var.',
    'Elmasla verilen oy 10 sayılır.',
    'En çok oyu alan kahraman sıradaki temaya girer.',
  ],
  votes: 'Oylar',
};
