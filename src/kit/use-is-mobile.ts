import { useLayoutEffect, useState } from 'react';

/** Whether the window is narrower than 768 px. False in the first rendering. */
export function useIsMobile() {
  const [mobile, setMobile] = useState(false);
  useLayoutEffect(() => {
    const query = matchMedia('(max-width: 767px)');
    const measure = () => setMobile(innerWidth < 768);
    measure();
    query.addEventListener('change', measure);
    return () => query.removeEventListener('change', measure);
  }, []);
  return mobile;
}
