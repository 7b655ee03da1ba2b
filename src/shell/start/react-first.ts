// While React loads, it creates several `Error` objects. For the stack trace of each one, browsers with open developer
// tools parse the whole script again. That is faster if React has its own script.
import 'react-dom/client';
