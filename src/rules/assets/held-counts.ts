import type { AssetType } from '@/proto-enums';

type Reader = (cfgId: number) => number | null | undefined;
const readers = new Map<AssetType, Reader>();

/** A store tells how much the player holds: of a thing by its configuration id, of an amount without one. */
export const registerHeldCount = (type: AssetType, reader: Reader) => void readers.set(type, reader);

/** 0 while the store does not exist. */
export const heldCount = (type: AssetType, cfgId = 0) => readers.get(type)?.(cfgId) ?? 0;

type Finder = (id: string) => number | null | undefined;
let findMount: Finder = () => null;

/** Which mount an owned one is; commands and results that take one away name it by its own id. */
export const registerMountCfgId = (finder: Finder) => {
  findMount = finder;
};
export const ownedMountCfgId = (id?: string | null) => (id ? (findMount(id) ?? undefined) : undefined);
