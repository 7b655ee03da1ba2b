import { useEffect, useRef, useState } from 'react';
import { displayWidth } from '@/core/texts';
import { markLineBreaks } from '@/i18n-shared/japanese-line-breaks';
import { useUiAnimation } from './use-ui-animation';

const MS_PER_CHARACTER = 20;

interface TypewriterTextProps {
  text: string;
  /** For the whole text. Default: 20 ms for each character. */
  durationMs?: number;
  /** Called when the whole text is visible. */
  onDone?: () => void;
  /** Classes of the text that hasn't appeared yet. They must not change its size. */
  restClassName?: string;
}

/** Returns how many characters are visible after each typing step. With `byWidth`, wide characters take two steps. */
function stepEnds(characters: readonly string[], byWidth: boolean) {
  return characters.flatMap((character, index) =>
    Array<number>(byWidth ? Math.min(displayWidth(character), 2) : 1).fill(index + 1),
  );
}

export function TypewriterText(props: TypewriterTextProps) {
  return <Typing key={props.text} {...props} text={markLineBreaks(props.text)} />;
}

function Typing({ text, durationMs, onDone, restClassName = 'invisible' }: TypewriterTextProps) {
  const animated = useUiAnimation();
  const [shown, setShown] = useState(0);
  const characters = [...text];
  const count = animated ? shown : characters.length;

  const done = useRef(onDone);
  useEffect(() => {
    done.current = onDone;
  });
  useEffect(() => {
    const list = [...text];
    const ends = animated ? stepEnds(list, durationMs !== undefined) : [];
    if (!ends.length) {
      done.current?.();
      return;
    }
    const pace = durationMs === undefined ? MS_PER_CHARACTER : Math.max(1, durationMs / ends.length);
    const startedAt = performance.now();
    // After a slow frame, show several steps at once.
    const timer = setInterval(() => {
      const steps = Math.min(Math.floor((performance.now() - startedAt) / pace), ends.length);
      setShown(ends[steps - 1] ?? 0);
      if (steps < ends.length) return;
      clearInterval(timer);
      done.current?.();
    }, pace);
    return () => clearInterval(timer);
  }, [text, durationMs, animated]);

  return (
    <>
      <span className="sr-only">{text}</span>
      <span aria-hidden>
        {characters.slice(0, count).join('')}
        <span className={restClassName}>{characters.slice(count).join('')}</span>
      </span>
    </>
  );
}
