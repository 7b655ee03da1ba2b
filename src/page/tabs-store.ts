import { runInAction } from 'mobx';
import type { ReactNode } from 'react';
import { playSound, SoundId } from '@/audio';
import type { NavigateOptions } from '@/core/event-bus';
import { navigateTo } from '@/core/navigation';
import { makeFieldsObservable } from '@/core/observable-fields';
import type { Translator } from '@/i18n-shared';

export interface TabDef {
  tab: string | number;
  render(t: Translator, active: boolean): ReactNode;
  /** Whether the tab shows a red dot. */
  attention?(attentionKey?: string): boolean;
  attentionKey?: string;
  /** Whether the tab shows a badge of the onboarding guide. */
  guidedAttention?(currentTab: string): boolean;
  triggerClass?: string;
}

export interface TabsOptions {
  defs?: readonly TabDef[];
  /** The path of the page with the tabs. Panes and dialogs have none: their tabs aren't part of the URL. */
  identity?: string;
  defaultTab?: string | number;
  /** The URL parameter that contains the selected tab. Default: "tab". */
  queryName?: string;
}

const browserLocation = () => globalThis.location ?? { pathname: '', search: '' };

let count = 0;

/** The selected tab of a page, pane or dialog. */
export class TabsStore {
  /** The HTML id of the element with the content of the selected tab. */
  readonly id = `tabs-${++count}`;
  defaultTab = '';
  tab = '';
  identity: string;
  search = '';
  defs: readonly TabDef[] = [];
  queryName = 'tab';
  /** Whether the page is visible. */
  viewEntered = false;
  /** The last scroll position of each tab, in pixels. */
  readonly scrollPositions = new Map<string, number>();

  constructor({ defs, identity = '', ...options }: TabsOptions = {}) {
    this.identity = identity;
    makeFieldsObservable(this, 'defaultTab', 'tab', 'identity', 'search', 'defs', 'queryName', 'viewEntered');
    this.initialize(defs, options);
  }

  initialize(
    defs: readonly TabDef[] = [],
    {
      defaultTab = defs[0]?.tab ?? '',
      queryName = 'tab',
    }: Pick<TabsOptions, 'defaultTab' | 'queryName'> = {},
  ) {
    runInAction(() => {
      this.defaultTab = String(defaultTab);
      this.queryName = queryName;
      this.tab = this.defaultTab;
      this.defs = defs;
      this.onLocationChanged();
    });
  }

  onLocationChanged() {
    const { pathname, search } = browserLocation();
    if (this.identity !== pathname) return;
    runInAction(() => {
      this.search = search;
      this.tab = new URLSearchParams(search).get(this.queryName) || this.defaultTab || this.tab;
    });
  }

  /** Selects the tab in the URL, or the default tab if the URL contains an unknown one. */
  followLocation() {
    runInAction(() => {
      this.onLocationChanged();
      if (this.defs.length && !this.defs.some(({ tab }) => this.isActive(tab))) this.tab = this.defaultTab;
    });
  }

  /** Selects a tab. Keeps the other query parameters and adds no entry to the browser history. */
  async changeTab(tab: string | number, options?: NavigateOptions) {
    const { pathname, search } = browserLocation();
    if (this.identity === pathname) {
      const query = { ...Object.fromEntries(new URLSearchParams(search)), [this.queryName]: String(tab) };
      await navigateTo(this.identity, { ...options, ...query, action: 'replace' });
    }
    runInAction(() => (this.tab = String(tab)));
    playSound(SoundId.effClickTab);
  }

  setViewEntered(entered: boolean) {
    runInAction(() => (this.viewEntered = entered));
  }

  getString(key: string) {
    return new URLSearchParams(this.search).get(key) ?? '';
  }

  getNumber(key: string) {
    return Number(this.getString(key) || '0');
  }

  isActive(...tabs: (string | number)[]) {
    return tabs.some((tab) => String(tab) === this.tab);
  }

  isPath(path: string) {
    return this.identity === path;
  }

  /** Whether this tab is hidden. Without an argument: whether the page is hidden. */
  isHidden(tab?: string | number) {
    if (tab !== undefined && !this.isActive(tab)) return true;
    return this.identity !== '' && !this.viewEntered && this.identity !== browserLocation().pathname;
  }
}

export const renderTabContent = (defs: readonly TabDef[], tab: string | number, t: Translator) =>
  defs.find((def) => String(def.tab) === String(tab))?.render(t, true);
