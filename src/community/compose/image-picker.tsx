/*
 * Shows the images of a post draft as tiles, with a button to add more and one on each tile to
 * remove it. The draft owns the images, their progress and the busy state, and the components only
 * read these and call its methods. While the draft is busy, each tile shows its progress, and
 * images can be neither added nor removed.
 */
import { ImagePlus, LoaderCircle, X } from 'lucide-react';
import { observer } from 'mobx-react-lite';
import { type ChangeEvent, useRef } from 'react';
import { useTranslation } from '@/i18n-shared';
import { mergeClassNames } from '@/kit/class-names';
import { MAX_IMAGES } from '../writing-limits';
import type { PickedImage, PostDraft } from './post-draft';

/**
 * Only a hint for the file dialog, which may still let the player choose other files. The draft
 * has to sort those out.
 */
const ACCEPTED = 'image/jpeg,image/png,image/webp,.jpg,.jpeg,.png,.webp';
/**
 * `relative` is needed for the progress layer and the remove button, which are positioned within
 * the tile.
 */
const TILE = 'relative size-20 shrink-0 rounded-md border-2 border-panel-border';

interface RemoveButtonProps {
  disabled: boolean;
  onClick: () => void;
}

/**
 * The button is larger than the visible circle, to make it easier to tap. It disappears while
 * disabled.
 */
export const RemoveButton = (props: RemoveButtonProps) => (
  <button
    type="button"
    aria-label={useTranslation().t.ui.word.close}
    className="absolute -end-2.5 -top-2.5 grid size-9 place-items-center disabled:hidden"
    {...props}
  >
    <span className="grid size-6 place-items-center rounded-full border border-panel-border bg-background">
      <X aria-hidden className="size-4" />
    </span>
  </button>
);

const ImageTile = observer(function ImageTile({ draft, image }: { draft: PostDraft; image: PickedImage }) {
  // Progress is matched by position, so `progress` must keep the order of `images`. With [35, 0],
  // the second tile shows 0%. Without an entry, it shows a spinner.
  const percent = draft.progress[draft.images.indexOf(image)];
  return (
    <div className={TILE} data-testid="compose-image">
      <img src={image.preview} alt={image.file.name} className="size-full rounded-sm object-cover" />
      {draft.busy && (
        <span
          role="progressbar"
          aria-label={image.file.name}
          aria-valuenow={percent}
          className="absolute inset-0 grid place-items-center bg-black/60 text-sm font-semibold tabular-nums"
        >
          {percent === undefined ? (
            <LoaderCircle aria-hidden className="size-6 animate-spin" />
          ) : (
            `${percent}%`
          )}
        </span>
      )}
      <RemoveButton disabled={draft.busy} onClick={() => draft.removeImage(image)} />
    </div>
  );
});

export const CommunityMediaUpload = observer(function CommunityMediaUpload({ draft }: { draft: PostDraft }) {
  const { addImage } = useTranslation().t.ui.community;
  // The input itself is hidden. The visible button opens its file dialog by clicking it.
  const fileInput = useRef<HTMLInputElement>(null);
  const { images, busy } = draft;
  function addFiles({ target }: ChangeEvent<HTMLInputElement>) {
    // One selection may contain more files than there is room for, and all of them are passed on.
    // The draft has to read the list right away, because the input is emptied next.
    draft.addImages(target.files ?? []);
    // Clear the input, so that `onChange` is also called if the player chooses the same file again.
    target.value = '';
  }
  // The preview serves as the key because two files can have the same name.
  return (
    <div className="flex flex-wrap gap-4">
      {images.map((image) => (
        <ImageTile key={image.preview} draft={draft} image={image} />
      ))}
      {images.length < MAX_IMAGES && (
        <>
          <input ref={fileInput} type="file" hidden multiple accept={ACCEPTED} onChange={addFiles} />
          <button
            type="button"
            disabled={busy}
            aria-label={addImage}
            className={mergeClassNames(TILE, 'grid place-items-center border-dashed text-muted-foreground')}
            onClick={() => fileInput.current?.click()}
          >
            {busy ? (
              <LoaderCircle aria-hidden className="size-7 animate-spin" />
            ) : (
              <ImagePlus aria-hidden className="size-7" />
            )}
          </button>
        </>
      )}
    </div>
  );
});
