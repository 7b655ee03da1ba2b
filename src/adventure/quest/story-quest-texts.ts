import type { ReactNode } from 'react';
import { resolve } from '@/core/container';
import { NpcRules } from '@/hero/npc-rules';
import { type Translator, createTemplate } from '@/i18n-shared';
import type { StoryLines } from '@/i18n-shared/records';
import { playerStore } from '@/player/player-store';
import { ClaimStatus } from '@/proto-enums';
import { CondHelper } from '@/rules/conditions/cond-helper';
import { StoryQuestHelper } from './story-quest-helper';
import { StoryQuestConfig } from './tables/story-quests';

/** A line of a story; narration has no speaker. */
interface QuestTextEntry {
  title: ReactNode;
  content: ReactNode;
}

/** What the texts of a quest may name. */
function getQuestArgs(t: Translator, cfgId: number) {
  const cfg = resolve(StoryQuestConfig).tryCfg(cfgId);
  return {
    givenBy: cfg ? NpcRules.getNpcName(t, cfg.givenBy) : '',
    returnTo: cfg ? NpcRules.getNpcName(t, cfg.returnTo) : '',
    player: playerStore.name,
    ...CondHelper.getDescArgs(t, cfg?.returnCond),
  };
}

const format = (t: Translator, cfgId: number, text: string) => createTemplate(text)(getQuestArgs(t, cfgId));

const toEntries = (t: Translator, cfgId: number, lines: StoryLines = []): QuestTextEntry[] =>
  lines.map((line: string | readonly [string, string]) => {
    const [title, content] = typeof line === 'string' ? ['', line] : line;
    return { title: title && format(t, cfgId, title), content: format(t, cfgId, content) };
  });

export const getQuestName = (t: Translator, cfgId: number) =>
  format(t, cfgId, t.cfg.quest[cfgId]?.name ?? '');

/** Where to go; empty when the goals say it. */
export const getQuestGuide = (t: Translator, cfgId: number) =>
  format(t, cfgId, t.cfg.quest[cfgId]?.guide ?? '');

/** What is told of a quest at a status. */
export function getQuestTexts(t: Translator, cfgId: number, status: ClaimStatus | null): QuestTextEntry[] {
  const texts = t.cfg.quest[cfgId];
  if (status === ClaimStatus.acceptable || status === ClaimStatus.active)
    return toEntries(t, cfgId, texts?.givenTexts);
  if (status === ClaimStatus.claimable) return toEntries(t, cfgId, texts?.returnTexts);
  return [{ title: '', content: getQuestGuide(t, cfgId) }];
}

/** What a character has to say to a quest that is under way. */
export function findActiveQuestTalk(t: Translator, npcCfgId: number) {
  for (const { id } of resolve(StoryQuestConfig).interactBy(npcCfgId)) {
    const talk = t.cfg.quest[id]?.talks?.[npcCfgId];
    if (talk?.length && StoryQuestHelper.getClaimStatus(id) === ClaimStatus.active)
      return { questCfgId: id, texts: toEntries(t, id, talk) };
  }
  return null;
}
