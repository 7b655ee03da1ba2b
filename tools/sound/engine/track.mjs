export const SAMPLE_RATE = 44100;

/** A stereo track into which sounds are mixed. */
export class Track {
  constructor(seconds) {
    this.length = Math.round(seconds * SAMPLE_RATE);
    this.left = new Float32Array(this.length);
    this.right = new Float32Array(this.length);
  }

  /** Adds a mono sound that starts after `at` seconds. `pan` is its position from -1 (left) to 1 (right). */
  add(sound, at = 0, gain = 1, pan = 0) {
    const start = Math.round(at * SAMPLE_RATE);
    const [l, r] = [gain * Math.cos(((pan + 1) * Math.PI) / 4), gain * Math.sin(((pan + 1) * Math.PI) / 4)];
    for (let i = Math.max(0, -start); i < sound.length && start + i < this.length; i++) {
      this.left[start + i] += sound[i] * l;
      this.right[start + i] += sound[i] * r;
    }
    return this;
  }

  mix(track, gain = 1, at = 0) {
    const start = Math.round(at * SAMPLE_RATE);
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

  /** Returns a loop of `seconds`. Sounds that are still audible at its end continue at its start. */
  wrap(seconds) {
    const size = Math.round(seconds * SAMPLE_RATE);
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

/** Returns the number of samples in `n` seconds. */
export const seconds = (n) => Math.round(n * SAMPLE_RATE);
/** Returns the frequency of a MIDI note in hertz. Note 69 has 440 Hz. */
export const pitch = (key) => 440 * 2 ** ((key - 69) / 12);

/** Returns a generator of random numbers from -1 to 1. The same seed gives the same numbers. */
export function createNoise(seed = 1) {
  let a = (seed * 2654435761) >>> 0 || 1;
  return () => {
    a ^= a << 13;
    a ^= a >>> 17;
    a ^= a << 5;
    return (a >>> 0) / 2147483648 - 1;
  };
}
