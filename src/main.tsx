import './shell/start/react-first';
import { startApp } from './shell/start/start-app';
import './theme.css';

const root = document.getElementById('root')!;
// A page with all controls in all states. Production builds don't contain it.
if (import.meta.env.DEV && location.pathname === '/dev/kit') {
  void import('./shell/gallery/gallery').then(({ openGallery }) => openGallery(root));
} else {
  // Developer tools and tests look up which script has caused a request. A microtask hides this script from them: it is
  // large, and they would read it again for each request.
  queueMicrotask(() => void startApp(root));
}
