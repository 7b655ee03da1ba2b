/*
 * Lets the user pick a node and URL from the configured hosts. At first it shows the current node
 * with the fastest URL, which HostManager finds asynchronously; a choice goes to HostManager and
 * into the local state.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { resolve } from '@/core/container';
import { EnvConfig } from '@/core/env-config';
import { useTranslation } from '@/i18n-shared';
import { Select, SelectContent, SelectItem, SelectTrigger, SelectValue } from '@/kit/select';
import { HostManager } from '@/net/host-manager';

/**
 * A node with two URLs gives two entries. The id joins both parts, so a URL listed under two nodes
 * still gets two ids.
 */
const ENTRIES = EnvConfig.hosts.flatMap(({ nodeId, urls }) =>
  urls.map((url) => ({ id: `${nodeId}-${url}`, nodeId, url })),
);

export const DevServerSelect = observer(function DevServerSelect() {
  const { sys } = useTranslation().t.ui;
  const hosts = resolve(HostManager);
  const { nodeId } = hosts.host;
  const [chosen, setChosen] = useState('');
  useEffect(() => {
    let current = true;
    void hosts.getFastestUrl().then((url) => {
      // Must have the same form as the ids in ENTRIES, or no item matches. A result that arrives
      // after unmounting or a change of node is ignored: it belongs to the old nodeId.
      if (current) setChosen(`${nodeId}-${url}`);
    });
    return () => {
      current = false;
    };
  }, [hosts, nodeId]);

  const choose = (id: string) => {
    const entry = ENTRIES.find((each) => each.id === id);
    if (!entry) return;
    hosts.setNodeIdAndUrl(entry.nodeId, entry.url);
    setChosen(id);
  };
  return (
    <Select value={chosen} onValueChange={choose}>
      <SelectTrigger aria-label={sys.selectServer}>
        <SelectValue placeholder={sys.selectServer} />
      </SelectTrigger>
      <SelectContent>
        {ENTRIES.map(({ id, nodeId: node, url }) => (
          <SelectItem key={id} value={id}>
            [{node}] {url}
          </SelectItem>
        ))}
      </SelectContent>
    </Select>
  );
});
