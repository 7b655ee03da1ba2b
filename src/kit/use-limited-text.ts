import { type ChangeEvent, type CompositionEvent, useRef, useState } from 'react';
import { truncateToWidth } from '@/core/texts';

type Field = HTMLInputElement | HTMLTextAreaElement;

export interface LimitedTextProps<E extends Field> {
  value?: string;
  /** In display columns: a wide character takes two. Without it a text may have several lines. */
  maxLength?: number;
  onChange?: (event: ChangeEvent<E>) => void;
  onCompositionStart?: (event: CompositionEvent<E>) => void;
  onCompositionEnd?: (event: CompositionEvent<E>) => void;
}

/**
 * Cuts what is typed to a display width, but never while an input method still composes a character: its
 * keystrokes may be wider than what comes of them.
 */
export function useLimitedText<E extends Field>({
  value,
  maxLength,
  onChange,
  onCompositionStart,
  onCompositionEnd,
}: LimitedTextProps<E>) {
  const composing = useRef(false);
  const [text, setText] = useState(value ?? '');
  const [seen, setSeen] = useState(value);
  // A text that comes from outside while a character is being composed waits until it is done.
  const [held, setHeld] = useState(false);
  if (value !== seen && !held) {
    setSeen(value);
    setText(value ?? '');
  }

  function compose(active: boolean) {
    composing.current = active;
    setHeld(active);
  }

  function commit(event: ChangeEvent<E>) {
    const field = event.target;
    const cut = maxLength === undefined ? field.value : truncateToWidth(field.value, maxLength);
    if (cut !== field.value) {
      // Writing the text moves the caret to its end; put it back where it was.
      const { selectionStart, value: typed } = field;
      field.value = cut;
      if (selectionStart !== null) {
        // Spaces before it may have become fewer.
        const caret = truncateToWidth(typed.slice(0, selectionStart), maxLength!).length;
        if (caret < cut.length) field.setSelectionRange(caret, caret);
      }
    }
    setText(cut);
    onChange?.(event);
  }

  return {
    text,
    field: {
      value: value === undefined ? undefined : text,
      onChange(event: ChangeEvent<E>) {
        if (composing.current) setText(event.target.value);
        else commit(event);
      },
      onCompositionStart(event: CompositionEvent<E>) {
        compose(true);
        onCompositionStart?.(event);
      },
      onCompositionEnd(event: CompositionEvent<E>) {
        compose(false);
        commit({ ...event, type: 'change', target: event.currentTarget } as unknown as ChangeEvent<E>);
        onCompositionEnd?.(event);
      },
    },
  };
}
