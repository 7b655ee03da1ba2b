/** Green for what is met, red for what is lacking. */
export const metClass = (met: boolean) => (met ? 'text-green-400' : 'text-red-400');
