import { type CompositionEvent, useRef, useState } from 'react';

interface Options {
  value?: string | null;
  onValueCommit?: (text: string) => void;
}

/** The state of a search input. Doesn't search while an input method is still composing a character. */
export function useImeSearchInput(options: Options = {}) {
  const { onValueCommit } = options;
  const controlled = 'value' in options && options.value !== undefined;
  const [own, setOwn] = useState('');
  const searchValue = controlled ? (options.value ?? '') : own;

  const composing = useRef(false);
  const [held, setHeld] = useState(false);
  const [inputValue, setInputValue] = useState(searchValue);
  const [seen, setSeen] = useState(searchValue);
  if (searchValue !== seen && !held) {
    setSeen(searchValue);
    setInputValue(searchValue);
  }

  function compose(active: boolean) {
    composing.current = active;
    setHeld(active);
  }

  function take(text: string) {
    setInputValue(text);
    if (!controlled) setOwn(text);
    onValueCommit?.(text);
  }

  return {
    inputValue,
    searchValue,
    onValueChange(text: string) {
      if (composing.current) setInputValue(text);
      else take(text);
    },
    onCompositionStart: () => compose(true),
    onCompositionEnd(event: CompositionEvent<HTMLInputElement>) {
      compose(false);
      take(event.currentTarget.value);
    },
    reset(text = '') {
      compose(false);
      take(text);
    },
  };
}
