/*
 * Checks how mention tokens are joined with text, restored after translation and edited at the
 * caret.
 */
import { expect, test } from 'vitest';
import * as m from './mentions';

test.each([
  [['7', '8'], '  hi ', '[at:7] [at:8] hi'],
  [[], ' hi', 'hi'],
  [['7'], '   ', '[at:7]'],
])('joins the mentions %j and the text "%s" to "%s"', (ids, text, expected) => {
  expect(m.joinMentionsAndText(ids, text)).toBe(expected);
});

// Nothing is lost in the last two cases, so the translation stays as it is, including outer
// spaces.
test.each([
  ['[at:7] hello', 'hallo', '[at:7] hallo'],
  ['[at:7] hello', '[at:7] hallo', '[at:7] hallo'],
  ['hello', ' hallo ', ' hallo '],
])('restores the mentions of "%s" in its translation "%s": "%s"', (source, translation, expected) => {
  expect(m.addMissingMentions(source, translation)).toBe(expected);
});

test.each([
  ['@', 1, { atIndex: 0, query: '' }],
  ['hi @an', 6, { atIndex: 3, query: 'an' }],
  ['hi @an', 5, { atIndex: 3, query: 'a' }],
  ['hi@an', 5, null],
  ['hi @an na', 9, null],
])('in "%s", the mention at position %i is %j', (text, caret, expected) => {
  const query = m.findMentionQuery(text, caret);
  expect(query).toEqual(expected);
  // Removing the query puts the caret where "@" was.
  if (query) expect(m.removeMentionQuery(text, query).caret).toBe(query.atIndex);
});

test('inserts a space between a word and "@"', () => {
  expect(m.insertMentionAt('hi there', 2)).toEqual({ text: 'hi @ there', caret: 4 });
  expect(m.insertMentionAt('', 0)).toEqual({ text: '@', caret: 1 });
  expect(m.stripMentionTokens('[at:7]  hi')).toBe('hi');
});
