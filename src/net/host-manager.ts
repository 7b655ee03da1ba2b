import { reaction, runInAction } from 'mobx';
import { EnvConfig, type HostNode } from '@/core/env-config';
import { makeFieldsObservable } from '@/core/observable-fields';
import { Replay } from '@/core/replay';
import { authState } from './auth-state';
import { maintenancePoller } from './maintenance-poller';
import { httpUrl, raceFastestUrl, wsUrl } from './ping';

const URL_CACHE_MS = 60_000;

/** Selects the server: a random node before sign-in, then the node in the access token. */
export class HostManager {
  nodeId = 0;
  host: HostNode;
  /** Caches the fastest URL of the selected node. Selecting another node starts a new search. */
  private readonly fastestUrl = new Replay<string>().setDuration(URL_CACHE_MS);
  readonly dispose: () => void;

  constructor(private readonly nodes: readonly HostNode[] = EnvConfig.hosts) {
    this.host = randomHost(nodes);
    makeFieldsObservable(this, 'host');
    if (authState.nodeId) this.setNodeId(authState.nodeId);
    this.dispose = reaction(
      () => authState.nodeId,
      (nodeId) => this.setNodeId(nodeId),
    );
  }

  setNodeId(nodeId: number) {
    this.nodeId = nodeId;
    runInAction(() => {
      this.host = this.selectHost(this.nodes);
    });
    void this.getFastestUrl();
  }

  /** Uses `url` instead of searching for the fastest host. */
  setNodeIdAndUrl(nodeId: number, url: string) {
    this.nodeId = nodeId;
    runInAction(() => {
      this.host = this.nodes.find((node) => node.nodeId === nodeId) ?? this.host;
    });
    void this.fastestUrl.forceResolve(() => url, this.key);
  }

  selectHost(nodes: readonly HostNode[]) {
    const matching = nodes.filter((node) => node.nodeId === this.nodeId);
    return randomHost(matching.length ? matching : nodes);
  }

  getFastestUrl(): Promise<string> {
    return this.fastestUrl.resolve(async () => {
      const { urls } = this.host;
      if (urls.length === 1) {
        maintenancePoller.beginPolling(urls[0]!);
        return urls[0]!;
      }
      const { status, url } = await raceFastestUrl(urls);
      maintenancePoller.beginPolling(url);
      maintenancePoller.applyPingStatus(status);
      return url;
    }, this.key);
  }

  async getApiUrl() {
    return httpUrl(await this.getFastestUrl());
  }

  async getWsUrl() {
    return wsUrl(await this.getFastestUrl());
  }

  private get key() {
    return `node-${this.nodeId}`;
  }
}

/** Selects a node by weight. `draw` is a random number from 0 to 1. */
export function randomHost(nodes: readonly HostNode[], draw = Math.random()): HostNode {
  let left = draw * nodes.reduce((sum, node) => sum + node.weight, 0);
  for (const node of nodes) {
    if (node.weight >= left) return node;
    left -= node.weight;
  }
  return nodes[0]!;
}
