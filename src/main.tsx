import './shell/start/react-first';
import { startApp } from './shell/start/start-app';
import './theme.css';

const root = document.getElementById('root')!;
// A page with all controls in all states. Production builds don't contain it.
if (import.meta.env.DEV && location.pathname === '/dev/kit') {
  void import('./shell/gallery/gallery').then(({ openGallery }) => openGallery(root));
} else {
  // With open developer tools, browsers parse a script again if its top level sends a request. This script is large, so
  // start in a microtask.
  queueMicrotask(() => void startApp(root));
}
