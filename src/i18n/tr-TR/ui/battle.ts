import { createTemplate } from '@/i18n-shared/template';
import type * as english from '@/i18n/en-US/ui/battle';

export const battle: typeof english.battle = {
  artifactTip: 'Eser Takılı Değil',
  audio: {
    mute: 'Savaş müziğini ve seslerini kapat',
    unmute: 'Savaş müziğini ve seslerini aç',
  },
  auto: 'Oto',
  autoStop: 'Dur',
  back: 'Arka',
  berserk: {
    attackBonus: createTemplate('Saldırı +{1}'),
    label: 'Çılgınlık',
  },
  block: 'Blok',
  defeat: 'Yenilgi',
  front: 'Ön',
  log: {
    addBuff: createTemplate('{target} {buff} etkisi alır'),
    castBuff: createTemplate('{actor} {skill} kullanır: {target} {buff} etkisi alır'),
    damage: createTemplate('{actor} {skill} kullanır: {target} {value} hasar alır'),
    decHealth: createTemplate('{target} {value} hasar alır'),
    gainEnergy: createTemplate('{target} {value} enerji kazanır'),
    heal: createTemplate('{actor} {skill} kullanır: {target} {value} can yeniler'),
    label: 'Savaş Günlüğü',
    loseEnergy: createTemplate('{target} {value} enerji kaybeder'),
    round: createTemplate('{1}. Tur'),
  },
  next: 'İleri',
  rerun: 'Yeniden İzle',
  sceneAnimation: {
    disable: 'Savaş sahnesi animasyonunu kapat',
    enable: 'Savaş sahnesi animasyonunu aç',
  },
  skip: 'Sona Atla',
  stat: {
    attack: 'Saldırı',
    damage: 'Hasar',
    defend: 'Savunma',
    heal: 'İyileştirme',
    label: 'Savaş İstatistikleri',
  },
  timeUp: 'Turlar bitti',
  title: 'Savaş',
  victory: 'Zafer',
};
