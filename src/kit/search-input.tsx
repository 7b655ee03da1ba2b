import { Search, X } from 'lucide-react';
import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from './class-names';
import { Input } from './input';
import { useImeSearchInput } from './use-ime-search-input';

interface SearchInputProps extends Omit<ComponentProps<'input'>, 'onChange' | 'value'> {
  value: string;
  onChange: (text: string) => void;
  label: string;
}

/** Calls `onChange` while the player types, except while an input method is composing a character. */
export function SearchInput({ value, onChange, label, className, ...props }: SearchInputProps) {
  const { t } = useTranslation();
  const { inputValue, onValueChange, onCompositionStart, onCompositionEnd, reset } = useImeSearchInput({
    value,
    onValueCommit: onChange,
  });
  return (
    <div className={mergeClassNames('relative', className)}>
      <Search
        aria-hidden
        className="pointer-events-none absolute start-3 top-1/2 size-4 -translate-y-1/2 text-muted-foreground"
      />
      <Input
        type="search"
        aria-label={label}
        className="ps-9 pe-10 [&::-webkit-search-cancel-button]:hidden"
        value={inputValue}
        onChange={({ target }) => onValueChange(target.value)}
        onCompositionStart={onCompositionStart}
        onCompositionEnd={onCompositionEnd}
        {...props}
      />
      {inputValue && (
        <button
          type="button"
          aria-label={t.ui.word.reset}
          className="absolute end-0 top-0 grid size-10 place-items-center"
          onClick={() => reset()}
        >
          <X aria-hidden className="size-4" />
        </button>
      )}
    </div>
  );
}
