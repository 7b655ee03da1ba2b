import { useConfig } from '@/core/local-config';

/** Whether the player has enabled animations of the user interface. */
export const useUiAnimation = () => useConfig().config.animation.ui;
