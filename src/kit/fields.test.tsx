// @vitest-environment jsdom
import { useState } from 'react';
import { expect, test, vi } from 'vitest';
import { Input } from './input';
import { InputOTP } from './input-otp';
import { convertTypedDigitsToLatin } from './latin-digits';
import { SliderWithInput } from './slider-with-input';
import { mount, settle, type } from './testing/mount';
import { TextInput } from './text-input';

/**
 * The event must bubble, because React listens at the root of the tree and not on the field
 * itself.
 */
const send = (field: HTMLInputElement, event: string) =>
  settle(() => field.dispatchEvent(new CompositionEvent(event, { bubbles: true })));

/**
 * Feeds each reported value back into the field, as a real form does, so the tests see both the
 * displayed text and what `onName` received.
 */
function Name({ onName }: { onName: (name: string) => void }) {
  const [name, setName] = useState('');
  const change = (value: string) => {
    setName(value);
    onName(value);
  };
  return <TextInput maxLength={16} value={name} onChange={({ target }) => change(target.value)} />;
}

// A wide character counts as two. Nine of them would be 18, so eight remain (16/16). Seven and an
// "a" make 15, and one more would make 17, so it is dropped although one place is still free.
test.each([
  ['a text of 17 letters', 'abcdefghijklmnopq', 'abcdefghijklmnop', '16/16'],
  ['a text of 9 wide characters', '龍龍龍龍龍龍龍龍龍', '龍龍龍龍龍龍龍龍', '16/16'],
  ['a text whose last character is too wide', '龍龍龍龍龍龍龍a龍', '龍龍龍龍龍龍龍a', '15/16'],
  ['repeated spaces', 'a   b', 'a b', '3/16'],
])('shortens %s', async (_, typed, kept, count) => {
  const onName = vi.fn();
  const { find } = await mount(<Name onName={onName} />);
  const field = find<HTMLInputElement>('input')!;
  await type(field, typed);
  expect([field.value, onName.mock.lastCall?.[0]]).toEqual([kept, kept]);
  expect(find('[data-testid=input-width-count]')!.textContent).toBe(count);
});

// The caret is after the second space, at 5. Removing one space before it must move it to 4, not
// to the end of the text.
test('removes a second space between two words, but keeps the caret between them', async () => {
  const { find } = await mount(<Name onName={() => {}} />);
  const field = find<HTMLInputElement>('input')!;
  await type(field, 'one two');
  await type(field, 'one  two', 'one  '.length);
  expect([field.value, field.selectionStart]).toEqual(['one two', 'one '.length]);
});

// Eight wide characters and "long" have a width of 20, over the limit of 16. Shortening during
// composition would disturb the input method, so the text stays whole until `compositionend`,
// which then causes exactly one report.
test('neither shortens nor reports the text while a character is being composed', async () => {
  const onName = vi.fn();
  const { find } = await mount(<Name onName={onName} />);
  const field = find<HTMLInputElement>('input')!;
  await send(field, 'compositionstart');
  await type(field, '龍龍龍龍龍龍龍龍long');
  expect([field.value, onName.mock.calls.length]).toEqual(['龍龍龍龍龍龍龍龍long', 0]);
  await send(field, 'compositionend');
  expect([field.value, onName.mock.calls]).toEqual(['龍龍龍龍龍龍龍龍', [['龍龍龍龍龍龍龍龍']]]);
});

test('number fields ignore letters, points and commas: "10.000" and "10,000" can mean 10000', async () => {
  const { find } = await mount(<Input type="number" />);
  // `dispatchEvent` returns false if a handler called `preventDefault`, which requires a
  // cancelable event. The carriage return must pass, since it stands for the Enter key.
  const isIgnored = (character: string) => {
    const charCode = character.charCodeAt(0);
    const press = new KeyboardEvent('keypress', {
      charCode,
      which: charCode,
      bubbles: true,
      cancelable: true,
    });
    return !find('input')!.dispatchEvent(press);
  };
  expect(['1', '٣', '-', '\r'].map(isIgnored)).toEqual([false, false, false, false]);
  expect(['.', ',', 'a'].map(isIgnored)).toEqual([true, true, true]);
});

// Called once, before the cases below dispatch their `beforeinput` events.
convertTypedDigitsToLatin();
test.each([
  ['٣', '3'],
  ['10,000', '10000'],
  ['10 000 gold', '10000'],
])('inserts the typed or pasted number %s as %s', async (data, inserted) => {
  const { find } = await mount(<Input inputMode="numeric" />);
  // jsdom doesn't support these two.
  const insert = (document.execCommand = vi.fn());
  const field = Object.assign(find('input')!, { inputMode: 'numeric' });
  field.dispatchEvent(new InputEvent('beforeinput', { data, bubbles: true, cancelable: true }));
  // The replacement text is inserted by a command instead of by the event, so the mock shows what
  // would reach the field.
  expect(insert).toHaveBeenLastCalledWith('insertText', false, inserted);
});

// Without a value, the field starts at the maximum, 10. Clearing it after typing 4 reports nothing
// and leaves the slider at 4.
test('keeps a number within its limits and ignores an empty input', async () => {
  const onValueChange = vi.fn();
  const { find } = await mount(<SliderWithInput min={1} max={10} onValueChange={onValueChange} />);
  const field = find<HTMLInputElement>('input[type=number]')!;
  const slider = () => find('[role=slider]')!.ariaValueNow;
  expect([field.value, slider()]).toEqual(['10', '10']);

  await type(field, '4');
  await type(field, '');
  expect([field.value, slider(), onValueChange.mock.calls]).toEqual(['', '4', [[4]]]);
  // React's `onBlur` listens for `focusout`, because `blur` doesn't bubble. Leaving the empty
  // field restores the last number.
  await settle(() => field.dispatchEvent(new FocusEvent('focusout', { bubbles: true })));
  expect(field.value).toBe('4');

  await type(field, '25');
  expect([field.value, slider(), onValueChange.mock.lastCall]).toEqual(['10', '10', [10]]);
});

// If both limits are equal, the slider shows a range from 0 to 1 instead, with the thumb at the
// end that matches the value.
test.each([
  [0, 0, '0'],
  [1, 1, '1'],
])('a slider from %d to %d is disabled', async (min, max, at) => {
  const { find } = await mount(<SliderWithInput min={min} max={max} onValueChange={() => {}} />);
  const { ariaValueNow, ariaValueMin, ariaValueMax, dataset } = find('[role=slider]')!;
  expect([ariaValueMin, ariaValueMax, ariaValueNow]).toEqual(['0', '1', at]);
  // An empty string means that the attribute is present; without it, the value would be undefined.
  expect(dataset.disabled).toBe('');
});

/**
 * Starts with a full code, so a paste that only filled free places would change nothing.
 */
function Code() {
  const [code, setCode] = useState('123456');
  return <InputOTP maxLength={6} value={code} onChange={setCode} render={() => null} />;
}

test('pasting a text replaces the code with the digits of the text', async () => {
  const { find } = await mount(<Code />);
  const field = find<HTMLInputElement>('input')!;
  // A plain event with an added `clipboardData` takes the place of a real paste. The letters,
  // colon and spaces of its text must all be dropped.
  const paste = new Event('paste', { bubbles: true, cancelable: true });
  Object.assign(paste, { clipboardData: { getData: () => 'Your code: 654 321' } });
  await settle(() => field.dispatchEvent(paste));
  expect(field.value).toBe('654321');
});
