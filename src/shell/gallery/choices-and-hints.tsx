/*
 * Shows selection controls and small display components with sample data. `Choices` gathers what
 * the user can open or pick, and `Hints` gathers badges, countdowns, progress bars and similar
 * displays. State stays inside the small helper components, so using one of them doesn't render
 * the whole page again. Nothing here reads or changes game data.
 */
import { Ban, MessageCircle, ScrollText } from 'lucide-react';
import { useState } from 'react';
import { Badge } from '@/kit/badge';
import { BouncingMarker } from '@/kit/bouncing-marker';
import { Button } from '@/kit/button';
import { Callout } from '@/kit/callout';
import { CountdownChip } from '@/kit/countdown-chip';
import { EmptyState } from '@/kit/empty-state';
import { Icon } from '@/kit/icon';
import { MeteorShower } from '@/kit/meteor-shower';
import { OverlayFooter, OverlayPanel } from '@/kit/overlay-panel';
import { ProgressBar } from '@/kit/progress-bar';
import { QualityFilter } from '@/kit/quality-filter';
import { RankNumberBadge } from '@/kit/rank-number-badge';
import { Select, SelectContent, SelectItem, SelectTrigger, SelectValue } from '@/kit/select';
import { Separator } from '@/kit/separator';
import { Tabs, TabsContent, TabsList, TabsTrigger } from '@/kit/tabs';
import { TypewriterText } from '@/kit/typewriter-text';
import { VipLevelBadge } from '@/kit/vip-level-badge';
import { DropdownActionMenu } from '@/page/dropdown-action-menu';
import type { Quality } from '@/proto-enums';
import { IslandButton } from '../home/island-button';

/**
 * Used in the panel, the callout and the typewriter text, so all three show the same amount of
 * text.
 */
const story = 'The lantern burns low. Someone has to carry it up the hill before the fog comes in.';
/**
 * Builds the icon's name from its last part: `arena` becomes `feature-arena`. The argument is a
 * plain string, so the type doesn't catch a misspelled name.
 */
const feature = (name: string) => <Icon icon={`feature-${name}`} />;

/**
 * The select keeps its own value and starts with `b`, so it shows "Fade" and the placeholder stays
 * hidden. The third item shows how a disabled entry looks.
 */
const Choice = () => (
  <Select defaultValue="b">
    <SelectTrigger className="w-40" aria-label="Choice" data-testid="open-select">
      <SelectValue placeholder="Choose" />
    </SelectTrigger>
    <SelectContent>
      <SelectItem value="a">Slide</SelectItem>
      <SelectItem value="b">Fade</SelectItem>
      <SelectItem value="c" disabled>
        Disabled
      </SelectItem>
    </SelectContent>
  </Select>
);

const Qualities = () => {
  // Starts as undefined, not as an empty list, so the filter is also shown without any selection
  // passed to it.
  const [qualities, setQualities] = useState<Quality[]>();
  return <QualityFilter selected={qualities} onSelect={setQualities} />;
};

const Panel = () => {
  // The panel is mounted only while this is true, so each opening starts it afresh. Only `onClose`
  // sets it back: the two footer buttons have no handlers and leave the panel open.
  const [open, setOpen] = useState(false);
  return (
    <>
      <Button data-testid="open-panel" onClick={() => setOpen(true)}>
        Scene
      </Button>
      {open && (
        <OverlayPanel title="The Last Lantern" onClose={() => setOpen(false)}>
          <p>{story}</p>
          <OverlayFooter>
            <Button variant="outline">Later</Button>
            <Button variant="bounce">Go</Button>
          </OverlayFooter>
        </OverlayPanel>
      )}
    </>
  );
};

/**
 * The menu entries have no handlers, since they only show the styles: one has the attention mark,
 * one is plain, and one has a separator and its own colour. The tabs keep their own state and
 * start with "Day".
 */
export const Choices = () => (
  <div className="flex flex-wrap items-center gap-4">
    <Choice />
    <Qualities />
    <DropdownActionMenu
      trigger={
        <Button variant="outline" data-testid="open-actions">
          Actions
        </Button>
      }
      items={[
        { label: 'Message', icon: MessageCircle, attention: true },
        { label: 'Log', icon: ScrollText },
        { label: 'Block', icon: Ban, separator: true, className: 'text-red-400' },
      ]}
    />
    <Panel />
    <Tabs defaultValue="day">
      <TabsList>
        <TabsTrigger value="day">Day</TabsTrigger>
        <TabsTrigger value="week">Week</TabsTrigger>
      </TabsList>
      <TabsContent value="day">Of the day</TabsContent>
      <TabsContent value="week">Of the week</TabsContent>
    </Tabs>
  </div>
);

/**
 * Computed once when the module loads, so rendering again doesn't push the end back. 26 hours are
 * one day and two hours, which lets both chips show a time of more than a day.
 */
const soon = Date.now() + 26 * 3_600_000;

/**
 * The ranks run from one to four digits, so a badge that is too narrow for 4096 stands out. The
 * first progress bar gets a fraction, and its label turns 0.4 into `40%`; the compact bars count
 * towards a maximum, once partly at 3 of 10 and once full at 10 of 10. The second island button
 * combines a long label, the disabled state and the attention mark. The box around the meteor
 * shower sets its height and clips whatever leaves it.
 */
export const Hints = () => (
  <div className="flex flex-col gap-5">
    <div className="flex flex-wrap items-center gap-3">
      <Badge>Default</Badge>
      <Badge variant="secondary">Secondary</Badge>
      <Badge variant="outline">Outline</Badge>
      <Badge variant="destructive">Destructive</Badge>
      <VipLevelBadge level={7} />
      {[1, 2, 3, 4, 12, 128, 4096].map((rank) => (
        <RankNumberBadge key={rank} seqNum={rank} />
      ))}
    </div>
    <div className="flex flex-wrap items-center gap-3">
      <CountdownChip endAt={soon} label="Ends in" />
      <CountdownChip endAt={soon} plain />
      <span className="relative mt-2 rounded-md border p-2">
        <BouncingMarker />
        Press here
      </span>
    </div>
    <Callout title="A hint">{story}</Callout>
    <Separator>Label</Separator>
    <Separator />
    <Separator variant="default" />
    <ProgressBar value={0.4} label={(value) => `${value * 100}%`} position="end-outside" />
    <ProgressBar variant="compact" value={3} maxValue={10} />
    <ProgressBar variant="compact" value={10} maxValue={10} />
    <TypewriterText text={story} />
    <div className="grid grid-cols-2 gap-3">
      <IslandButton icon={feature('arena')} label="Arena" attention />
      <IslandButton icon={feature('guild')} label="A guild with a rather long name" disabled attention />
    </div>
    <EmptyState
      message="Nothing here yet"
      description="Come back after dusk."
      action={<Button>Look around</Button>}
    />
    <div className="relative h-32 overflow-hidden rounded-lg bg-night">
      <MeteorShower />
    </div>
  </div>
);
