import { Mp3Encoder } from '@breezystack/lamejs';
import { RATE } from './track.mjs';

const FRAME = 1152;
const ENCODER_DELAY = 576;

/**
 * MP3 bytes of a track. The encoder puts silence before and after what it is given; a first frame in the
 * usual form tells players how much to leave out, so that effects start at once and loops have no gap.
 * A loop is encoded together with what lies around its seam, which makes the seam exact.
 */
export function mp3(track, { rate = 112, loop = false } = {}) {
  const lead = loop ? 2 * FRAME : 0;
  const size = track.length + 2 * lead;
  const integers = [track.left, track.right].map((side) => {
    const out = new Int16Array(size);
    for (let i = 0; i < size; i++) {
      const at = i - lead;
      out[i] = Math.round(
        32767 * Math.max(-1, Math.min(1, side[((at % track.length) + track.length) % track.length])),
      );
    }
    return out;
  });
  const encoder = new Mp3Encoder(2, RATE, rate);
  const parts = [];
  for (let i = 0; i < size; i += FRAME)
    parts.push(Buffer.from(encoder.encodeBuffer(...integers.map((side) => side.subarray(i, i + FRAME)))));
  parts.push(Buffer.from(encoder.flush()));
  const body = Buffer.concat(parts);
  if ((body[2] >> 2) & 3) throw new Error(`At ${rate} kbit/s the encoder lowers the sample rate`);

  let frames = 0;
  for (let i = 0; i < body.length; frames++)
    i += Math.floor((144000 * rate) / RATE) + ((body[i + 2] >> 1) & 1);
  const skip = ENCODER_DELAY + lead;
  return Buffer.concat([guide(body, frames, rate, skip, frames * FRAME - track.length - skip), body]);
}

/** The silent first frame with the counts of frames, bytes and samples to skip. */
function guide(body, frames, rate, skip, pad) {
  const size = Math.floor((144000 * rate) / RATE);
  const info = Buffer.alloc(size);
  body.copy(info, 0, 0, 4);
  info[2] &= ~2;
  info.write('Info', 36);
  info.writeUInt32BE(0xf, 40);
  info.writeUInt32BE(frames, 44);
  info.writeUInt32BE(body.length + size, 48);
  for (let i = 0; i < 100; i++) info[52 + i] = Math.floor(i * 2.56);
  info.write('LAME3.100', 156);
  info[165] = 1;
  info[176] = rate;
  info.writeUIntBE(skip * 4096 + pad, 177, 3);
  info.writeUInt32BE(body.length + size, 184);
  return info;
}
