import { displayWidth } from '@/core/texts';

const LONG_LABEL = 8;

/** "Summon ×10" in its two runs, so that the number never breaks off the cross. */
export function splitCountLabel(label: string) {
  const [, text = label, count = ''] = /^(.*?)\s?([×x]\d+)$/.exec(label) ?? [];
  return { text, count, long: displayWidth(label) >= LONG_LABEL };
}

/** `small`: beside a long price. */
export function CountLabel({ label, small = false }: { label: string; small?: boolean }) {
  const { text, count, long } = splitCountLabel(label);
  return (
    <span className={small ? 'text-box-xs' : long ? 'text-box-sm' : undefined}>
      {text}
      {count && ' '}
      {count && <span className="whitespace-nowrap">{count}</span>}
    </span>
  );
}
