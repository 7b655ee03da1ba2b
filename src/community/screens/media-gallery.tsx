/*
 * Shows the images of a post, either as a limited grid of square thumbnails or one below the other
 * without a limit. The gallery parses the ids, asks the media store for their records and passes
 * on those it already has. It observes the store, so further images appear as their records
 * arrive, in the order of the ids.
 */
import { observer } from 'mobx-react-lite';
import { useEffect, useMemo } from 'react';
import { isDefined } from '@/core/lists';
import { mergeClassNames } from '@/kit/class-names';
import { communityStore } from '../community-store';
import { parseMediaIds } from '../media/media-ids';
import type { CommunityMediaPb } from '../messages';

/** Maximum number of thumbnails per post in a list. */
export const COMMUNITY_MEDIA_VIEW_LIMIT = 9;

/**
 * An empty thumbnail address counts as none, so the full image is used even in a compact list.
 */
export const mediaDisplayUrl = ({ url, thumbUrl }: CommunityMediaPb, compact: boolean) =>
  (compact && thumbUrl) || url;

/**
 * One image gets a single, narrower column, and two or four get two columns. Other counts use
 * three, so five images make rows of 3 and 2.
 */
export const mediaGridClass = (count: number) => {
  if (count === 1) return 'w-7/10 grid-cols-1';
  return count === 2 || count === 4 ? 'grid-cols-2' : 'grid-cols-3';
};

interface CommunityMediaImagesProps {
  media: readonly CommunityMediaPb[];
  /** Shows square thumbnails. */
  compact?: boolean;
}

export function CommunityMediaImages({ media, compact = false }: CommunityMediaImagesProps) {
  const urls = media.map((record) => mediaDisplayUrl(record, compact)).filter(isDefined);
  // Empty addresses are dropped before the cut, so they don't use up any of the nine places.
  const shown = urls.filter(Boolean).slice(0, compact ? COMMUNITY_MEDIA_VIEW_LIMIT : undefined);
  if (!shown.length) return null;
  return (
    <div className={compact ? mergeClassNames('grid gap-1.5', mediaGridClass(shown.length)) : 'grid gap-3'}>
      {shown.map((url) => (
        <img
          key={url}
          src={url}
          alt=""
          loading="lazy"
          decoding="async"
          className={mergeClassNames(
            'w-full rounded-md bg-background/50',
            compact && 'aspect-square object-cover',
          )}
        />
      ))}
    </div>
  );
}

interface CommunityMediaGalleryProps {
  /** A JSON list of ids, as in `CommunityPostPb`. */
  mediaIds?: string | null;
  compact?: boolean;
}

export const CommunityMediaGallery = observer(function CommunityMediaGallery({
  mediaIds,
  compact,
}: CommunityMediaGalleryProps) {
  // The array stays the same while the text does. A new one on each render would also run the
  // effect below on each render.
  const ids = useMemo(() => parseMediaIds(mediaIds), [mediaIds]);
  const { media } = communityStore;
  // `void` discards the result, because React would treat a returned value as the cleanup
  // function.
  useEffect(() => void media.ensureMedia(ids), [media, ids]);
  const known = ids.map((id) => media.mediaById.get(id)).filter(isDefined);
  return <CommunityMediaImages media={known} compact={compact} />;
});
