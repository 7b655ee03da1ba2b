// @vitest-environment jsdom
import { expect, test } from 'vitest';
import { keepJapanesePhrasesTogether } from './keep-phrases';

test('breaks Japanese lines only between phrases, even in texts that appear or change later', async () => {
  document.body.innerHTML = '<p>孤独のダンジョン</p><textarea>孤独のダンジョン</textarea>';
  const stop = keepJapanesePhrasesTogether('ja-JP')!;
  const [first, field] = document.body.children;
  // The markers are zero-width spaces, so make them visible for the comparison.
  const shown = () => first!.textContent!.replaceAll('\u200B', '|');
  expect(shown()).toBe('孤独の|ダンジョン');
  // Text in a field must stay unmarked, otherwise the markers would become part of its value.
  expect(field!.textContent).toBe('孤独のダンジョン');

  for (const phrases of [
    'ワールドボス',
    'ウォーリア|スキル|ダメージ',
    'グレートソード・|アーマー|ブレイカー',
    'アンデッド|パペット',
    '放置報酬と|ランクアップ',
    'パスワードは|12文字以上で|入力してください',
    '読み込み中',
    '枯れ果てた|沼が|敵を|呑み込んだ',
    'キャンペーン第50ステージを|クリア',
    'お気に入り',
    '長い|旅路に|品を|受け取って|歩み出してください。',
    '今日の|挑戦に|出る|英雄を|6体まで|選んでください。',
  ]) {
    // Changes the data of the existing text node, which the observer reports as `characterData`.
    first!.firstChild!.nodeValue = phrases.replaceAll('|', '');
    // Mutation observers run as microtasks, so waiting for one resolved promise is enough.
    await Promise.resolve();
    expect(shown()).toBe(phrases);
  }
  // Here the text arrives inside a new element, so it must be found below the added node.
  first!.innerHTML = '<b>本日の階数</b>';
  await Promise.resolve();
  expect(shown()).toBe('本日の|階数');
  stop();
});
