/*
 * Holds the Turkish texts for the arena screens, all of them fixed strings.
 */
import type * as english from '@/i18n/en-US/ui/arena';

/**
 * hubHelpTips spells out soloName, the team arena and the arena shop with suffixes attached, so
 * renaming any of these means rewriting the tips by hand.
 */
export const arena: typeof english.arena = {
  attack: 'Saldırı',
  buyTickets: 'Bilet Al',
  dailyRewards: 'Günlük',
  defend: 'Savunma',
  freeTimes: 'Ücretsiz',
  helpTips: [
    'Sezona katılmadan önce savunma dizilişi belirleyin.',
    'Kazanılan saldırılar puan ve ödül getirir; günlük ve sezon sıralaması ek ödül verir.',
    'Her gün sınırlı sayıda ücretsiz mücadele hakkınız var; fazlası Elmasla alınır.',
  ],
  hubHelpTips: [
    "Tek başına sıralama için Serbest Arena'yı, üç kişilik takımla savaşmak için Takım Arenası'nı seçin.",
    "İki mod da aynı sezonu, biletleri ve Arena Mağazası'nı paylaşır.",
  ],
  replays: 'Tekrarlar',
  resultTitle: 'Sonuçlar',
  score: 'Puan',
  seasonRewards: 'Sezon',
  skipBattle: 'Savaşı Atla',
  soloName: 'Serbest Arena',
};
