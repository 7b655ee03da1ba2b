/*
 * Lets the character ride, dismount, delete or sell an owned mount. The character stores only the
 * id of the mount it rides, so deleting and selling both go through a check that refuses that
 * mount. Otherwise the character could keep an id that no longer exists.
 */
import { resolve } from '@/core/container';
import { ownEntry } from '@/core/own-entry';
import * as m from '@/inventory/mount/messages';
import { MountConfig } from '@/inventory/mount/tables/mount-config';
import { CmdSource, CmdType, ErrorCode } from '@/proto-enums';
import { cmdGold } from '@/rules/commands';
import { requireValidCount } from '../../rules/amounts';
import { apply } from '../../rules/engine';
import { mounts } from '../../rules/owned';
import { route } from '../../wire/routes';
import { refuse } from '../../world/refusal';
import type { Player } from '../../world/world';
import { character } from '../player/character';

const ownMount = (player: Player, id?: string | null) =>
  ownEntry(mounts(player), id) ?? refuse(ErrorCode.MOUNT_NOT_FOUND);

route(m.MountSelectRequest, (player, { id }) => {
  character(player).mount = ownMount(player, id).id;
  return m.MountSelectResponse.create({ id });
});
route(m.MountDeselectRequest, (player, { id }) => {
  // The ridden mount is cleared only if it is the one named in the request. Naming another owned
  // mount changes nothing.
  if (character(player).mount === ownMount(player, id).id) character(player).mount = '';
});

function requireAvailableMount(player: Player, mount: ReturnType<typeof ownMount>) {
  return character(player).mount === mount.id ? refuse(ErrorCode.BAD_REQUEST) : mount;
}
const cmdDeleteMount = (id: string) => ({ type: CmdType.delMountById, id });

route(m.MountDeleteRequest, (player, { id }) => {
  const mount = requireAvailableMount(player, ownMount(player, id));
  return m.MountDeleteResponse.create({
    results: apply(player, CmdSource.MOUNT_DELETE, cmdDeleteMount(mount.id)),
  });
});

/** Mounts of the same kind can only be sold together. */
route(m.MountSellRequest, (player, { cfgId, count }) => {
  const owned = Object.values(mounts(player)).find((mount) => mount.cfgId === cfgId);
  const mount = requireAvailableMount(player, owned ?? refuse(ErrorCode.MOUNT_NOT_FOUND));
  // The count must match the whole stack, because the delete command removes the mount's entry
  // with its full count. A stack of 3 can be sold as 3, but not as 2.
  if (requireValidCount(count) !== mount.count) return refuse(ErrorCode.MOUNT_NOT_FOUND);
  const gold = cmdGold(resolve(MountConfig).cfg(cfgId!).price * mount.count);
  return m.MountSellResponse.create({
    results: apply(player, CmdSource.MOUNT_DELETE, cmdDeleteMount(mount.id), gold),
  });
});
