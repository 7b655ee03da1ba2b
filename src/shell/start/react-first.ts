// React makes errors while it loads. Whatever watches a page (developer tools, a test) wants to know where each
// was made, and for that the browser reads the whole calling script again: so React has one of its own.
import 'react-dom/client';
