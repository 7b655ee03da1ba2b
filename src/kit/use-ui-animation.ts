import { useConfig } from '@/core/local-config';

export const useUiAnimation = () => useConfig().config.animation.ui;
