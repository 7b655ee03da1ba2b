/*
 * Lays out a complete section from plain props, so that callers needn't assemble the parts from
 * `./section` themselves. The title, the aside and the footer appear only if their props have
 * content, while the content area is always there. Props that aren't named here go to the outer
 * `Section`, after the default test id, so a caller can replace that id.
 */
import { type ReactNode, useId } from 'react';
import { mergeClassNames } from './class-names';
import type { PlateSize } from './panel-styles';
import {
  Section,
  SectionAside,
  SectionBody,
  SectionContent,
  SectionFooter,
  SectionHeader,
  type SectionProps,
  SectionSubtitle,
  SectionTitle,
} from './section';

/**
 * The `title` of a div is a plain string attribute. It is omitted here so that `title` can be any
 * React node.
 */
export interface SectionEntryProps extends Omit<SectionProps, 'title'> {
  title?: ReactNode;
  titleId?: string;
  titleSize?: PlateSize;
  titleClassName?: string;
  /** Shown in a small badge, instead of `aside`. */
  subtitle?: ReactNode;
  aside?: ReactNode;
  contentClassName?: string;
  footer?: ReactNode;
  footerClassName?: string;
}

export function SectionEntry({
  title,
  titleId,
  titleSize = 'default',
  titleClassName,
  subtitle,
  aside,
  children,
  contentClassName,
  footer,
  footerClassName,
  ...props
}: SectionEntryProps) {
  // Hooks must run on every render, so an id is generated even if the caller passes `titleId`.
  const ownId = useId();
  const id = titleId ?? ownId;
  // The number 0 counts as a title. Without a title, the body gets neither the group role nor
  // `aria-labelledby`, which would otherwise point to an id that isn't rendered.
  const hasTitle = title != null && title !== '';
  return (
    <Section data-testid="section-entry" {...props}>
      <SectionBody role={hasTitle ? 'group' : undefined} aria-labelledby={hasTitle ? id : undefined}>
        {hasTitle && (
          <SectionHeader>
            <SectionTitle
              id={id}
              size={titleSize}
              className={mergeClassNames('flex-col items-start text-title-sm font-medium', titleClassName)}
            >
              {title}
            </SectionTitle>
          </SectionHeader>
        )}
        {(subtitle || aside) && (
          <SectionAside>{subtitle ? <SectionSubtitle>{subtitle}</SectionSubtitle> : aside}</SectionAside>
        )}
        <SectionContent
          className={mergeClassNames('flex flex-col gap-3', !hasTitle && 'pt-4', contentClassName)}
        >
          {children}
        </SectionContent>
        {footer && <SectionFooter className={footerClassName}>{footer}</SectionFooter>}
      </SectionBody>
    </Section>
  );
}
SectionEntry.displayName = 'SectionEntry';
