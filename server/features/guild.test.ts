/*
 * Takes one guild through its start: two players enter it by having its id written on their
 * profiles, and the one who asks for guild data first becomes the leader. A command then raises
 * the guild's exp, and the guild list shows the level that follows.
 */
import { expect, test } from 'vitest';
import {
  GuildDataRequest,
  type GuildDataResponse,
  GuildListByIdsRequest,
  type GuildListByIdsResponse,
} from '@/guild/messages';
import { CmdSource, CmdType, GuildPosition } from '@/proto-enums';
import { apply } from '../engine';
import { FIRST_GUILD_ID } from './guild';
import { joins, testPlayer } from '../testing';

test('the first guild waits for players; whoever comes first leads it', async () => {
  const ann = await testPlayer('Annabel');
  const bob = await joins('Robert');
  const data = ({ ask }: typeof ann) => ask<GuildDataResponse>(GuildDataRequest.create({}));
  expect((await data(ann)).guild).toBeUndefined();

  ann.player.profile.guildId = FIRST_GUILD_ID;
  const { exp } = (await data(ann)).guild!;
  // Ann's request above has already filled the empty leaderId; if Bob asked first, he would lead.
  bob.player.profile.guildId = FIRST_GUILD_ID;
  expect(await data(bob)).toMatchObject({
    guild: { leaderId: ann.player.id, memberCount: 2 },
    player: { position: GuildPosition.member },
  });
  const gain = { type: CmdType.changeGuild, exp: 1000 };
  expect(apply(bob.player, CmdSource.GM, gain).results).toMatchObject([{ exp: exp! + 1000 }]);
  const listed = await ann.ask<GuildListByIdsResponse>(
    GuildListByIdsRequest.create({ ids: [FIRST_GUILD_ID, '5'] }),
  );
  // 620 + 1000 exp gives level 11, and the unknown id '5' is left out.
  expect(listed.guilds).toMatchObject([{ level: 11 }]);
});
