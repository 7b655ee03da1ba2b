/*
 * Holds the Turkish interface texts for adventure mode: quests, the dawn box, the help entries and
 * the world map. Fixed labels are plain strings, while texts with slots go through createTemplate
 * and need their values when shown.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/adventure';

/**
 * claimedTips takes its value by name, the other templates by position. recordSummary with 3, 7, 5
 * and 2 gives "Kayıtlı 3/7 (Temel 5 + VIP 2)", so the total has to equal the base plus the VIP
 * part for the line to make sense. In wiki, transfer teleports and travel means going there, so
 * their labels must not be swapped.
 */
export const adventure: typeof english.adventure = {
  accept: 'Kabul Et',
  autoWalkStoppedForAcceptableQuest:
    "Yeni bir görev var. Otomatik hareket durdu. Bunu Ayarlar'dan değiştirebilirsiniz.",
  claim: 'Al',
  claimedTips: createTemplate('Görev tamamlandı: {name}'),
  dawnBox: {
    available: 'Konumu Kaydet',
    desc: 'Şafak Kutusu haritadaki konumları kaydeder. Hızla geri ışınlanmak için kayıtlı bir konuma dokunun.',
    label: 'Şafak Kutusu',
    pin: 'Sabitle',
    recordSummary: createTemplate('Kayıtlı {1}/{2} (Temel {3} + VIP {4})'),
  },
  focus: 'Konumumu Göster',
  givenBy: 'Görevi Veren',
  goals: 'Görev Hedefleri',
  guide: 'Görev Rehberi',
  helpTips: [
    "NPC'lerden görev alın ve haritadaki hedefleri tamamlayın.",
    'Konumları kaydetmek ve hızla geri ışınlanmak için Şafak Kutusunu kullanın.',
    'Dünya Haritası bölgelerin nasıl bağlandığını gösterir; bir bölgeyi keşfetmek için oraya gitmelisiniz.',
  ],
  nextStep: 'İleri',
  npc: 'NPC',
  players: 'Diğer Oyuncular',
  prevStep: 'Önceki',
  quest: 'Görev',
  questsEmpty: 'Etkin görev yok',
  removeConfirm: 'Bu görevi bırakmak istediğinize emin misiniz?',
  returnTo: 'Teslim Alan',
  rewards: 'Ödüller',
  stopAutoWalk: 'Dur',
  unlockHint: createTemplate('Macera Modu Sv. {1} olunca açılır'),
  wiki: {
    empty: 'Eşleşen kayıt yok',
    label: 'Yardım',
    transfer: 'Işınlan',
    travel: 'Git',
  },
  worldMap: {
    desc: 'Büyük bölgelerin nasıl bağlandığını gösterir. İlerlemek için bölge içinde yol alın.',
    label: 'Dünya Haritası',
    regionNotVisited: 'Bu bölgeye henüz ulaşmadınız, ayrıntılı haritasını göremezsiniz.',
  },
};
