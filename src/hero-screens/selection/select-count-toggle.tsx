import { useId } from 'react';
import { useTranslation } from '@/i18n-shared';
import { Checkbox } from '@/kit/checkbox';
import { Label } from '@/kit/label';
import { metClass } from '@/rules/ui/met-class';

interface SelectCountToggleProps {
  count: number;
  maxCount: number;
  checkedState: boolean | 'indeterminate';
  /** Chooses all heroes or none. */
  onChange: (all: boolean) => void;
  /** Says that the box chooses by itself; without it the numbers are the label. */
  named?: boolean;
}

/** How many are chosen, and a box that chooses them all. */
export function SelectCountToggle({
  count,
  maxCount,
  checkedState,
  onChange,
  named = false,
}: SelectCountToggleProps) {
  const { t } = useTranslation();
  const id = useId();
  const numbers = <span className={metClass(count >= maxCount)}>{t.tpl.fraction(count, maxCount)}</span>;
  return (
    <div className="flex items-center gap-2 text-sm">
      {named && numbers}
      <Checkbox id={id} checked={checkedState} onCheckedChange={(checked) => onChange(checked !== false)} />
      <Label htmlFor={id} className="py-2 whitespace-nowrap">
        {named ? t.ui.word.autoSelect : numbers}
      </Label>
    </div>
  );
}
