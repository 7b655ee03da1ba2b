/*
 * Lets the player pick a trinket from the bag for a hero or for the character, best one first.
 */
import type { Hero } from '@/hero/hero';
import { openAssetPicker } from '../../ui/asset-picker';
import { TrinketHelper } from '../trinket-helper';
import { TrinketService } from '../trinket-service';
import { trinketStore } from '../trinket-store';
import { TrinketCell } from './trinket-cell';

const openTrinketSelect = (equip: (cfgId: number) => Promise<boolean>) =>
  openAssetPicker({
    title: (t) => t.ui.trinket.select,
    empty: (t) => t.ui.bag.empty.trinket,
    // `toSorted` returns a copy, so the store's own order stays untouched during rendering.
    assets: () => trinketStore.records.toSorted(TrinketHelper.sorter),
    keyOf: ({ cfgId }) => cfgId,
    // The cell's default click would open the detail dialog, so it is replaced by the pick.
    renderAsset: (trinket, pick) => <TrinketCell data={trinket} hideCount onClick={() => pick(trinket)} />,
    onPick: ({ cfgId }) => equip(cfgId),
  });

export const openHeroTrinketSelect = (hero: Hero) =>
  openTrinketSelect((cfgId) => TrinketService.equip(hero, cfgId));
export const openCharacterTrinketSelect = () => openTrinketSelect(TrinketService.equipOnCharacter);
