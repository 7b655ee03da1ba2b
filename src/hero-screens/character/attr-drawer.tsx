/*
 * Lets the player distribute attribute points in a drawer and see the effect before saving. The
 * edits are temporary points in `characterStore`: the rows write them with `setTempAttr`, and the
 * rows and the free-point count read them back. Saving goes through `saveAttrs`, and the drawer
 * then closes only if no temporary change is left. The store is shared with the page behind, so
 * the drawer resets the temporary points when it opens and when it starts to close.
 */
import { CircleHelp, Minus, Plus } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { AttributeRules } from '@/hero/attributes/attribute-rules';
import { CHARACTER_ATTRIBUTES } from '@/hero/attributes/attribute-table';
import { AttrGrid } from '@/hero/ui/attr-grid';
import { useTranslation } from '@/i18n-shared';
import { AsyncButton } from '@/kit/async-button';
import { Button } from '@/kit/button';
import { Dialog, DialogContent, DialogDescription, DialogHeader, DialogTitle } from '@/kit/dialog';
import { type Dismiss, useDismiss } from '@/kit/dialog-manager';
import {
  DrawerActions,
  DrawerAside,
  DrawerContent,
  DrawerDescription,
  DrawerFooter,
  DrawerHeader,
  DrawerHeaderRow,
  DrawerModal,
  DrawerScroll,
  DrawerSubtitle,
  DrawerTitle,
} from '@/kit/drawer';
import { openDialog } from '@/kit/open-dialog';
import { AnimateRisingValues } from '@/kit/rising-values';
import { Separator } from '@/kit/separator';
import { Slider } from '@/kit/slider';
import { useAsyncAction } from '@/kit/use-async-action';
import { CharacterRules } from '@/player/character/character-rules';
import { characterStore } from '@/player/character/character-store';
import type { CharacterPoints } from '@/player/character/points';
import { Attribute } from '@/proto-enums';
import { metClass } from '@/rules/ui/met-class';

/**
 * A numeric enum also maps its values back to names, so `Attribute.strength` gives `'strength'`,
 * the key of its points. The cast isn't checked at runtime: an attribute without a field in
 * `CharacterPoints` would read `undefined` points.
 */
export const pointsKey = (attr: Attribute) => Attribute[attr] as keyof CharacterPoints;

/**
 * Counts temporary points as spent, so the number changes while the player edits, before anything
 * is saved. The style depends on whether at least one point is free.
 */
export const FreePoints = observer(function FreePoints() {
  const { t } = useTranslation();
  const { tempAvailableAttrPoints: free, maxAttrPoints } = characterStore;
  return <span className={metClass(free > 0)}>{t.tpl.fraction(free, maxAttrPoints)}</span>;
});

/**
 * The tips have no ids, so their index is the key. That works because the rows hold no state and
 * are never reordered here.
 */
function CharacterAttrMappingDialog() {
  const { t } = useTranslation();
  return (
    <Dialog>
      <DialogContent>
        <DialogHeader>
          <DialogTitle>{t.ui.character.attrAllocate}</DialogTitle>
        </DialogHeader>
        <DialogDescription className="sr-only" />
        <dl className="grid grid-cols-2 gap-x-6 gap-y-4 text-sm">
          {CHARACTER_ATTRIBUTES.map((attr) => (
            <div key={attr}>
              <dt className="mb-1 font-medium text-gold">{AttributeRules.getName(t, attr)}</dt>
              {CharacterRules.getAttrMappingTips(t, attr).map((tip, index) => (
                <dd key={index}>{tip}</dd>
              ))}
            </div>
          ))}
        </dl>
      </DialogContent>
    </Dialog>
  );
}
export const openCharacterAttrMappingDialog = () => openDialog(() => <CharacterAttrMappingDialog />);

/**
 * The wrapper has the class `contents` and creates no box of its own, so its five children become
 * cells of the five-column grid in the drawer. Adding or removing a child here needs the same
 * change in that column template.
 */
const PointsRow = observer(function PointsRow({ attr }: { attr: Attribute }) {
  const { t } = useTranslation();
  const { tempPoints, maxAttrPoints, tempAvailableAttrPoints } = characterStore;
  const name = pointsKey(attr);
  const label = AttributeRules.getName(t, attr);
  const value = tempPoints[name];
  // The slider and both buttons share this setter. The buttons stop at 0 and when no point is
  // free, but the slider's range covers all points: with 10 in total and 4 spent on other
  // attributes, it can still send 10 here.
  const set = (next: number) => characterStore.setTempAttr(name, next);
  return (
    <div className="contents" data-testid={`points-${name}`}>
      <span className="text-sm">{label}</span>
      <b className="text-end tabular-nums">{value}</b>
      <Slider
        aria-label={label}
        min={0}
        max={maxAttrPoints}
        step={1}
        value={[value]}
        onValueChange={([next]) => set(next!)}
      />
      <Button
        size="icon"
        variant="outline"
        aria-label={`${label} -1`}
        disabled={value <= 0}
        onClick={() => set(value - 1)}
      >
        <Minus aria-hidden className="size-4" />
      </Button>
      <Button
        size="icon"
        variant="outline"
        aria-label={`${label} +1`}
        disabled={tempAvailableAttrPoints <= 0}
        onClick={() => set(value + 1)}
      >
        <Plus aria-hidden className="size-4" />
      </Button>
    </div>
  );
});

/** Previews the attributes while the player distributes attribute points. */
export const CharacterAttrAdjustDrawer = observer(function CharacterAttrAdjustDrawer({
  dismiss,
}: {
  dismiss: Dismiss;
}) {
  const { t } = useTranslation();
  const { hasTempAttrChanges } = characterStore;
  const { dismissed } = useDismiss();
  // While this action runs, `saving` makes the points area inert and disables the reset button.
  const [saving, save] = useAsyncAction(async () => {
    await characterStore.saveAttrs();
    // The store tells whether the save worked. After a failed one the changes are still there, so
    // the drawer stays open with the points as the player set them.
    if (!characterStore.hasTempAttrChanges) dismiss();
  });
  // Discard unsaved points when the drawer starts to close. Otherwise, the page behind it would briefly show them.
  useEffect(() => {
    // Drops leftover changes when the drawer opens. The cleanup below runs as soon as `dismissed`
    // changes, while the drawer is still mounted, and again when it unmounts. Without `dismissed`
    // in the dependencies, only the unmount would trigger it.
    characterStore.resetTempAttrs();
    return () => characterStore.resetTempAttrs();
  }, [dismissed]);
  // The footer lies outside the inert area, so the reset button has to check `saving` itself.
  // Otherwise, a tap could discard the points in the middle of a save.
  return (
    <DrawerModal>
      <DrawerContent data-testid="character-points">
        <DrawerHeaderRow>
          <DrawerHeader>
            <DrawerTitle>{t.ui.character.attrAllocate}</DrawerTitle>
          </DrawerHeader>
          <DrawerAside className="flex items-center gap-2">
            <DrawerSubtitle>
              <FreePoints />
            </DrawerSubtitle>
            <button
              type="button"
              className="rounded-full panel-surface"
              aria-label={t.ui.adventure.wiki.label}
              onClick={openCharacterAttrMappingDialog}
            >
              <CircleHelp aria-hidden className="size-6 text-zinc-300" />
            </button>
          </DrawerAside>
        </DrawerHeaderRow>
        <DrawerDescription className="sr-only" />
        {/* Changes while saving would be lost. */}
        <DrawerScroll className="flex flex-col gap-3" inert={saving}>
          <AnimateRisingValues subject="points">
            <AttrGrid attrs={CharacterRules.calcAttrs()} list={CharacterRules.getMappedAttrs()} />
          </AnimateRisingValues>
          <Separator />
          <div className="grid grid-cols-[fit-content(6.25rem)_2rem_1fr_auto_auto] items-center gap-x-2 gap-y-3">
            {CHARACTER_ATTRIBUTES.map((attr) => (
              <PointsRow key={attr} attr={attr} />
            ))}
          </div>
        </DrawerScroll>
        <DrawerFooter className="pt-3">
          <DrawerActions className="grid-cols-2">
            <Button
              variant="outline"
              disabled={!hasTempAttrChanges || saving}
              onClick={() => characterStore.resetTempAttrs()}
            >
              {t.ui.word.reset}
            </Button>
            <AsyncButton disabled={!hasTempAttrChanges} onClick={save}>
              {t.ui.word.save}
            </AsyncButton>
          </DrawerActions>
        </DrawerFooter>
      </DrawerContent>
    </DrawerModal>
  );
});

export const openCharacterAttrAdjustDrawer = () =>
  openDialog(({ dismiss }) => <CharacterAttrAdjustDrawer dismiss={dismiss} />);
