import { startApp } from './shell/start/start-app';
import './theme.css';

const root = document.getElementById('root')!;
// Every control in every state; the production build holds nothing of it.
if (import.meta.env.DEV && location.pathname === '/dev/kit') {
  void import('./kit/gallery/gallery').then(({ openGallery }) => openGallery(root));
} else {
  void startApp(root);
}
