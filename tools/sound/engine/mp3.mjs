import { Mp3Encoder } from '@breezystack/lamejs';
import { resample } from './resample.mjs';
import { SAMPLE_RATE } from './track.mjs';

const FRAME = 1152;
/** Sample rates of MP3 files, in the order of their codes in the header of a frame. */
const SAMPLE_RATES = [
  // MPEG-2, with 576 samples per frame
  [22050, 24000, 16000],
  // MPEG-1, with 1152 samples per frame
  [44100, 48000, 32000],
];
const ENCODER_DELAY = 576;

/**
 * Encodes a track as MP3. The encoder adds silence at the start and the end. The first frame says how many samples the
 * browser must skip, so that effects start immediately and loops have no gap.
 */
export function mp3(track, { bitRate = 112, sampleRate = SAMPLE_RATE, loop = false } = {}) {
  const length = Math.round((track.length * sampleRate) / SAMPLE_RATE);
  // MP3 mixes neighboring samples. In a loop, the end and the start are neighbors, too. So put a copy of the end before
  // the loop and a copy of the start after it. The data from `infoFrame()` makes browsers skip both copies.
  const lead = loop ? 2 * FRAME : 0;
  const size = length + 2 * lead;
  const integers = [track.left, track.right].map((whole) => {
    const side = resample(whole, length);
    const out = new Int16Array(size);
    for (let i = 0; i < size; i++) {
      const at = i - lead;
      out[i] = Math.round(32767 * Math.max(-1, Math.min(1, side[((at % length) + length) % length])));
    }
    return out;
  });
  const encoder = new Mp3Encoder(2, sampleRate, bitRate);
  const parts = [];
  for (let i = 0; i < size; i += FRAME)
    parts.push(Buffer.from(encoder.encodeBuffer(...integers.map((side) => side.subarray(i, i + FRAME)))));
  parts.push(Buffer.from(encoder.flush()));
  const body = Buffer.concat(parts);
  const full = (body[1] >> 3) & 1;
  if (SAMPLE_RATES[full][(body[2] >> 2) & 3] !== sampleRate)
    throw new Error(`At ${bitRate} kbit/s the encoder lowers the sample rate`);

  const frame = full ? FRAME : FRAME / 2;
  const frameBytes = Math.floor((frame * 125 * bitRate) / sampleRate);
  let frames = 0;
  for (let i = 0; i < body.length; frames++) i += frameBytes + ((body[i + 2] >> 1) & 1);
  const skip = ENCODER_DELAY + lead;
  return Buffer.concat([
    infoFrame(body, full ? 36 : 21, frameBytes, frames, bitRate, skip, frames * frame - length - skip),
    body,
  ]);
}

/**
 * Returns the silent first frame of an MP3 file. From byte `at`, it contains the number of frames, the size of the file,
 * and how many samples browsers must skip at the start (`skip`) and at the end (`pad`).
 */
function infoFrame(body, at, size, frames, bitRate, skip, pad) {
  const info = Buffer.alloc(size);
  body.copy(info, 0, 0, 4);
  info[2] &= ~2;
  info.write('Info', at);
  info.writeUInt32BE(0xf, at + 4);
  info.writeUInt32BE(frames, at + 8);
  info.writeUInt32BE(body.length + size, at + 12);
  for (let i = 0; i < 100; i++) info[at + 16 + i] = Math.floor(i * 2.56);
  info.write('LAME3.100', at + 120);
  info[at + 129] = 1;
  info[at + 140] = bitRate;
  info.writeUIntBE(skip * 4096 + pad, at + 141, 3);
  info.writeUInt32BE(body.length + size, at + 148);
  return info;
}
