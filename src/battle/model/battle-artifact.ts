import type { BattleArtifactPb } from '@/alias/battle';
import { resolve } from '@/core/container';
import { makeFieldsObservable } from '@/core/observable-fields';
import { ArtifactConfig, type ArtifactCfg } from '@/hero/artifact/tables/artifact-table';
import type { BattleParty } from '@/proto-enums';
import { AnimLayer, type AnimSubject } from './anim-layer';
import type { AnimateCard } from './card-animation';

export class BattleArtifact implements AnimSubject {
  /** `AnimSubject` requires this layer, but it stays empty: only fighters show effects on their cards. */
  readonly anim = new AnimLayer();
  readonly flip = false;
  element?: HTMLElement;
  animate?: AnimateCard;

  constructor(
    readonly party: BattleParty,
    readonly cfg: ArtifactCfg,
    public energy: number,
    readonly maxEnergy: number,
    readonly top: boolean,
  ) {
    makeFieldsObservable(this, 'energy');
  }

  /** Returns null for an unknown artifact: opponents can have a newer client. */
  static fromPb({ party, cfgId, energy, maxEnergy }: BattleArtifactPb, top = false) {
    const cfg = resolve(ArtifactConfig).tryCfg(cfgId);
    return cfg && new BattleArtifact(party!, cfg, energy ?? 0, maxEnergy ?? 0, top);
  }
}
