import { type CompositionEvent, useRef, useState } from 'react';

interface Options {
  value?: string | null;
  onValueCommit?: (text: string) => void;
}

/** The state of a search input. The search waits while the player composes a character, for example a Chinese one. */
export function useImeSearchInput(options: Options = {}) {
  const { onValueCommit } = options;
  const controlled = 'value' in options && options.value !== undefined;
  const [ownText, setOwnText] = useState('');
  const searchValue = controlled ? (options.value ?? '') : ownText;

  const composing = useRef(false);
  const [isComposing, setIsComposing] = useState(false);
  const [inputValue, setInputValue] = useState(searchValue);
  const [lastSearch, setLastSearch] = useState(searchValue);
  if (searchValue !== lastSearch && !isComposing) {
    setLastSearch(searchValue);
    setInputValue(searchValue);
  }

  function setComposing(active: boolean) {
    composing.current = active;
    setIsComposing(active);
  }

  function search(text: string) {
    setInputValue(text);
    if (!controlled) setOwnText(text);
    onValueCommit?.(text);
  }

  return {
    inputValue,
    searchValue,
    onValueChange(text: string) {
      if (composing.current) setInputValue(text);
      else search(text);
    },
    onCompositionStart: () => setComposing(true),
    onCompositionEnd(event: CompositionEvent<HTMLInputElement>) {
      setComposing(false);
      search(event.currentTarget.value);
    },
    reset(text = '') {
      setComposing(false);
      search(text);
    },
  };
}
