/*
 * Turns the translated quest texts into names, hints and dialog pages. The status selects the
 * lines of a dialog; `toEntries` splits each line into speaker and content, and `format` fills in
 * the names of the NPCs and the player and the values of the goals. A missing translation gives an
 * empty text or list instead of an error.
 */
import type { ReactNode } from 'react';
import { resolve } from '@/core/container';
import { NpcRules } from '@/hero/npc-rules';
import { type Translator, createTemplate } from '@/i18n-shared';
import type { StoryLines } from '@/i18n-shared/text-tables';
import { playerStore } from '@/player/player-store';
import { ClaimStatus } from '@/proto-enums';
import { CondHelper } from '@/rules/conditions/cond-helper';
import { StoryQuestHelper } from './story-quest-helper';
import { StoryQuestConfig } from './tables/story-quests';

/** `title` is the speaker. It's empty for narration. */
interface QuestTextEntry {
  title: ReactNode;
  content: ReactNode;
}

/**
 * The arguments of the goals come last, so they would replace a name with the same key.
 */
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
    // A plain string is narration: 'Hello' becomes ['', 'Hello'], while ['Elder', 'Hello'] has
    // Elder as its speaker. An empty title skips the formatting below.
    const [title, content] = typeof line === 'string' ? ['', line] : line;
    return { title: title && format(t, cfgId, title), content: format(t, cfgId, content) };
  });

export const getQuestName = (t: Translator, cfgId: number) =>
  format(t, cfgId, t.cfg.quest[cfgId]?.name ?? '');

/** Returns a hint where to go. Empty if the goals already say it. */
export const getQuestGuide = (t: Translator, cfgId: number) =>
  format(t, cfgId, t.cfg.quest[cfgId]?.guide ?? '');

export function getQuestTexts(t: Translator, cfgId: number, status: ClaimStatus | null): QuestTextEntry[] {
  const texts = t.cfg.quest[cfgId];
  if (status === ClaimStatus.acceptable || status === ClaimStatus.active)
    return toEntries(t, cfgId, texts?.givenTexts);
  if (status === ClaimStatus.claimable) return toEntries(t, cfgId, texts?.returnTexts);
  // Claimed, failed and unavailable quests get the guide as their single page, so the list is
  // never empty for them.
  return [{ title: '', content: getQuestGuide(t, cfgId) }];
}

/** Returns what an NPC says if the player must talk to it for an active quest. */
export function findActiveQuestTalk(t: Translator, npcCfgId: number) {
  for (const { id } of resolve(StoryQuestConfig).interactBy(npcCfgId)) {
    const talk = t.cfg.quest[id]?.talks?.[npcCfgId];
    // The first match ends the search, so the NPC talks about one quest at a time.
    if (talk?.length && StoryQuestHelper.getClaimStatus(id) === ClaimStatus.active)
      return { questCfgId: id, texts: toEntries(t, id, talk) };
  }
  return null;
}
