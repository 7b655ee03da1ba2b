// @vitest-environment jsdom
import { expect, it } from 'vitest';
import { mount } from '@/kit/testing/mount';
import { PageTitle } from './page-title';
import { NO_PAGE, PageViewContext } from './page-view';

// The button's `key` changes with the title, so React replaces the focused button but keeps the
// `h1` and changes only its text.
it('focuses the title again if the page replaces it together with the focused control', async () => {
  const page = (title: string) => (
    <PageViewContext value={{ ...NO_PAGE, pageEl: document.body }}>
      <PageTitle>{title}</PageTitle>
      <button key={title}>Open</button>
    </PageViewContext>
  );
  const { find, show } = await mount(page('Leaderboards'));
  find('button')!.focus();
  await show(page('Campaign'));
  expect(document.activeElement).toBe(find('h1'));
});

it('focuses the last control again when the player returns to a page, even if its title has changed', async () => {
  const app = (title: string, visible: boolean) => (
    <PageViewContext value={{ pageEl: document.body, visible }}>
      <div hidden={!visible}>
        <PageTitle>{title}</PageTitle>
        <button id="settings">Settings</button>
      </div>
      {!visible && <button id="language">Deutsch</button>}
    </PageViewContext>
  );
  const { find, show } = await mount(app('Home', true));
  find('#settings')!.focus();
  await show(app('Home', false));
  find('#language')!.focus();
  // The language button disappears and takes the focus with it. `PageTitle` first restores the
  // focus to the settings button that it remembered when the page was hidden. Only then does it
  // notice the new title, and by that time the focus is no longer missing.
  await show(app('Start', true));
  expect(document.activeElement).toBe(find('#settings'));
});
