/*
 * Opens the name dialog for renaming the player, with the rule, the price and the request that
 * belong to a rename.
 */
import { resolve } from '@/core/container';
import { currentTranslation } from '@/i18n-shared';
import { openDialog } from '@/kit/open-dialog';
import { playerNameRule } from '../name-rule';
import { PlayerService } from '../player-service';
import { PlayerConfig } from '../tables/player-config';
import { NameDialog } from './name-dialog';

export function openNameChangeDrawer() {
  // A plain function can't use the translation hook, so the texts are read once, when the dialog
  // opens.
  const { player, word } = currentTranslation.t.ui;
  openDialog(({ dismiss }) => (
    <NameDialog
      title={player.name.change}
      label={player.name.label}
      rule={playerNameRule}
      cost={resolve(PlayerConfig).cfg.changeNameCost}
      buttonLabel={word.save}
      save={(name) => PlayerService.changeName(name)}
      dismiss={dismiss}
    />
  ));
}
