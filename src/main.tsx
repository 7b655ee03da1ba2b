import './shell/start/react-first';
import { startApp } from './shell/start/start-app';
import './theme.css';

const root = document.getElementById('root')!;
// A page with all controls in all states. Production builds don't contain it.
if (import.meta.env.DEV && location.pathname === '/dev/kit') {
  void import('./shell/gallery/gallery').then(({ openGallery }) => openGallery(root));
} else {
  // Developer tools and tests trace each request back to the script that caused it. In a microtask, they don't need to
  // read this whole script again for each request.
  queueMicrotask(() => void startApp(root));
}
