import './shell/start/react-first';
import { startApp } from './shell/start/start-app';
import './theme.css';

const root = document.getElementById('root')!;
// Every control in every state; the production build holds nothing of it.
if (import.meta.env.DEV && location.pathname === '/dev/kit') {
  void import('./shell/gallery/gallery').then(({ openGallery }) => openGallery(root));
} else {
  // Starts outside this script's own run. Developer tools and tests trace each request to the code that began
  // it, and would read all of the script again for each.
  queueMicrotask(() => void startApp(root));
}
