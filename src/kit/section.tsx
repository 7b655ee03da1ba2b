/*
 * Provides the parts of a framed section and makes the section reserve space for those that stick
 * out over its border. Each such part attaches a ref from a hook in `./section-chrome`; in a
 * layout effect, the hook finds the enclosing `data-section` element and sets a CSS variable on
 * it. The parts must therefore be rendered inside `Section`, or the hooks do nothing. Header,
 * aside and footer exist in a measured variant, which follows changes in height, and a static one,
 * which reserves a fixed amount. The hooks find the body, the tabs and the chrome by their
 * `data-testid`, so these ids matter beyond tests.
 */
import { type ComponentProps, type Ref, type RefObject, createContext, useCallback, useContext } from 'react';
import { mergeClassNames } from './class-names';
import {
  PANEL_BADGE_CLASS,
  PANEL_CLASS,
  type PlateSize,
  TITLE_PLATE_CLASS,
  TITLE_PLATE_ICON_SIZE,
  TITLE_PLATE_SINGLE_LINE_SIZE_CLASSES,
  TITLE_PLATE_SIZE_CLASSES,
} from './panel-styles';
import {
  SECTION_FOOTER_CHROME,
  SECTION_HEADER_CHROME,
  assignRef,
  useFixedSectionOffset,
  useSectionOrnamentOffset,
  useSectionTabsOffset,
} from './section-chrome';

type DivProps = ComponentProps<'div'>;
/**
 * `measure` is true by default in the parts that accept it.
 */
type Measurable = { measure?: boolean };

/**
 * Lets the measuring hook and the caller share one element, since React accepts a single ref per
 * element.
 */
function useCombinedRefs<T>(measureRef: RefObject<T | null>, callerRef: Ref<T> | undefined) {
  // The callback is memoized because React detaches a changed ref with null and attaches the new
  // one, which would happen on each render otherwise.
  return useCallback(
    (element: T | null) => {
      assignRef(measureRef, element);
      assignRef(callerRef, element);
    },
    [measureRef, callerRef],
  );
}

/**
 * `measureRef` comes from one of the offset hooks, and `ref` in the div props remains free for the
 * caller.
 */
interface MeasuredPartProps extends DivProps {
  sectionPart: 'header' | 'aside' | 'tabs' | 'footer';
  measureRef: RefObject<HTMLDivElement | null>;
}

/** A header or footer of a section. Its size is measured, so that the section leaves space for it. */
const MeasuredPart = ({ sectionPart, measureRef, ref, ...props }: MeasuredPartProps) => (
  <div ref={useCombinedRefs(measureRef, ref)} data-testid={`section-${sectionPart}`} {...props} />
);

export interface SectionProps extends DivProps {
  /** On phones, the variant `bleed` fills the whole width. */
  variant?: 'default' | 'bleed';
}

/** A framed part of a page. Its title, tabs, footer and the controls beside the title lie on the border. */
export const Section = ({ variant = 'default', className, children, ...props }: SectionProps) => (
  <div
    data-section=""
    data-testid="section"
    data-variant={variant}
    className={mergeClassNames('section', className)}
    {...props}
  >
    <div data-testid="section-chrome" className="section-chrome">
      {children}
    </div>
  </div>
);
Section.displayName = 'Section';

/**
 * The lower and upper edges of this element are what headers and footers are measured against. For
 * example, a header from 80 to 120 on a body that starts at 100 needs 20px above it.
 */
export const SectionBody = ({ className, ...props }: DivProps) => (
  <div
    data-testid="section-body"
    className={mergeClassNames('section-body panel-frame flex flex-col', PANEL_CLASS, className)}
    {...props}
  />
);
SectionBody.displayName = 'SectionBody';

/** True if the header has a fixed height instead of a measured one. Its title is then limited to a single line. */
const StaticHeaderContext = createContext(false);

/**
 * The header is moved up by half its own height, so its middle lies on the border. This matches
 * the fallback in `applySectionOrnamentOffset`, which reserves half the height if the positions
 * give no offset.
 */
const HEADER = 'section-header border-plate relative z-10 ms-2 w-fit shrink-0 -translate-y-1/2 leading-none';

export const SectionHeaderMeasured = ({ className, ...props }: DivProps) => (
  <MeasuredPart
    sectionPart="header"
    measureRef={useSectionOrnamentOffset<HTMLDivElement>('top', 'header', SECTION_HEADER_CHROME)}
    className={mergeClassNames(HEADER, className)}
    {...props}
  />
);
SectionHeaderMeasured.displayName = 'SectionHeaderMeasured';

/**
 * Nothing is measured here. The context tells the `SectionTitle` inside to reserve the space
 * instead, under the same CSS variable that a measured header would use.
 */
export const SectionHeaderStatic = ({ className, ...props }: DivProps) => (
  <StaticHeaderContext value>
    <div data-testid="section-header" className={mergeClassNames(HEADER, className)} {...props} />
  </StaticHeaderContext>
);
SectionHeaderStatic.displayName = 'SectionHeaderStatic';

/**
 * The variants are separate components because they call different hooks. Changing `measure` later
 * therefore remounts the header and its children.
 */
export const SectionHeader = ({ measure = true, ...props }: DivProps & Measurable) =>
  measure ? <SectionHeaderMeasured {...props} /> : <SectionHeaderStatic {...props} />;
SectionHeader.displayName = 'SectionHeader';

/**
 * Unlike the header, the aside is taken out of the flow, so it needs no room in the body but can
 * overlap the title.
 */
const ASIDE = 'section-aside border-aside absolute end-2 top-0 z-10 -translate-y-1/2';

/**
 * For this part, `applySectionOrnamentOffset` also sets `--aside-width`, which keeps the title
 * clear of it.
 */
export const SectionAsideMeasured = ({ className, ...props }: DivProps) => (
  <MeasuredPart
    sectionPart="aside"
    measureRef={useSectionOrnamentOffset<HTMLDivElement>('top', 'aside', SECTION_HEADER_CHROME)}
    className={mergeClassNames(ASIDE, className)}
    {...props}
  />
);
SectionAsideMeasured.displayName = 'SectionAsideMeasured';

type StaticAsideProps = DivProps & { chromeSize?: PlateSize };

/**
 * The reserved amount depends on `chromeSize` alone, not on the content. The hook sets just the
 * variable for the top edge, not `--aside-width`.
 */
export const SectionAsideStatic = ({ chromeSize = 'default', className, ...props }: StaticAsideProps) => (
  <MeasuredPart
    sectionPart="aside"
    measureRef={useFixedSectionOffset<HTMLDivElement>('top', 'aside', TITLE_PLATE_ICON_SIZE[chromeSize])}
    className={mergeClassNames(
      ASIDE,
      'flex items-center',
      chromeSize === 'sm' ? 'min-h-8' : 'min-h-10',
      className,
    )}
    {...props}
  />
);
SectionAsideStatic.displayName = 'SectionAsideStatic';

/**
 * `chromeSize` has an effect only with `measure={false}`; the measured variant takes its size from
 * the DOM.
 */
export const SectionAside = ({ measure = true, chromeSize, ...props }: StaticAsideProps & Measurable) =>
  measure ? <SectionAsideMeasured {...props} /> : <SectionAsideStatic chromeSize={chromeSize} {...props} />;
SectionAside.displayName = 'SectionAside';

export const SectionTitle = ({
  size = 'default',
  className,
  ref,
  children,
  ...props
}: ComponentProps<'h2'> & { size?: PlateSize }) => {
  // False unless a `SectionHeaderStatic` is above this title.
  const single = useContext(StaticHeaderContext);
  // The hook can't be called conditionally, so 0 switches it off. It then leaves the variable
  // alone, and the value written by a measured header isn't overwritten.
  const measureRef = useFixedSectionOffset<HTMLHeadingElement>(
    'top',
    'header',
    single ? TITLE_PLATE_ICON_SIZE[size] : 0,
  );
  const sizes = single ? TITLE_PLATE_SINGLE_LINE_SIZE_CLASSES : TITLE_PLATE_SIZE_CLASSES;
  return (
    <h2
      ref={useCombinedRefs(measureRef, ref)}
      data-size={size}
      className={mergeClassNames(TITLE_PLATE_CLASS, sizes[size], className)}
      {...props}
    >
      {single ? <span className="truncate">{children}</span> : children}
    </h2>
  );
};
SectionTitle.displayName = 'SectionTitle';

export const SectionSubtitle = ({ className, ...props }: DivProps) => (
  <div data-testid="section-subtitle" className={mergeClassNames(PANEL_BADGE_CLASS, className)} {...props} />
);
SectionSubtitle.displayName = 'SectionSubtitle';

/**
 * Grows to fill the height that the other parts leave in the flex column of `SectionBody`.
 */
export const SectionContent = ({ className, ...props }: DivProps) => (
  <div
    data-testid="section-content"
    className={mergeClassNames('section-content flex-1', className)}
    {...props}
  />
);
SectionContent.displayName = 'SectionContent';

/**
 * Tabs have no static variant. Their lower edge also counts for a measured footer: with the body
 * ending at 300 and the tabs at 320, a footer down to 324 reserves only 4px more.
 */
export const SectionTabs = ({ className, ...props }: DivProps) => (
  <MeasuredPart
    sectionPart="tabs"
    measureRef={useSectionTabsOffset<HTMLDivElement>()}
    className={mergeClassNames('section-tabs flex gap-2', className)}
    {...props}
  />
);
SectionTabs.displayName = 'SectionTabs';

/**
 * With a root font size of 16px, `-bottom-6` puts the footer 24px below its containing block, the
 * same number as `SECTION_FOOTER_CHROME`.
 */
const FOOTER = 'section-footer absolute inset-x-2 -bottom-6 z-10 flex items-center justify-end gap-8';

export const SectionFooterMeasured = ({ className, ...props }: DivProps) => (
  <MeasuredPart
    sectionPart="footer"
    measureRef={useSectionOrnamentOffset<HTMLDivElement>('bottom', 'footer', SECTION_FOOTER_CHROME)}
    className={mergeClassNames(FOOTER, className)}
    {...props}
  />
);
SectionFooterMeasured.displayName = 'SectionFooterMeasured';

/**
 * Reserves `SECTION_FOOTER_CHROME` whatever the height of the footer. The measured variant uses
 * that number only if the footer doesn't reach below the body and tabs.
 */
export const SectionFooterStatic = ({ className, ...props }: DivProps) => (
  <MeasuredPart
    sectionPart="footer"
    measureRef={useFixedSectionOffset<HTMLDivElement>('bottom', 'footer', SECTION_FOOTER_CHROME)}
    className={mergeClassNames(FOOTER, className)}
    {...props}
  />
);
SectionFooterStatic.displayName = 'SectionFooterStatic';

export const SectionFooter = ({ measure = true, ...props }: DivProps & Measurable) =>
  measure ? <SectionFooterMeasured {...props} /> : <SectionFooterStatic {...props} />;
SectionFooter.displayName = 'SectionFooter';
