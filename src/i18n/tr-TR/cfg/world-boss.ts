/*
 * Names and describes the world bosses in Turkish, keyed by number.
 */
import type * as english from '@/i18n/en-US/cfg/world-boss';

/**
 * A boss's name is repeated inside its description, in full for 1 and as plain "Barluk" for 2, so
 * a rename has to touch both strings.
 */
export const worldBoss: typeof english.worldBoss = {
  1: {
    name: 'Sis Dokuyucu · Morzar',
    desc: 'Sis Dokuyucu · Morzar, bataklığın yolu yuttuğu yerde yaşar. Nefesten ve boğulmuş seslerden, koca orduların yolunu şaşırdığı bir sis dokur. Sınır kasabalarının çanları rüzgârsız çalarsa, yaklaşmış demektir.',
  },
  2: {
    name: 'Solmuş Kalp · Barluk',
    desc: 'Barluk bir zamanlar en yaşlı korunun bekçisiydi, ta ki baltalar gelip kalbi kuruyana dek. Şimdi dev alacakaranlıkta dolaşır, dinlendiği yerde yüz yıl hiçbir şey bitmez. Bazıları onun hâlâ koruması gereken tohumu aradığını söyler.',
  },
};
