/*
 * Polish texts for hunting treasure lords, kept as plain strings even where they hold an item
 * token.
 */
import type * as english from '@/i18n/en-US/ui/treasure';

/**
 * The token [item:10017] refers to the item by id, so the number must not be translated or
 * altered. It appears in both helpTips and summonBossTip, and both need the same id.
 */
export const treasure: typeof english.treasure = {
  attackGain: 'Nagroda za atak',
  bossGain: 'Nagroda za bossa',
  empty: 'Brak lorda skarbów',
  helpTips: [
    'Widzisz lordów skarbów odkrytych przez znajomych i członków gildii',
    'Atakowanie lordów skarbów daje punkty. Co tydzień otrzymujesz nagrody za miejsce w rankingu punktów',
    'Zużyj [item:10017], aby natychmiast przyzwać lorda skarbów bez zużywania prób polowania',
  ],
  hunt: 'Poluj',
  killGain: 'Nagroda za zabicie',
  ownerGain: 'Nagroda za odkrycie',
  ownerGainTip: 'Po pokonaniu bossa odkrywca otrzymuje nagrody pocztą',
  regenTime: 'Odnowienie prób',
  skipBattle: 'Pomiń walkę',
  summon: 'Przyzwij',
  summonBossTip: 'Zużyj [item:10017], aby bezpośrednio przyzwać lorda skarbów bez zużywania prób polowania',
};
