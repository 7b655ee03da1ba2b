/*
 * Draws a button that opens a searchable list of options, of which several can be ticked. The
 * selection isn't kept here: it arrives in `selected`, becomes a set on each rendering, and each
 * click hands a complete new selection to `setSelected`. The ticks and the summary on the button
 * therefore change only once the parent passes the new value back. The last entry of the list
 * clears the whole selection.
 */
import { Check, ListFilter } from 'lucide-react';
import type { ReactNode } from 'react';
import { useTranslation } from '@/i18n-shared';
import { Badge } from './badge';
import { Button, type ButtonProps } from './button';
import { mergeClassNames } from './class-names';
import {
  Command,
  CommandEmpty,
  CommandGroup,
  CommandInput,
  CommandItem,
  CommandList,
  CommandSeparator,
} from './command';
import { PanelPopoverContent, Popover, PopoverTrigger } from './popover';
import { ScreenReaderText } from './screen-reader-text';

interface FilterOption<V> {
  /**
   * Must be unique among the options, even after conversion to a string, because it serves as
   * React key and as the value of the list item.
   */
  value: V;
  label: ReactNode;
  icon?: ReactNode;
  /** Search terms. Required if `label` isn't a string. */
  keywords?: string[];
}

interface MultiSelectFilterProps<V extends string | number> {
  options: readonly FilterOption<V>[];
  selected?: readonly V[] | null;
  /** If nothing is selected, `values` is `undefined`, never an empty list. */
  setSelected: (values: V[] | undefined) => void;
  title?: string;
  icon?: ReactNode;
  /** The button lists up to this many selected labels. For more, it shows a number such as "2/6". */
  maxShowed?: number;
  size?: ButtonProps['size'];
  className?: string;
  'aria-label'?: string;
}

export function MultiSelectFilter<V extends string | number>({
  options,
  selected,
  setSelected,
  title,
  icon = <ListFilter className="size-4" />,
  maxShowed = 0,
  size = 'sm',
  className,
  'aria-label': ariaLabel = title,
}: MultiSelectFilterProps<V>) {
  const { t } = useTranslation();
  // Null and undefined both count as nothing selected.
  const chosen = new Set(selected ?? []);

  function toggle(value: V) {
    const next = new Set(chosen);
    // `delete` returns false if the value wasn't in the set, so one call both tests and removes.
    // The copy keeps `chosen` unchanged for the current rendering.
    if (!next.delete(value)) next.add(value);
    // With 3 and 5 selected, toggling 3 passes [5]. Toggling 5 after that empties the set and
    // passes `undefined`.
    setSelected(next.size ? [...next] : undefined);
  }

  const fraction = (
    <Badge variant="secondary" className={chosen.size ? 'text-green-400' : ''}>
      {t.tpl.fraction(chosen.size, options.length)}
    </Badge>
  );
  // With `maxShowed` 2, one or two selected values appear as labels in the order of `options`, and
  // three of six give the fraction. With none selected, the list of labels is empty, so the button
  // shows no summary. The default of 0 always gives the fraction, even for an empty selection.
  const summary =
    maxShowed > 0 && chosen.size <= maxShowed
      ? options
          .filter(({ value }) => chosen.has(value))
          .map(({ value, label }) => (
            <Badge key={value} variant="secondary">
              {label}
            </Badge>
          ))
      : fraction;

  return (
    <Popover modal>
      <PopoverTrigger asChild>
        <Button variant="outline" size={size} className={mergeClassNames('border-dashed', className)}>
          {icon}
          {title ?? <ScreenReaderText>{ariaLabel}</ScreenReaderText>}
          {summary}
        </Button>
      </PopoverTrigger>
      <PanelPopoverContent
        align="start"
        className="flex max-h-(--radix-popover-content-available-height) w-52 flex-col p-0"
      >
        <Command>
          <CommandInput placeholder={title} aria-label={ariaLabel} />
          <CommandList label={ariaLabel}>
            <CommandEmpty>No results found.</CommandEmpty>
            <CommandGroup>
              {options.map(({ value, label, icon: optionIcon, keywords }) => (
                <CommandItem
                  key={value}
                  value={String(value)}
                  keywords={keywords ?? (typeof label === 'string' ? [label] : undefined)}
                  aria-checked={chosen.has(value)}
                  onSelect={() => toggle(value)}
                >
                  <span
                    className={mergeClassNames(
                      'flex size-4 shrink-0 items-center justify-center rounded-sm border border-primary',
                      chosen.has(value) ? 'bg-primary text-primary-foreground' : '[&_svg]:invisible',
                    )}
                  >
                    <Check className="size-3.5" />
                  </span>
                  {optionIcon}
                  {label}
                </CommandItem>
              ))}
            </CommandGroup>
            <CommandSeparator />
            <CommandGroup forceMount className="sticky bottom-0 bg-panel">
              <CommandItem forceMount className="justify-center" onSelect={() => setSelected(undefined)}>
                {t.ui.comp.clearFilters}
              </CommandItem>
            </CommandGroup>
          </CommandList>
        </Command>
      </PanelPopoverContent>
    </Popover>
  );
}
