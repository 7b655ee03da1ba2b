import type { ComponentProps } from 'react';

export const QuestionIcon = ({ size = 24, ...props }: ComponentProps<'svg'> & { size?: number | string }) => (
  <svg viewBox="0 0 24 24" width={size} height={size} fill="currentColor" stroke="none" {...props}>
    <path d="M12 2.2c-3.9 0-6.6 2.3-6.9 5.7-.1.7.5 1.3 1.2 1.3h1.8c.6 0 1.1-.4 1.2-1 .3-1.3 1.2-2 2.6-2 1.5 0 2.5.8 2.5 2 0 1.1-.5 1.7-2 2.6-1.9 1.1-2.7 2.4-2.6 4.4v.2c0 .6.5 1.1 1.1 1.1h1.9c.6 0 1.1-.5 1.1-1.1 0-1.1.4-1.6 1.9-2.5 2-1.2 3-2.7 3-4.9 0-3.5-2.8-5.8-6.8-5.8Z" />
    <rect x="9.8" y="18" width="4.2" height="4.2" rx="1.2" />
  </svg>
);
QuestionIcon.displayName = 'QuestionIcon';
