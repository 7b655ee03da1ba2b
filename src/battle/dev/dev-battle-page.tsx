import { useState } from 'react';
import { BattleMetaCampaignPb, BattleStartRequest, BattleStartResponse } from '@/alias/battle';
import { AsyncButton } from '@/kit/async-button';
import { RsocketClient } from '@/net/rsocket-client';
import { BattleType } from '@/proto-enums';
import { resolve } from '@/shell/container';
import { PageContainer, PageContent } from '@/shell/page';
import { DEFAULT_BATTLE_OPTIONS } from '../battle-options';
import { battleStore } from '../battle-store';

/** Starts fights of any campaign stage, for whoever works on battles. Not part of the built client. */
export function DevBattlePage() {
  const [stage, setStage] = useState(() => Number(new URLSearchParams(location.search).get('stage') ?? 30));

  async function fight(campaignId: number, isNext = false): Promise<boolean> {
    const meta = BattleMetaCampaignPb.create({ type: BattleType.campaign, campaignId });
    const reply = await resolve(RsocketClient).request(
      BattleStartRequest.create({ meta }),
      BattleStartResponse,
    );
    await battleStore.run(reply?.battle, {
      ...DEFAULT_BATTLE_OPTIONS,
      isNext,
      getTitle: () => `Stage ${campaignId}`,
      hasNext: () => true,
      runNext: () => fight(campaignId + 1, true),
    });
    return Boolean(reply);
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
