/*
 * Makes a mirror plane whose shader bends the reflection with noise and mixes it with the water
 * colour. The caller has to add the returned mesh to the scene.
 */
import * as THREE from 'three';
import { Reflector } from 'three/addons/objects/Reflector.js';

/** Water with small waves that reflects the scene. */
export function water({
  at = [0, 0, 0],
  size = [200, 200],
  color = '#16223a',
  detail = 640,
  waves = 0.5,
  clear = 0.1,
}) {
  const deep = new THREE.Color(color);
  // `airFbm`, `throughAir` and the declaration of `vAir` must already be in
  // `THREE.ShaderChunk.fog_pars_fragment` when this runs, or the shader won't compile. `toFixed`
  // writes the settings as float literals, so 1 becomes 1.000. Seen from straight above, the
  // mirror share is `clear`; at a flat angle it rises to the cap of 0.92.
  const mirror = new Reflector(new THREE.PlaneGeometry(...size), {
    textureWidth: detail,
    textureHeight: detail * 2,
    multisample: 0,
    clipBias: 0.01,
    shader: {
      name: 'Water',
      uniforms: {
        color: { value: null },
        tDiffuse: { value: null },
        textureMatrix: { value: null },
        fogColor: { value: new THREE.Color() },
      },
      vertexShader: `uniform mat4 textureMatrix; varying vec4 vUv; varying vec3 vAir; void main() { vUv = textureMatrix * vec4(position, 1.0); vAir = (modelMatrix * vec4(position, 1.0)).xyz; gl_Position = projectionMatrix * modelViewMatrix * vec4(position, 1.0); }`,
      fragmentShader: `#define USE_FOG\n uniform sampler2D tDiffuse; varying vec4 vUv;\n${THREE.ShaderChunk.fog_pars_fragment.replace('uniform vec3 fogColor;', '')}
        void main() {
          vec3 way = normalize(vAir - cameraPosition);
          float r1 = airFbm(vec3(vAir.x * 0.9, vAir.z * 3.2, 1.0) * ${waves.toFixed(3)}) - 0.47, r2 = airFbm(vec3(vAir.x * 0.9, vAir.z * 3.2, 9.0) * ${waves.toFixed(3)}) - 0.47;
          vec4 at = vUv; at.x += r1 * 0.05 * at.w; at.y += r2 * 0.12 * at.w;
          vec3 back = texture2DProj(tDiffuse, at).rgb;
          float mirror = mix(${clear.toFixed(3)}, 1.0, pow(1.0 - max(-way.y, 0.0), 3.0));
          vec3 c = mix(vec3(${deep.r.toFixed(4)}, ${deep.g.toFixed(4)}, ${deep.b.toFixed(4)}), back, clamp(mirror, 0.0, 0.92));
          c += smoothstep(0.12, 0.3, r1 + r2) * back * 0.6;
          gl_FragColor = vec4(throughAir(c, vAir), 1.0);
        }`,
    },
  });
  // A plane geometry stands upright and faces +z, so a quarter turn lays it flat with its mirror
  // side up.
  mirror.rotation.x = -Math.PI / 2;
  mirror.position.set(...at);
  return mirror;
}
