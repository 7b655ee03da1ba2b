/*
 * Draws the sparks shaders over a whole canvas with WebGL 2. The constructor does the setup that
 * stays the same for all frames, `resize` sets the size in pixels, and `start` runs a loop that
 * only updates the time. Call `resize` before the first `start`, or the shader divides by a
 * resolution of 0.
 */
import { prefersLessMotion } from '@/core/device-class';
import { SPARKS_FRAGMENT, SPARKS_VERTEX } from './sparks-shader';

/** The image is blurry anyway, so it needs fewer pixels than the screen has. */
const RENDER_SCALE = 0.75;

/** Returns null if the device can't compile or link the shaders. */
export function createShaderProgram(gl: WebGL2RenderingContext, vertex: string, fragment: string) {
  const program = gl.createProgram();
  const shaders = [[gl.VERTEX_SHADER, vertex] as const, [gl.FRAGMENT_SHADER, fragment] as const].map(
    ([type, source]) => {
      const shader = gl.createShader(type)!;
      gl.shaderSource(shader, source);
      gl.compileShader(shader);
      gl.attachShader(program, shader);
      return shader;
    },
  );
  gl.linkProgram(program);
  const linked = gl.getProgramParameter(program, gl.LINK_STATUS) as boolean;
  // The shaders are still attached, so this only marks them: they are freed along with the
  // program.
  for (const shader of shaders) gl.deleteShader(shader);
  if (linked) return program;
  gl.deleteProgram(program);
  return null;
}

export class SparksRenderer {
  private readonly gl: WebGL2RenderingContext;
  private readonly program: WebGLProgram;
  private readonly time: WebGLUniformLocation | null;
  private readonly resolution: WebGLUniformLocation | null;
  private readonly startTime = performance.now();
  private frame = 0;

  /**
   * Throws if there is no WebGL 2 context or the program can't be linked, so a finished instance
   * can always draw.
   */
  constructor(private readonly canvas: HTMLCanvasElement) {
    const gl = canvas.getContext('webgl2', { antialias: false });
    if (!gl) throw new Error('WebGL2 is not supported');
    const program = createShaderProgram(gl, SPARKS_VERTEX, SPARKS_FRAGMENT);
    if (!program) throw new Error('Failed to create sparks drifting shader program');
    this.gl = gl;
    this.program = program;
    this.time = gl.getUniformLocation(program, 'uTime');
    this.resolution = gl.getUniformLocation(program, 'uResolution');

    gl.bindBuffer(gl.ARRAY_BUFFER, gl.createBuffer());
    // Four corners in clip space, drawn as a strip of two triangles that covers the canvas.
    gl.bufferData(gl.ARRAY_BUFFER, new Float32Array([-1, -1, 1, -1, -1, 1, 1, 1]), gl.STATIC_DRAW);
    const position = gl.getAttribLocation(program, 'a_position');
    gl.enableVertexAttribArray(position);
    gl.vertexAttribPointer(position, 2, gl.FLOAT, false, 0, 0);
    gl.useProgram(program);
    gl.enable(gl.BLEND);
    gl.blendFunc(gl.SRC_ALPHA, gl.ONE_MINUS_SRC_ALPHA);
  }

  /** `width` and `height` are in CSS px. */
  resize(width: number, height: number) {
    // Screens with a high density count as 1. A width of 390 at a ratio of 3 gives 390 * 0.75 =
    // 292.5, so 292 px. A hidden canvas with size 0 still gets 1 px.
    const ratio = Math.min(devicePixelRatio || 1, 1) * RENDER_SCALE;
    const [w, h] = [width, height].map((side) => Math.max(1, Math.floor(side * ratio))) as [number, number];
    // Setting the size clears a canvas even if the value is the same, so do it only for a real
    // change.
    if (this.canvas.width !== w || this.canvas.height !== h)
      Object.assign(this.canvas, { width: w, height: h });
    this.gl.viewport(0, 0, w, h);
    this.gl.uniform2f(this.resolution, w, h);
  }

  /** If the player wants less motion, only a single frame is drawn. */
  start() {
    // Without this, a second call would leave two loops running, and `stop` could cancel only one.
    cancelAnimationFrame(this.frame);
    const draw = (now: number) => {
      // Frame timestamps use the same clock as `performance.now()`, so this gives seconds since
      // construction. The time goes on during a stop, so the image jumps ahead afterwards.
      this.gl.uniform1f(this.time, (now - this.startTime) / 1000);
      this.gl.drawArrays(this.gl.TRIANGLE_STRIP, 0, 4);
      if (!prefersLessMotion()) this.frame = requestAnimationFrame(draw);
    };
    this.frame = requestAnimationFrame(draw);
  }

  stop() {
    cancelAnimationFrame(this.frame);
  }

  /**
   * Cancels the pending frame first, so that none draws with the deleted program.
   */
  dispose() {
    this.stop();
    this.gl.deleteProgram(this.program);
  }
}
