// React makes errors while it loads. Developer tools and tests want to know where each was made, and for that
// the browser reads the whole calling script again: so React has one of its own.
import 'react-dom/client';
