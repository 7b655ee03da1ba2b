/*
 * Searches the wiki with Fuse.js, in the player's language. `updateKeyword` stores the keyword
 * and, if the language has changed, turns the source table into translated entries and a new
 * index. `filtered` then ranks the matches and removes NPC tiles that aren't available now. The
 * presence of NPCs is checked on reading and isn't part of the index, because it can change while
 * the language stays the same.
 */
import Fuse, { type FuseResult } from 'fuse.js';
import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { makeFieldsObservable } from '@/core/observable-fields';
import { NpcRules } from '@/hero/npc-rules';
import { type Translator, currentTranslation } from '@/i18n-shared';
import { ItemHelper } from '@/inventory/item/item-helper';
import { conditionStore } from '@/rules/condition-store';
import {
  type ItemSourceRow,
  ItemSourceType,
  TravelTargetType,
  itemSourceTable,
} from '@/rules/obtain/item-sources';
import { MapIds } from '../map/map-ids';
import { NpcConfigService } from '../npc/npc-table';

/** `name` and `searchText` are in the player's language. */
export type WikiEntry = ItemSourceRow & { name: string; searchText: string };

/**
 * The map name comes first, so sorting by this text groups the tiles of one map.
 */
const tileText = (t: Translator, tileId: number) =>
  `${MapIds.getMapName(t, MapIds.toRegionCfgId(tileId))} ${MapIds.getTileName(t, tileId)}`;

/**
 * `searchText` holds the related names, so an entry is also found through them: an item through
 * the NPC that offers it, an NPC through its places, a map through the ways to reach it.
 */
function toEntry(row: ItemSourceRow, t: Translator): WikiEntry {
  switch (row.type) {
    case ItemSourceType.item: {
      const sources = row.sources.map(
        ({ npcId, type }) => `${NpcRules.getNpcName(t, npcId)} ${t.enum.menuType[type]}`,
      );
      return { ...row, name: ItemHelper.getName(t, row.cfgId), searchText: sources.join(' ') };
    }
    case ItemSourceType.npc: {
      // Sort by name, because "Golden Beach 4" has a higher id than "Golden Beach 12".
      const tileIds = row.tileIds.toSorted((a, b) =>
        tileText(t, a).localeCompare(tileText(t, b), undefined, { numeric: true }),
      );
      const places = tileIds.map((tileId) => tileText(t, tileId));
      return { ...row, tileIds, name: NpcRules.getNpcName(t, row.cfgId), searchText: places.join(' ') };
    }
    case ItemSourceType.map: {
      const ways = row.travels.map((travel) =>
        travel.type === TravelTargetType.npc
          ? NpcRules.getNpcName(t, travel.npcId)
          : tileText(t, travel.tileId),
      );
      return { ...row, name: MapIds.getMapName(t, row.mapId), searchText: ways.join(' ') };
    }
  }
}

/**
 * Relies on `includeMatches` in the options of the index. Without it `matches` is undefined, no
 * result counts as a name match, and only the score decides the order.
 */
const matchesName = ({ matches }: FuseResult<WikiEntry>) => !!matches?.some(({ key }) => key === 'name');

/** Entries with a matching name come before entries that only mention the keyword. */
const compareResults = (a: FuseResult<WikiEntry>, b: FuseResult<WikiEntry>) =>
  Number(matchesName(b)) - Number(matchesName(a)) || (a.score ?? 0) - (b.score ?? 0);

/** Removes the tiles where the NPC isn't present now. Removes the whole entry if no tiles are left. */
function withVisibleTiles(entry: WikiEntry): WikiEntry[] {
  // Items and maps pass through unchanged.
  if (entry.type !== ItemSourceType.npc) return [entry];
  const present = new Set(
    resolve(NpcConfigService)
      .cfgs(entry.cfgId)
      .filter(({ cond }) => conditionStore.satisfy(cond))
      .map(({ tileId }) => tileId),
  );
  const tileIds = entry.tileIds.filter((tileId) => present.has(tileId));
  // Returns a copy, so the entry in the index keeps all its tiles and they can appear again later.
  return tileIds.length ? [{ ...entry, tileIds }] : [];
}

export class WikiSearchStore {
  keyword = '';
  /**
   * Null until the first call of `updateKeyword`. `locale` is the language that the entries and
   * the index were built in.
   */
  private index: { locale: string; entries: readonly WikiEntry[]; fuse: Fuse<WikiEntry> } | null = null;

  constructor() {
    makeFieldsObservable(this, 'keyword', 'index');
  }

  updateKeyword(keyword: string) {
    const { locale, t } = currentTranslation;
    // One action for both fields, so observers don't see a new keyword together with an index in
    // the old language.
    runInAction(() => {
      this.keyword = keyword;
      // Leaves only the callback, with the keyword already stored. Typing therefore doesn't
      // translate the whole table again.
      if (this.index?.locale === locale) return;
      const entries = itemSourceTable().map((row) => toEntry(row, t));
      const fuse = new Fuse(entries, {
        keys: [
          { name: 'name', weight: 2 },
          { name: 'searchText', weight: 1 },
        ],
        threshold: 0.35,
        ignoreLocation: true,
        includeMatches: true,
        includeScore: true,
      });
      this.index = { locale, entries, fuse };
    });
  }

  /** Returns the search results, or all entries if there is no keyword. */
  get filtered(): readonly WikiEntry[] {
    const { keyword, index } = this;
    if (!index) return [];
    // Fuse returns a new array, so sorting it in place is fine. A lower score is a better match,
    // but the name counts first: a name match with 0.3 comes before a mention with 0.01.
    const found = keyword
      ? index.fuse
          .search(keyword)
          .sort(compareResults)
          .map(({ item }) => item)
      : index.entries;
    // Each entry gives an array of one or none, and `flatMap` joins them without gaps.
    return found.flatMap(withVisibleTiles);
  }
}

export const wikiSearchStore = new WikiSearchStore();
