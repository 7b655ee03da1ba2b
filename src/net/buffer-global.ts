import { Buffer } from 'buffer';

// The RSocket packages are written for Node and take this for granted.
globalThis.Buffer ??= Buffer;
