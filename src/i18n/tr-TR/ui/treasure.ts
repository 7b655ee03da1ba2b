/*
 * Turkish texts for hunting, summoning and sharing treasure bosses. The token `[item:10017]`
 * stands for the summoning item in both `helpTips` and `summonBossTip`, so a change of item id has
 * to be made in both.
 */
import type * as english from '@/i18n/en-US/ui/treasure';

export const treasure: typeof english.treasure = {
  attackGain: 'Saldırı Ödülü',
  bossGain: 'Patron Ödülü',
  empty: 'Hazine Lordu yok',
  helpTips: [
    'Arkadaşlarınızın ve lonca üyelerinin bulduğu Hazine Lordlarını görebilirsiniz',
    'Hazine Lordlarına saldırmak puan kazandırır; haftalık ödüller puan sıralamasına göre dağıtılır',
    'Av hakkı harcamadan hemen bir Hazine Lordu çağırmak için [item:10017] kullanın',
  ],
  hunt: 'Avlan',
  killGain: 'Öldürme Ödülü',
  ownerGain: 'Keşif Ödülü',
  ownerGainTip: 'Patron yenilince ödüller onu bulana posta ile gönderilir',
  regenTime: 'Hak Yenilenmesi',
  skipBattle: 'Savaşı Atla',
  summon: 'Çağır',
  summonBossTip: '[item:10017] harcamak, av hakkı kullanmadan doğrudan bir Hazine Lordu çağırır',
};
