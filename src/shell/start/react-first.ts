// React creates errors while it loads. For the stack trace of each error, browsers with open developer tools parse the
// whole script again. This is faster if React has its own script.
import 'react-dom/client';
