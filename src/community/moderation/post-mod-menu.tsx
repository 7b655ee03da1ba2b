/*
 * Shows a shield button that opens a dropdown with the moderation actions for a post. The actions
 * are built again on each render, so they follow the post that is passed in. The role isn't
 * checked here; that is up to the caller.
 */
import { ShieldCheck } from 'lucide-react';
import { useTranslation } from '@/i18n-shared';
import { CircleButton } from '@/kit/circle-button';
import { DropdownActionMenu } from '@/page/dropdown-action-menu';
import type { CommunityPostPb } from '../messages';
import { moderationItems } from './moderation-items';

interface CommunityPostModMenuProps {
  postId: string;
  post: CommunityPostPb;
}

export function CommunityPostModMenu({ postId, post }: CommunityPostModMenuProps) {
  const { t } = useTranslation();
  return (
    <DropdownActionMenu
      trigger={
        <CircleButton
          vectorIcon={ShieldCheck}
          aria-label={t.ui.community.moderation}
          data-testid="post-moderation"
        />
      }
      items={moderationItems(t, postId, post)}
    />
  );
}
