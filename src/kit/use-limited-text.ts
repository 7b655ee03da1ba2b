import { type ChangeEvent, type CompositionEvent, useRef, useState } from 'react';
import { truncateToWidth } from '@/core/texts';

type Field = HTMLInputElement | HTMLTextAreaElement;

export interface LimitedTextProps<E extends Field> {
  value?: string;
  /** Maximum width in display columns: a wide character uses two. If set, each line break becomes a space. */
  maxLength?: number;
  onChange?: (event: ChangeEvent<E>) => void;
  onCompositionStart?: (event: CompositionEvent<E>) => void;
  onCompositionEnd?: (event: CompositionEvent<E>) => void;
}

/**
 * Shortens a typed text to `maxLength`, but not while an input method is composing a character: the typed letters can
 * take more space than the final character.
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
  const [lastValue, setLastValue] = useState(value);
  const [isComposing, setIsComposing] = useState(false);
  if (value !== lastValue && !isComposing) {
    setLastValue(value);
    setText(value ?? '');
  }

  function setComposing(active: boolean) {
    composing.current = active;
    setIsComposing(active);
  }

  function commit(event: ChangeEvent<E>) {
    const field = event.target;
    const cut = maxLength === undefined ? field.value : truncateToWidth(field.value, maxLength);
    if (cut !== field.value) {
      // Setting the value moves the caret to the end, so restore its position.
      const { selectionStart, value: typed } = field;
      field.value = cut;
      if (selectionStart !== null) {
        // `truncateToWidth` also removes repeated spaces, so calculate the new position of the caret.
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
        setComposing(true);
        onCompositionStart?.(event);
      },
      onCompositionEnd(event: CompositionEvent<E>) {
        setComposing(false);
        commit({ ...event, type: 'change', target: event.currentTarget } as unknown as ChangeEvent<E>);
        onCompositionEnd?.(event);
      },
    },
  };
}
