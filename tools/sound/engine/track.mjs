export const RATE = 44100;

/** Two channels of sound that are written into by adding. */
export class Track {
  constructor(seconds) {
    this.length = Math.round(seconds * RATE);
    this.left = new Float32Array(this.length);
    this.right = new Float32Array(this.length);
  }

  /** Adds a one-channel sound at a time, with a loudness and a place from -1 (left) to 1 (right). */
  add(sound, at = 0, gain = 1, pan = 0) {
    const start = Math.round(at * RATE);
    const [l, r] = [gain * Math.cos(((pan + 1) * Math.PI) / 4), gain * Math.sin(((pan + 1) * Math.PI) / 4)];
    for (let i = Math.max(0, -start); i < sound.length && start + i < this.length; i++) {
      this.left[start + i] += sound[i] * l;
      this.right[start + i] += sound[i] * r;
    }
    return this;
  }

  mix(track, gain = 1, at = 0) {
    const start = Math.round(at * RATE);
    for (let i = 0; i < track.length && start + i < this.length; i++) {
      this.left[start + i] += track.left[i] * gain;
      this.right[start + i] += track.right[i] * gain;
    }
    return this;
  }

  each(change) {
    change(this.left);
    change(this.right);
    return this;
  }

  /** Lets what rings past `seconds` sound on at the beginning, so that the end leads into the start. */
  wrap(seconds) {
    const size = Math.round(seconds * RATE);
    const loop = new Track(0);
    loop.length = size;
    loop.left = this.left.slice(0, size);
    loop.right = this.right.slice(0, size);
    for (let i = size; i < this.length; i++) {
      loop.left[i % size] += this.left[i];
      loop.right[i % size] += this.right[i];
    }
    return loop;
  }
}

export const seconds = (n) => Math.round(n * RATE);
/** Frequency of a key by its number (69 is the A of 440 Hz). */
export const pitch = (key) => 440 * 2 ** ((key - 69) / 12);

/** Repeatable noise between -1 and 1. */
export function noise(seed = 1) {
  let a = (seed * 2654435761) >>> 0 || 1;
  return () => {
    a ^= a << 13;
    a ^= a >>> 17;
    a ^= a << 5;
    return (a >>> 0) / 2147483648 - 1;
  };
}
