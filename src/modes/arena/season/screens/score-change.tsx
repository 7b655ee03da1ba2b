/*
 * Formats a signed number in a fixed left-to-right direction, so the sign stays before the digits
 * in right-to-left languages too.
 */
import { mergeClassNames } from '@/kit/class-names';
import { metClass } from '@/rules/ui/met-class';

interface ScoreChangeProps {
  value: number;
  inParentheses?: boolean;
}

/** The score change of a fight: "+16" in green, "-10" in red. */
export function ScoreChange({ value, inParentheses = false }: ScoreChangeProps) {
  // `String` already writes the minus sign. Zero gets no plus and is coloured like a loss.
  const text = value > 0 ? `+${value}` : String(value);
  return (
    <span
      dir="ltr"
      data-testid="score-change"
      className={mergeClassNames('tabular-nums', metClass(value > 0))}
    >
      {inParentheses ? `(${text})` : text}
    </span>
  );
}
