/*
 * Builds one tab for each configured artifact, with the config id as the tab id, and the style
 * that goes with these icon tabs.
 */
import { observer } from 'mobx-react-lite';
import { resolve } from '@/core/container';
import { mergeClassNames } from '@/kit/class-names';
import { Icon } from '@/kit/icon';
import type { TabDef } from '@/page/tabs-store';
import { artifactStore } from '../artifact-store';
import { type ArtifactCfg, ArtifactConfig } from '../tables/artifact-table';
import { artifactName } from './artifact-summary';

/**
 * Its own observer, so that an icon can lose its gray when the player gets the artifact, without
 * building the tabs again.
 */
export const ArtifactTabIcon = observer(({ cfg }: { cfg: ArtifactCfg }) => (
  <Icon
    icon={cfg.icon}
    className={mergeClassNames('size-10', !artifactStore.findByCfgId(cfg.id) && 'grayscale')}
  />
));

export const buildArtifactTabs = (withAttention: boolean): TabDef[] =>
  resolve(ArtifactConfig).cfgs.map((cfg) => ({
    tab: cfg.id,
    // The icon has no visible label, so screen readers get the name.
    render: (t) => (
      <>
        <ArtifactTabIcon cfg={cfg} />
        <span className="sr-only">{artifactName(t, cfg.id)}</span>
      </>
    ),
    // Evaluated at each call. Without `withAttention` the store isn't asked at all.
    attention: () => withAttention && artifactStore.tabAttention(cfg.id),
  }));

export const ARTIFACT_TAB_STYLE = {
  align: 'center',
  triggerVariant: 'ghost',
  triggerClass: 'size-14 p-1 border border-amber-500/30 data-[state=active]:border-amber-500',
} as const;
