/*
 * Turns the JSON text attached to a post or comment into a row of cards, or into nothing if it
 * holds no usable entry.
 */
import type { WireMap } from '@/net/record';
import { ChatPb } from '@/social/chat/messages';
import { ShareCard } from '@/social/share/share-card';
import { toShareChatRecord } from '@/social/share/share-card-facts';

/** Parses the attachments of a post, which have the format of chat messages. Ignores invalid text. */
export function parseShareRefs(text?: string | null): ChatPb[] {
  try {
    // Missing and empty text become an empty list here, since `JSON.parse` throws on an empty
    // string.
    const refs: unknown = JSON.parse(text || '[]');
    return Array.isArray(refs)
      ? refs.filter((ref) => ref instanceof Object).map((ref) => ChatPb.fromAlias(ref as WireMap))
      : [];
  } catch {
    // Also reached if converting an entry throws, which then drops the other entries too.
    return [];
  }
}

export function PostShareCards({ shareRefs }: { shareRefs?: string | null }) {
  const refs = parseShareRefs(shareRefs);
  if (!refs.length) return null;
  return (
    <div className="flex flex-wrap gap-2">
      {refs.map((ref, index) => (
        <ShareCard key={index} chat={toShareChatRecord(ref)} />
      ))}
    </div>
  );
}
