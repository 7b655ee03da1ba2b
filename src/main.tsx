import './shell/start/react-first';
import { startApp } from './shell/start/start-app';
import './theme.css';

const root = document.getElementById('root')!;
// A page with all controls in all states. Production builds don't contain it.
if (import.meta.env.DEV && location.pathname === '/dev/kit') {
  void import('./shell/gallery/gallery').then(({ openGallery }) => openGallery(root));
} else {
  // Start in a microtask: if the top level of a script sends a request while the developer tools are open, browsers
  // parse the whole script again.
  queueMicrotask(() => void startApp(root));
}
