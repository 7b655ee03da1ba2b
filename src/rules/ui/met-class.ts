/**
 * Colours a requirement's text green if it is met and red if it isn't.
 */
export const metClass = (met: boolean) => (met ? 'text-green-400' : 'text-red-400');
