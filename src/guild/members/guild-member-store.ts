/*
 * Holds the members of the player's guild and lets other code look them up or adjust them locally.
 * A fetch replaces the whole list, while `setPosition` and `remove` derive a new list from the
 * current one. All of these go through `setMembers`, and a change of guild empties the list before
 * it is invalidated.
 */
import { runInAction } from 'mobx';
import { FeatureModule } from '@/core/feature-module';
import { makeFieldsObservable } from '@/core/observable-fields';
import { registerStore } from '@/core/store-tiers';
import { GuildPosition } from '@/proto-enums';
import { currentGuildId, subscribeToGuildChanges } from '../guild-changes';
import { guildStore } from '../guild-store';
import { type GuildMemberPb, GuildMembersRequest, GuildMembersResponse } from '../messages';

export interface GuildMember {
  readonly playerId: string;
  readonly position: GuildPosition;
  readonly contribution: number;
  readonly joinedAt: number;
}

/**
 * Fills in absent fields, so that readers needn't handle null. A member without a position counts
 * as an ordinary member. `combatPower` isn't taken over.
 */
const memberOf = ({ playerId, position, contribution, joinedAt }: GuildMemberPb): GuildMember => ({
  playerId: playerId ?? '',
  position: position ?? GuildPosition.member,
  contribution: contribution ?? 0,
  joinedAt: joinedAt ?? 0,
});

export class GuildMemberStore extends FeatureModule {
  members: readonly GuildMember[] = [];

  constructor() {
    super({ eager: false });
    makeFieldsObservable(this, 'members');
  }

  protected override onInitialize() {
    return subscribeToGuildChanges({
      onOutdated: () => this.replay.reset(),
      onGuildIdChanged: () => {
        this.setMembers([]);
        this.invalidate();
      },
    });
  }

  protected override async onFetchData() {
    // Remembered for the comparison after the request. Without a guild, nothing is requested.
    const guildId = await currentGuildId();
    if (!guildId) return;
    const { members } = await this.sendRequest(GuildMembersRequest.create({}), GuildMembersResponse);
    // The player might have left the guild during the request.
    if (guildId === guildStore.guildId) this.setMembers((members ?? []).map(memberOf));
  }

  protected override onDispose() {
    this.setMembers([]);
  }

  get leader() {
    // Null if no member in the list is the leader, which includes an empty list.
    return this.members.find(({ position }) => position === GuildPosition.leader) ?? null;
  }

  find(playerId: string) {
    return this.members.find((member) => member.playerId === playerId) ?? null;
  }

  private setMembers(members: readonly GuildMember[]) {
    runInAction(() => (this.members = members));
  }

  setPosition(playerId: string, position: GuildPosition) {
    // Copies the changed member instead of writing to it, because the entries are read-only. An
    // unknown id changes no entry. A transfer of leadership takes two calls, one for each member.
    this.setMembers(
      this.members.map((member) => (member.playerId === playerId ? { ...member, position } : member)),
    );
  }

  remove(playerId: string) {
    this.setMembers(this.members.filter((member) => member.playerId !== playerId));
  }
}

export const guildMemberStore = registerStore('guildMemberStore', new GuildMemberStore());
