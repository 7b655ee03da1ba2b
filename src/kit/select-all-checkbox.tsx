/*
 * Shows a checkbox with a count of the selected items and turns taps into calls on the
 * `SelectionStore`. As an observer, it renders again when the store values it reads change.
 */
import { observer } from 'mobx-react-lite';
import { useTranslation } from '@/i18n-shared';
import { Checkbox } from './checkbox';
import { Label } from './label';
import type { SelectionStore } from './selection-store';

const ID = 'gear-select-all';

interface SelectAllCheckboxProps<T extends { id?: string | number }> {
  store: SelectionStore<T>;
}

/** Selects as many candidates as allowed, for example the first 5 of 12. Another tap selects the next 5 instead. */
export const SelectAllCheckbox = observer(function SelectAllCheckbox<T extends { id?: string | number }>({
  store,
}: SelectAllCheckboxProps<T>) {
  const { t } = useTranslation();
  const { checkedState, disabled: full, maxCount, selected } = store;
  // Without a limit there is no fraction to show. The return must stay below the hook call.
  if (maxCount <= 0) return null;
  function change(checked: boolean | 'indeterminate') {
    // Must come first, because a tap on a checked box reports false and would clear the selection.
    // With a limit of 5 and 12 candidates, 1–5 become 6–10, and the next tap returns to 1–5. If
    // all 3 of 3 candidates are selected, inverting leaves none.
    if (checkedState === true) store.invertSelect();
    else if (checked) store.selectAll();
    else store.deselectAll();
  }
  return (
    <div className="flex items-center gap-2">
      <Checkbox id={ID} checked={checkedState} onCheckedChange={change} />
      <Label htmlFor={ID} className={full ? 'text-green-500' : 'text-red-500'}>
        {t.tpl.fraction(selected.length, maxCount)}
      </Label>
    </div>
  );
});
