import type { AssetType } from '@/proto-enums';

type Reader = (cfgId: number) => number | null | undefined;
const readers = new Map<AssetType, Reader>();

/** Registers how to count an asset that the player holds. For gold, experience and similar types, `cfgId` is 0. */
export const registerHeldCount = (type: AssetType, reader: Reader) => void readers.set(type, reader);

/** Returns 0 for types that aren't registered yet. */
export const heldCount = (type: AssetType, cfgId = 0) => readers.get(type)?.(cfgId) ?? 0;

type Finder = (id: string) => number | null | undefined;
let findMount: Finder = () => null;

/** Registers how to find the `cfgId` of an owned mount, because commands that remove a mount only contain its `id`. */
export const registerMountCfgId = (finder: Finder) => {
  findMount = finder;
};
export const ownedMountCfgId = (id?: string | null) => (id ? (findMount(id) ?? undefined) : undefined);
