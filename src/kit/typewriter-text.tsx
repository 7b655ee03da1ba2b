import { useEffect, useRef, useState } from 'react';
import { displayWidth } from '@/core/texts';
import { markLineBreaks } from '@/i18n-shared/japanese-line-breaks';
import { useUiAnimation } from './use-ui-animation';

const CHARACTER_MS = 20;

interface TypewriterTextProps {
  text: string;
  /** For the whole text; without it every character takes the same time. */
  durationMs?: number;
  /** Called once the whole text shows. */
  onDone?: () => void;
  /** Of what is still to come. It keeps its place, so that nothing moves while the text appears. */
  restClassName?: string;
}

/** The end of each step in the text: one character, or one display column when the whole takes a set time. */
function stepEnds(characters: readonly string[], byWidth: boolean) {
  return characters.flatMap((character, index) =>
    Array<number>(byWidth ? Math.min(displayWidth(character), 2) : 1).fill(index + 1),
  );
}

/** A text that appears piece by piece. Only the whole tells where Japanese lines may end. */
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
    const pace = durationMs === undefined ? CHARACTER_MS : Math.max(1, durationMs / ends.length);
    const startedAt = performance.now();
    // A slow frame shows several steps at once, so that the text is never late.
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
