/*
 * Starts a battle by hand, either by requesting a campaign stage from the server or by loading a
 * recorded battle. The query string is read once on mount and decides the source: with a `file`
 * parameter, the stage number has no effect on what is loaded. Both ways end in `battleStore.run`,
 * whose options carry the callbacks that lead on to the next stage.
 */
import { useState } from 'react';
import { BattleMetaCampaignPb, BattlePb, BattleStartRequest, BattleStartResponse } from '@/alias/battle';
import { sendRequest } from '@/core/requests';
import { AsyncButton } from '@/kit/async-button';
import { PageContainer, PageContent } from '@/page';
import { BattleType } from '@/proto-enums';
import { DEFAULT_BATTLE_OPTIONS } from '../battle-options';
import { battleStore } from '../battle-store';

async function fetchFight(campaignId: number) {
  const meta = BattleMetaCampaignPb.create({ type: BattleType.campaign, campaignId });
  const request = BattleStartRequest.create({ meta });
  return (await sendRequest(request, BattleStartResponse))?.battle;
}

/** Loads a battle record from a JSON file with the short keys of the protocol. */
async function readFight(file: string) {
  const record = BattlePb.fromAlias((await (await fetch(file)).json()) as Record<string, unknown>);
  // The start time stored in the file is replaced, so the battle counts as started now.
  if (record.meta) record.meta.startAt = Date.now();
  return record;
}

/**
 * Fights any campaign stage (`?stage=30`) or plays a record from a file (`?file=/fight.json`). Production builds don't
 * contain this page.
 */
export function DevBattlePage() {
  const [query] = useState(() => new URLSearchParams(location.search));
  // Without the parameter the field starts at 30. An empty `?stage=` gives 0, because `Number('')`
  // is 0.
  const [stage, setStage] = useState(() => Number(query.get('stage') ?? 30));

  async function fight(campaignId: number, isNext = false): Promise<boolean> {
    const file = query.get('file');
    const record = await (file ? readFight(file) : fetchFight(campaignId));
    await battleStore.run(record, {
      ...DEFAULT_BATTLE_OPTIONS,
      isNext,
      getTitle: () => file ?? `Stage ${campaignId}`,
      // A file has no successor. Stage 30 leads to 31 and so on, while the number field keeps its
      // value.
      hasNext: () => !file,
      runNext: () => fight(campaignId + 1, true),
    });
    // A missing battle is still passed to `run` and then reported as false.
    return Boolean(record);
  }

  return (
    <PageContainer>
      <PageContent columnClassName="flex flex-col items-center gap-4 pt-40">
        <input
          type="number"
          aria-label="Stage"
          value={stage}
          onChange={({ target }) => setStage(Number(target.value))}
          className="rounded bg-black/60 p-2 text-white"
        />
        <AsyncButton data-testid="dev-fight" onClick={() => fight(stage)}>
          Fight
        </AsyncButton>
      </PageContent>
    </PageContainer>
  );
}
