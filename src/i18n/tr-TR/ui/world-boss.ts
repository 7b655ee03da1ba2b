/*
 * Turkish texts for the world boss: challenge, damage ranking, history and the idle bonus earned
 * by a win. Fixed labels are strings, and texts with runtime values are templates.
 */
import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/world-boss';

/**
 * Placeholder numbers name arguments, not their place in the sentence: `idleBonusDesc` mentions
 * `{3}` first, then `{2}` and `{1}`, to suit Turkish word order. Renumbering them left to right
 * would swap duration and bonus. The limit of 10 records is written out in both `helpTips` and
 * `historyHint`.
 */
export const worldBoss: typeof english.worldBoss = {
  battleGain: 'Savaş Ödülleri',
  challenge: 'Meydan Oku',
  challengeTimes: 'Mücadele Hakkı',
  damages: 'Hasar Sıralaması',
  detailHint: 'Ayrıntılar için dokunun',
  helpTips: [
    'Dünya patronları belirli saatlerde çıkar. Kaçmadan onlara meydan okuyun.',
    'Yalnızca son 10 kayıt tutulur; ödülleri zamanında alın.',
    'Dünya patronunu yenmek sınırlı süre sefer boşta kalma bonusu verir.',
  ],
  history: 'Son Kayıtlar',
  historyEmpty: 'Son kayıt yok',
  historyHint: 'Yalnızca son 10 dünya patronu kaydı tutulur. Ödülleri zamanında alın.',
  idleBonus: 'Zafer Kutsaması',
  idleBonusActive: createTemplate('+{1} boşta kazanılan {2}'),
  idleBonusClaimHint:
    'Boşta kalma ödüllerini alırken kutsama durumuna göre uygulanır. Patron kaçarsa kutsama verilmez.',
  idleBonusDesc: createTemplate(
    'Bu dünya patronunu yenmek, {3} boyunca seferde boşta kazanılan {2} için +{1} sağlar.',
  ),
  killGain: 'Öldürme Ödülü',
  killNotice: createTemplate('{1}, Dünya Patronunu yendi'),
  myDamage: 'Hasarım',
  notParticipated: 'Katılmadı',
  outcomeEscaped: 'Kaçtı',
  outcomeKilled: 'Yenildi',
  rankGainPct: createTemplate('Ödüller {1}'),
  skipBattle: 'Savaşı Atla',
};
