/*
 * Builds the Polish names and descriptions of events, keyed by event id. Each entry is a pair with
 * the name first and the description second, which toNameDescTable turns into the shape the
 * English table's type demands.
 */
import { toNameDescTable } from '@/i18n-shared/text-tables';
import type * as english from '@/i18n/en-US/cfg/event';

/**
 * Names aren't unique: 1008 to 1011 all read "Limitowana wymiana", so identify an event by its id.
 * Several descriptions quote rules that must match the game. For 1014, with a highest level of 80,
 * the 30% EXP bonus lasts until level 70; for 1018, 50 premium summons at the moment of claiming
 * return 10, once.
 */
export const event: typeof english.event = toNameDescTable({
  1001: ['Codzienne logowanie', 'Zaloguj się, aby odebrać nagrody, odświeżane co 30 dni.'],
  1002: ['Karta miesięczna', 'Kup raz, aby odebrać 30 nagród, odbieraj jedną dziennie.'],
  1003: ['Przyzwanie bohatera dla początkujących', ''],
  1004: ['Nagrody za czas online', 'Osiągnij określony czas online, aby odebrać nagrody.'],
  1005: [
    'Zadania siedmiodniowe',
    'Zadania siedmiodniowe przeznaczone dla początkujących, pomagające w rozwoju.',
  ],
  1006: ['Pakiet wartości 7 dni', 'Kwoty zakupów sumują się przez siedem dni.'],
  1007: ['Limitowany awans', 'Osiągnij określony poziom w ciągu siedmiu dni, aby odebrać luksusowe nagrody.'],
  1008: ['Limitowana wymiana', ''],
  1009: ['Limitowana wymiana', ''],
  1010: ['Limitowana wymiana', ''],
  1011: ['Limitowana wymiana', ''],
  1012: ['Dni zakupów', 'Wydarzenie resetuje się po odebraniu wszystkich nagród.'],
  1013: [
    'Skumulowane zakupy',
    'Wydarzenie resetuje się po odebraniu wszystkich nagród. Nadwyżka zostaje zachowana po resecie.',
  ],
  1014: [
    'Fundusz poziomów',
    'Awansuj na wyższe poziomy, aby odebrać nagrody. Po aktywacji: +30% EXP gracza, aż będziesz w zasięgu 10 poziomów od najwyższego.',
  ],
  1015: ['Czasowe skumulowane zakupy', ''],
  1016: [
    'Dzienne skumulowane zakupy',
    'Osiągnij kwotę zakupu, aby odebrać nagrody. Odświeża się codziennie.',
  ],
  1017: ['Codzienny pakiet', 'Odbierz pakiet korzyści, odświeżany codziennie.'],
  1018: [
    'Zwrot zwojów przyzwania',
    'Zwrot 20% całkowitej liczby wykonanych przyzwań premium w momencie odbioru, zwrot przysługuje tylko raz.',
  ],
  1019: ['Pakiet społecznościowy', 'Zaproś znajomych do połączenia i odbierz nagrody.'],
  1020: ['Darmowa karta miesięczna', ''],
});
