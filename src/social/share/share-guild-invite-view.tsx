/*
 * Shows the guild of a resolved invitation and lets the player join it. The guild is built once
 * from the response and kept in state, and a refused join refreshes that same object, so the
 * drawer can show requirements that have changed since. The button needs both the server's
 * `joinable` answer and the conditions that the client checks itself.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Guild } from '@/guild/guild';
import { GuildService } from '@/guild/guild-service';
import { joinCond } from '@/guild/join-cond';
import { GuildBadgeIcon, GuildLevel, MemberCount } from '@/guild/screens/guild-facts';
import { useTranslation } from '@/i18n-shared';
import { PrimaryButton } from '@/kit/async-button';
import { DrawerActions, DrawerFooter, DrawerHeader, DrawerScroll, DrawerTitle } from '@/kit/drawer';
import { EmptyState } from '@/kit/empty-state';
import { FeatureType, GuildJoinRefusal } from '@/proto-enums';
import { conditionStore } from '@/rules/condition-store';
import { condAnd } from '@/rules/conditions';
import { FeatureGate } from '@/rules/features/feature-gate';
import { ConditionList } from '@/rules/ui/condition-list';
import { shareUnavailableText } from './share-card-facts';
import type { ShareViewProps } from './share-result';

/** Content of a drawer in which the player can join a guild. */
export const ShareGuildInviteView = observer(function ShareGuildInviteView({
  result,
  dismiss,
}: ShareViewProps) {
  const { t } = useTranslation();
  const { share, word } = t.ui;
  // The initializer runs only on the first render. Building a new `Guild` on each render would
  // drop the data loaded after a refused join and go back to the requirements in `result`.
  const [guild] = useState(() =>
    result.available && result.guild ? new Guild().update(result.guild) : null,
  );
  if (!guild)
    return (
      <>
        <DrawerHeader>
          <DrawerTitle>{share.type.guildInvite}</DrawerTitle>
        </DrawerHeader>
        <EmptyState message={shareUnavailableText(t, result.reason)} />
      </>
    );
  const guildCond = joinCond(guild);
  // Joins the gate of the guild feature with the guild's own requirement, if it has one. For a
  // player at level 40, a minimum level of 30 is met. If a refresh raises it to 50, `met` turns
  // false and the list shows what is needed.
  const cond = condAnd(FeatureGate.featureCond(FeatureType.guild), ...(guildCond ? [guildCond] : []));
  const met = conditionStore.satisfy(cond);
  // The server's refusal is shown only while `met` is true. Otherwise the list of conditions takes
  // its place, so the player sees one explanation at a time.
  const refusal = !result.joinable && share.joinReason[GuildJoinRefusal[result.joinReason!] ?? ''];
  const join = async () => {
    // After a refusal the drawer stays open and shows the refreshed guild.
    if (await GuildService.joinOrRefresh(guild)) dismiss();
  };
  return (
    <>
      <DrawerHeader>
        <DrawerTitle>
          <bdi>{guild.name}</bdi>
        </DrawerTitle>
      </DrawerHeader>
      <DrawerScroll>
        <div className="flex items-center justify-center gap-5 py-4">
          <GuildBadgeIcon badge={guild.badge} className="size-20" />
          <div className="flex flex-col gap-1">
            <span className="font-semibold">
              <GuildLevel guild={guild} />
            </span>
            <MemberCount count={guild.memberCount} limit={guild.memberLimit} />
          </div>
        </div>
      </DrawerScroll>
      <DrawerFooter className="flex flex-col items-center gap-3 pt-2">
        {met ? refusal && <p className="text-sm text-red-400">{refusal}</p> : <ConditionList cond={cond} />}
        <DrawerActions>
          <PrimaryButton disabled={!result.joinable || !met} onClick={join}>
            {word.join}
          </PrimaryButton>
        </DrawerActions>
      </DrawerFooter>
    </>
  );
});
