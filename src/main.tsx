import './shell/start/react-first';
import { startApp } from './shell/start/start-app';
import './theme.css';

const root = document.getElementById('root')!;
// Every control in every state; the production build holds nothing of it.
if (import.meta.env.DEV && location.pathname === '/dev/kit') {
  void import('./shell/gallery/gallery').then(({ openGallery }) => openGallery(root));
} else {
  // Not from this script's own body: whoever watches the page traces requests to the code that began them,
  // and all of the script would be read again for it.
  queueMicrotask(() => void startApp(root));
}
