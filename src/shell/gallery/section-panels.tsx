/*
 * Stacks five section panels to compare their titles, spacing and edges. Four use `SectionEntry`;
 * one is put together from the `Section` parts, because it shows tabs and a header with `measure`
 * turned off. The panels are static, and their buttons have no handlers.
 */
import { Button } from '@/kit/button';
import { HelpTip } from '@/kit/help-tip';
import {
  Section,
  SectionBody,
  SectionContent,
  SectionHeader,
  SectionTabs,
  SectionTitle,
} from '@/kit/section';
import { SectionEntry } from '@/kit/section-entry';

/**
 * Shared by all five panels and the help tip.
 */
const text = 'Bring ten lantern shards to the watch before the tide turns.';

/**
 * The last entry comes right after the panel with tabs, so the gap below the tabs can be judged.
 */
export const Sections = () => (
  <div className="flex flex-col gap-4">
    <SectionEntry title="Reward of the day" subtitle="2/5" footer={<Button>Claim</Button>}>
      {text}
    </SectionEntry>
    <SectionEntry
      titleSize="sm"
      title="A longer title that has to wrap on a narrow phone, as conditions do"
      aside={<HelpTip asButton className="size-8" texts={[text]} />}
    >
      {text}
    </SectionEntry>
    <SectionEntry title="" variant="bleed">
      Bleeds to the edges on a phone. {text}
    </SectionEntry>
    <Section>
      <SectionBody>
        <SectionHeader measure={false}>
          <SectionTitle size="sm">
            One line only, and an ellipsis when the title is too long for it
          </SectionTitle>
        </SectionHeader>
        <SectionContent className="pt-2">{text}</SectionContent>
        <SectionTabs>
          <Button size="sm">Today</Button>
          <Button size="sm" variant="outline">
            All time
          </Button>
        </SectionTabs>
      </SectionBody>
    </Section>
    <SectionEntry title="After the tabs">{text}</SectionEntry>
  </div>
);
