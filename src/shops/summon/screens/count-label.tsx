import { displayWidth } from '@/core/texts';

const LONG_LABEL = 8;

/** Splits "Summon ×10" into text and count, so that no line break separates "×" from the number. */
export function splitCountLabel(label: string) {
  const [, text = label, count = ''] = /^(.*?)([×x]\d+)$/.exec(label) ?? [];
  return { text, count, long: displayWidth(label) >= LONG_LABEL };
}

export function CountLabel({ label, small = false }: { label: string; small?: boolean }) {
  const { text, count, long } = splitCountLabel(label);
  return (
    <span className={small ? 'text-box-xs' : long ? 'text-box-sm' : undefined}>
      {text}
      {count && <span className="whitespace-nowrap">{count}</span>}
    </span>
  );
}
