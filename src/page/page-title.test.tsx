// @vitest-environment jsdom
import { expect, it } from 'vitest';
import { mount } from '@/kit/testing/mount';
import { PageTitle } from './page-title';
import { NO_PAGE, PageViewContext } from './page-view';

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
