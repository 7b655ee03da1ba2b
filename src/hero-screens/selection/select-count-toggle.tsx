/*
 * Shows a selection count next to a checkbox that selects all heroes or none. The caller owns the
 * state: the component only displays `checkedState` and reports taps through `onChange`.
 */
import { useId } from 'react';
import { useTranslation } from '@/i18n-shared';
import { Checkbox } from '@/kit/checkbox';
import { Label } from '@/kit/label';
import { metClass } from '@/rules/ui/met-class';

interface SelectCountToggleProps {
  count: number;
  maxCount: number;
  checkedState: boolean | 'indeterminate';
  /** Selects all heroes or none. */
  onChange: (all: boolean) => void;
  /** Whether the label of the checkbox is "Auto select". Otherwise, it is the count, for example "3/6". */
  showAutoSelectLabel?: boolean;
}

export function SelectCountToggle({
  count,
  maxCount,
  checkedState,
  onChange,
  showAutoSelectLabel = false,
}: SelectCountToggleProps) {
  const { t } = useTranslation();
  // Links the label to the checkbox, so that a tap on the text also toggles it. `useId` keeps
  // several toggles on a page apart.
  const id = useId();
  // Placed either before the checkbox or inside its label, never both. At 3 of 6 the requirement
  // is unmet, at 6 of 6 it is met.
  const numbers = <span className={metClass(count >= maxCount)}>{t.tpl.fraction(count, maxCount)}</span>;
  return (
    <div className="flex items-center gap-2 text-sm">
      {showAutoSelectLabel && numbers}
      <Checkbox id={id} checked={checkedState} onCheckedChange={(checked) => onChange(checked !== false)} />
      <Label htmlFor={id} className="py-2 whitespace-nowrap">
        {showAutoSelectLabel ? t.ui.word.autoSelect : numbers}
      </Label>
    </div>
  );
}
