import { createRoot } from 'react-dom/client';
import { ConfigProvider } from './shell/config-provider';
import './theme.css';

createRoot(document.getElementById('root')!).render(<ConfigProvider>Quarnveil</ConfigProvider>);
