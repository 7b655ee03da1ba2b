/*
 * Renders the fight button for the guild's current boss and works out the price of the next
 * attempt.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { beginFight } from '@/hero-screens/lineup-edit/begin-fight';
import { useTranslation } from '@/i18n-shared';
import { LineupType } from '@/proto-enums';
import { AssetList } from '@/rules/assets/asset-list';
import { BattleButton } from '@/rules/ui/battle-button';
import { guildStore } from '../../guild-store';
import { GuildConfig } from '../../tables/guild-config';
import { GuildBossService } from '../guild-boss-service';

/** Shows no price for the first attempts of the day, because they are free. */
export const GuildBossChallengeButton = observer(function GuildBossChallengeButton() {
  const { boss } = useTranslation().t.ui.guild;
  const { player, boss: currentBoss } = guildStore;
  // The number of attempts already made is the index of the next price: after 2 attempts,
  // `challengeCosts[2]` applies. Past the end of the list, `cost` is undefined, which disables the
  // button even if the empty price counts as affordable.
  const cost = resolve(GuildConfig).cfg.challengeCosts[player.challengeTimes];
  const price = new AssetList(cost);
  // `cfgId` is read when the fight begins, not when the button renders. The last callback reports
  // whether the player has lost the guild in the meantime.
  const challenge = () =>
    beginFight(
      LineupType.attack,
      (skip) => GuildBossService.attack(currentBoss.cfgId, skip),
      () => !guildStore.guild,
    );
  return (
    <BattleButton
      cost={price.cost}
      disabled={!cost || !price.enough}
      data-testid="guild-boss-challenge"
      onClick={challenge}
    >
      {boss.challenge}
    </BattleButton>
  );
});
