import { useConfig } from '@/core/local-config';

/** Whether the player wants controls to move. */
export const useUiAnimation = () => useConfig().config.animation.ui;
