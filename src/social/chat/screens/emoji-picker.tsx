/*
 * Shows a button that opens a grid of emoji and reports each tapped one through `onPick`. The
 * caller inserts the emoji and may move the focus to its text field. The popover therefore ignores
 * focus that moves outside, and the emoji buttons suppress the default of mousedown so that a tap
 * doesn't take the focus back.
 */
import { Smile } from 'lucide-react';
import { useTranslation } from '@/i18n-shared';
import { CircleButton } from '@/kit/circle-button';
import { PanelPopoverContent, Popover, PopoverTrigger } from '@/kit/popover';

/**
 * Separate the entries with exactly one space and don't repeat any: a double space would create an
 * empty button, and each emoji is also its React key.
 */
const EMOJI =
  '😀 😂 🥹 😍 🤔 👍 👎 ❤️ 🔥 🎉 💯 ✨ 😭 😊 🙏 👏 🤣 😅 🥰 😘 💪 🙌 😎 🤝 😁 😆 😉 😋 😛 😜 🤪 🤗 🤭 🫡 😴 😡 😱 🤯 😇 🥳 😏 🤤 😢 😤 🫠 🥲 💔 💕 💖 💗 ✌️ 🤞 👋 🫶 🤙 👊 ✊ 🫰 🙇 🤦 🤷 ✅ ❌ ❓ ❗ 💤 ☀️ 🌙 ⭐ 🍀 🏆 💎 ⚔️ 🛡️ 🎁 🐱 🐶 🐉'.split(
    ' ',
  );

interface EmojiPickerProps {
  disabled: boolean;
  onPick(emoji: string): void;
}

/** Stays open after a tap, because players often pick several emoji. */
export function EmojiPicker({ disabled, onPick }: EmojiPickerProps) {
  const { emojiOpen } = useTranslation().t.ui.chat;
  return (
    <Popover>
      <PopoverTrigger asChild>
        <CircleButton vectorIcon={Smile} aria-label={emojiOpen} disabled={disabled} />
      </PopoverTrigger>
      <PanelPopoverContent
        side="top"
        align="start"
        sideOffset={8}
        className="grid max-h-[min(16rem,var(--radix-popover-content-available-height))] w-80 grid-cols-8 overflow-y-auto p-2"
        // Stay open when the text input gets the focus.
        onFocusOutside={(event) => event.preventDefault()}
      >
        {EMOJI.map((emoji) => (
          <button
            key={emoji}
            type="button"
            className="aspect-square text-2xl"
            onMouseDown={(event) => event.preventDefault()}
            onClick={() => onPick(emoji)}
          >
            {emoji}
          </button>
        ))}
      </PanelPopoverContent>
    </Popover>
  );
}
