import { startApp } from './shell/start/start-app';
import './theme.css';

startApp(document.getElementById('root')!);
