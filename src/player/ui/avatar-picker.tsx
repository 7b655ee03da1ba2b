/*
 * Opens a dialog with hero portraits to choose from and passes the chosen id to a callback. The
 * dialog syncs the codex first and has no list until that sync has ended. It then builds the list
 * from the default ids and the codex.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { heroCodexStore } from '@/hero/codex/hero-codex-store';
import { HeroConfigService } from '@/hero/tables/hero-config';
import type { Dismiss } from '@/kit/dialog-manager';
import { openDialog } from '@/kit/open-dialog';
import { useLoad } from '@/page/content-placeholder';
import { PlayerConfig } from '../tables/player-config';
import { AvatarDialog } from './avatar-dialog';

/** The default portraits and those of all heroes that the player has ever owned. */
function ownAvatarIds() {
  const heroes = resolve(HeroConfigService);
  // The set drops an id that both sources contain. An id without a hero row becomes an empty
  // array, which flatMap removes.
  return [...new Set([...resolve(PlayerConfig).cfg.avatarIds, ...heroCodexStore.cfgIds])]
    .flatMap((id) => heroes.tryCfg(id) ?? [])
    .sort((a, b) => b.star - a.star || b.faction - a.faction || b.id - a.id)
    .map(({ id }) => id);
}

interface AvatarPickerProps {
  onSelect: (avatarId: number) => void;
  dismiss: Dismiss;
}

const AvatarPickerDialog = observer(function AvatarPickerDialog(props: AvatarPickerProps) {
  const { failed } = useLoad(() => heroCodexStore.syncData());
  // After a failed sync, the default portraits and the ids that the codex already holds are still
  // on offer.
  return <AvatarDialog avatarIds={heroCodexStore.loaded || failed ? ownAvatarIds() : null} {...props} />;
});

export const openAvatarPickerDialog = (onSelect: AvatarPickerProps['onSelect']) =>
  openDialog(({ dismiss }) => <AvatarPickerDialog onSelect={onSelect} dismiss={dismiss} />);
