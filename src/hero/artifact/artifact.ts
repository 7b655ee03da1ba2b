/*
 * Holds the level and tier of one owned artifact and looks up its configuration by `cfgId`.
 * Identity is fixed, while the two numbers are observable.
 */
import { runInAction } from 'mobx';
import { resolve } from '@/core/container';
import { makeFieldsObservable } from '@/core/observable-fields';
import type { ArtifactPb } from './messages';
import { ArtifactConfig } from './tables/artifact-table';

/** An artifact that the player owns. */
export class Artifact {
  level = 1;
  tier = 0;

  constructor(
    readonly id: string,
    readonly cfgId: number,
  ) {
    makeFieldsObservable(this, 'level', 'tier');
  }

  static fromPb(record: ArtifactPb) {
    const artifact = new Artifact(record.id!, record.cfgId!);
    artifact.update(record);
    return artifact;
  }

  get cfg() {
    return resolve(ArtifactConfig).cfg(this.cfgId);
  }

  /**
   * A missing field means the default, not "unchanged": `{ level: 4 }` sets the tier to 0.
   */
  update({ level, tier }: Pick<ArtifactPb, 'level' | 'tier'>) {
    runInAction(() => {
      this.level = level ?? 1;
      this.tier = tier ?? 0;
    });
  }
}
