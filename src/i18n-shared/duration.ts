/*
 * Formats durations and percentages as plain strings in the player's language.
 */
import type { ReactNode } from 'react';
import type { Translator } from './locale-table';
import { toPlainText } from './plain-text';

const SECOND = 1000;
const MINUTE = 60 * SECOND;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** For example "1 day 2 hours". Omits units that are 0. */
export function formatDurationUnits(t: Translator, milliseconds: number): string {
  // Each remainder removes the larger units: 93,784,000 ms give 1 day, 2 hours, 3 minutes and 4
  // seconds.
  const units: [count: number, name: 'days' | 'hours' | 'minutes' | 'seconds'][] = [
    [Math.floor(milliseconds / DAY), 'days'],
    [Math.floor((milliseconds % DAY) / HOUR), 'hours'],
    [Math.floor((milliseconds % HOUR) / MINUTE), 'minutes'],
    [Math.floor((milliseconds % MINUTE) / SECOND), 'seconds'],
  ];
  const parts: ReactNode[] = units.flatMap(([count, name]) => (count ? t.tpl[name](count) : []));
  // Below one second all units are 0, so "0 seconds" prevents an empty text.
  return (parts.length ? parts : [t.tpl.seconds(0)]).map(toPlainText).join(t.space);
}

export const formatPercent = (t: Translator, value = 0) => toPlainText(t.tpl.percent(value));
