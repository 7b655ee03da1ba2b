/** A page with only the client's libraries. The benchmark compares its start with the client's start. */
import '../../src/shell/start/react-first';
import { cva } from 'class-variance-authority';
import { IntlMessageFormat } from 'intl-messageformat';
import { House, Users } from 'lucide-react';
import { observable, runInAction } from 'mobx';
import { observer } from 'mobx-react-lite';
import { Checkbox, Popover, Tabs } from 'radix-ui';
import { createRoot } from 'react-dom/client';
import { BrowserRouter, Route, Routes } from 'react-router-dom';
import { Toaster } from 'sonner';
import { twMerge } from 'tailwind-merge';
import './bare-page.css';

const selected = observable.box('home');
const tabStyle = cva('rounded-md px-4 py-2', {
  variants: { active: { true: 'bg-green-700', false: 'bg-stone-700' } },
});
const visitCount = new IntlMessageFormat('{count, plural, one {# visit} other {# visits}}', 'en-US');

const TabPage = observer(function TabPage() {
  const tab = (name: string, Icon: typeof House) => (
    <Tabs.Trigger
      value={name}
      className={twMerge(tabStyle({ active: selected.get() === name }), 'px-3 text-white')}
    >
      <Icon className="size-4" /> {name}
    </Tabs.Trigger>
  );
  return (
    <Tabs.Root value={selected.get()} onValueChange={(next) => runInAction(() => selected.set(next))}>
      <Tabs.Content value="home">{visitCount.format({ count: 1 }) as string}</Tabs.Content>
      <Tabs.Content value="social">
        <Checkbox.Root>
          <Checkbox.Indicator />
        </Checkbox.Root>
        <Popover.Root>
          <Popover.Trigger>More</Popover.Trigger>
        </Popover.Root>
      </Tabs.Content>
      <Tabs.List className="fixed inset-x-0 bottom-0 flex gap-2">
        {tab('home', House)}
        {tab('social', Users)}
      </Tabs.List>
    </Tabs.Root>
  );
});

createRoot(document.getElementById('root')!).render(
  <BrowserRouter>
    <Routes>
      <Route path="*" element={<TabPage />} />
    </Routes>
    <Toaster />
  </BrowserRouter>,
);
