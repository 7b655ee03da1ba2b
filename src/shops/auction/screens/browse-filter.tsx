/*
 * Lets the player search, filter and sort the auction's listings from a drawer. The drawer
 * component owns the form, and the fields reach it through the `Form` context. Submitting converts
 * the form values to a query, which `browse` writes to `auctionStore` before it sends the request.
 * Resetting puts the default values in the form and browses with an empty query. The dot on the
 * button that opens the drawer follows the query in the store, not the form, so unsent changes
 * don't affect it.
 */
import { ListFilter } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { useForm } from 'react-hook-form';
import { AttentionDot } from '@/attention/attention-dots';
import { useTranslation } from '@/i18n-shared';
import { onContentShown } from '@/kit/accidental-taps';
import { BackButtonPriority, useBackButtonClose } from '@/kit/back-button';
import { Button } from '@/kit/button';
import {
  Drawer,
  DrawerActions,
  DrawerContent,
  DrawerDescription,
  DrawerFooter,
  DrawerHeader,
  DrawerScroll,
  DrawerTitle,
  DrawerTrigger,
} from '@/kit/drawer';
import { Form, FormControl, FormField, FormItem, FormLabel } from '@/kit/form';
import { SearchInput } from '@/kit/search-input';
import { Select, SelectContent, SelectItem, SelectTrigger, SelectValue } from '@/kit/select';
import { useAsyncAction } from '@/kit/use-async-action';
import { AssetType, AuctionSort, GEAR_TYPE_LIST } from '@/proto-enums';
import { AssetHelper } from '@/rules/assets/asset-helper';
import { AuctionService } from '../auction-service';
import { auctionStore } from '../auction-store';
import {
  AUCTION_FILTER_DEFAULTS,
  type AuctionBrowseQuery,
  type AuctionFilter,
  hasAuctionFilter,
  toAuctionBrowseQuery,
} from '../browse-query';

/**
 * React Hook Form reads `defaults` on the first render. Passing other defaults later doesn't
 * change the values of an existing form; that takes `form.reset`, as in the drawer below.
 */
export const useAuctionBrowseForm = (defaults: AuctionFilter = AUCTION_FILTER_DEFAULTS) =>
  useForm({ defaultValues: defaults });

/**
 * The value may be an enum number, but Radix works with strings. `FilterSelect` therefore converts
 * it for the item, and after a choice the form holds the string, such as '2' for 2.
 */
type Option = readonly [value: string | number, text: string];

/** Radix `Select` doesn't support an empty string as a value. */
const ALL = 'all';

/**
 * `name` is limited to the keys of `AuctionFilter`, so a select can't write to a field that the
 * query conversion doesn't get.
 */
interface FilterSelectProps {
  name: keyof AuctionFilter;
  label: string;
  options: readonly Option[];
}

/**
 * Translates between the form, where '' means no restriction, and Radix, which gets `ALL` instead.
 * A form value of '' selects the entry 'all', and choosing 'all' writes '' back, so `ALL` never
 * reaches the query.
 */
const FilterSelect = ({ name, label, options }: FilterSelectProps) => (
  <FormField<AuctionFilter, typeof name>
    name={name}
    render={({ field: { value, onChange } }) => (
      <FormItem>
        <FormLabel>{label}</FormLabel>
        <Select value={value || ALL} onValueChange={(chosen) => onChange(chosen === ALL ? '' : chosen)}>
          <FormControl>
            <SelectTrigger aria-label={label}>
              <SelectValue />
            </SelectTrigger>
          </FormControl>
          <SelectContent>
            {options.map(([option, text]) => (
              <SelectItem key={option} value={String(option)}>
                {text}
              </SelectItem>
            ))}
          </SelectContent>
        </Select>
      </FormItem>
    )}
  />
);

/**
 * Has to be rendered inside `Form`: the fields get no `control` and find the form through its
 * context.
 */
function FilterFields() {
  const { t } = useTranslation();
  const texts = t.ui.auction.filter;
  const all: Option = [ALL, texts.all];
  // Besides `all`, this is the only asset type that the filter offers.
  const { identifiedGear } = AssetType;
  return (
    <>
      <FormField<AuctionFilter, 'name'>
        name="name"
        render={({ field: { value, onChange } }) => (
          <FormItem>
            <FormLabel>{texts.name}</FormLabel>
            <FormControl>
              <SearchInput
                value={value}
                onChange={onChange}
                label={texts.name}
                placeholder={texts.name}
                autoComplete="off"
              />
            </FormControl>
          </FormItem>
        )}
      />
      <FilterSelect
        name="assetType"
        label={texts.assetType}
        options={[all, [identifiedGear, AssetHelper.getName(t, identifiedGear)]]}
      />
      <FilterSelect
        name="gearType"
        label={texts.gearType}
        options={[all, ...GEAR_TYPE_LIST.map((type): Option => [type, t.enum.gearType[type]])]}
      />
      <FilterSelect
        name="sort"
        label={texts.sort}
        options={[
          [AuctionSort.newest, texts.sortNewest],
          [AuctionSort.priceAsc, texts.sortPriceAsc],
          [AuctionSort.priceDesc, texts.sortPriceDesc],
        ]}
      />
    </>
  );
}

/** If the request fails, restores the previous query, which matches the listings on the screen. */
async function browse(query: AuctionBrowseQuery) {
  // Has to be read before the next line replaces it, as it is needed again if the request fails.
  const before = auctionStore.browseQuery;
  // Set before the request, so that the store can show below whether this query is still the
  // current one.
  auctionStore.setBrowseQuery(query);
  const succeeded = await AuctionService.browse(query);
  // The player may have started another query while this one was running. Then the store holds the
  // newer query, and a late failure of the older one must not replace it.
  if (!succeeded && auctionStore.browseQuery === query) auctionStore.setBrowseQuery(before);
}

/**
 * Keeps the form outside `DrawerContent`, so the entered values don't depend on the content
 * staying mounted. As an observer, it renders again when the query in the store changes.
 */
export const AuctionBrowseFilterDrawer = observer(function AuctionBrowseFilterDrawer() {
  const { t } = useTranslation();
  const [open, setOpen] = useState(false);
  const form = useAuctionBrowseForm();
  // A request that returns false closes the drawer too, because `browse` handles that result
  // itself and resolves normally.
  const [submitting, submit] = useAsyncAction(async (filter: AuctionFilter) => {
    await browse(toAuctionBrowseQuery(filter));
    setOpen(false);
    // Ignore the second tap of a double tap: it would hit the page behind the drawer.
    onContentShown();
  });
  // Leaves the drawer open, unlike submitting. The form is reset at once, without waiting for the
  // listings.
  const [resetting, reset] = useAsyncAction(() => {
    form.reset(AUCTION_FILTER_DEFAULTS);
    return browse({});
  });
  // Enabled only while the drawer is open; otherwise the back button would be caught with nothing
  // to close.
  useBackButtonClose({ enabled: open, onClose: () => setOpen(false), priority: BackButtonPriority.modal });
  // Shared by the button that opens the drawer, the heading and the submit button.
  const title = t.ui.auction.filter.submit;
  return (
    <Drawer open={open} onOpenChange={setOpen} shouldScaleBackground={false}>
      <div className="flex justify-end">
        <DrawerTrigger asChild>
          <Button variant="outline" size="sm">
            <ListFilter aria-hidden className="size-4" />
            {title}
            <AttentionDot value={hasAuctionFilter(auctionStore.browseQuery)} />
          </Button>
        </DrawerTrigger>
      </div>
      <DrawerContent>
        <DrawerHeader>
          <DrawerTitle>{title}</DrawerTitle>
        </DrawerHeader>
        <DrawerDescription className="sr-only" />
        <Form {...form}>
          <form className="contents" onSubmit={form.handleSubmit(submit)}>
            <DrawerScroll className="flex flex-col gap-4 px-6 pb-4">
              <FilterFields />
            </DrawerScroll>
            <DrawerFooter className="pt-3">
              <DrawerActions className="auto-cols-fr grid-flow-col grid-cols-none">
                <Button variant="outline" disabled={resetting || submitting} onClick={() => reset()}>
                  {t.ui.word.reset}
                </Button>
                <Button type="submit" disabled={submitting}>
                  {title}
                </Button>
              </DrawerActions>
            </DrawerFooter>
          </form>
        </Form>
      </DrawerContent>
    </Drawer>
  );
});
