/*
 * Shows numeric options as a grid of buttons and highlights the chosen one. It keeps no state: a
 * click only reports the option, and the highlight moves when the caller passes a new `chosen`.
 */
import { Button } from '@/kit/button';

interface ChoiceGridProps<T> {
  options: readonly T[];
  chosen?: T | null;
  name: (option: T) => string;
  onChoose: (option: T) => void;
}

/**
 * Three options share one row. Other counts use two columns, so five options make rows of 2, 2 and
 * 1. The option is also the React key, so options must not repeat.
 */
export const ChoiceGrid = <T extends number>({ options, chosen, name, onChoose }: ChoiceGridProps<T>) => (
  <div className={`grid gap-3 ${options.length === 3 ? 'grid-cols-3' : 'grid-cols-2'}`}>
    {options.map((option) => (
      <Button
        key={option}
        variant={option === chosen ? 'default' : 'outline'}
        aria-pressed={option === chosen}
        className="px-2"
        onClick={() => onChoose(option)}
      >
        {name(option)}
      </Button>
    ))}
  </div>
);
