import {
  colorBitGl,
  compileHighShaderGlProgram,
  DefaultBatcher,
  ExtensionType,
  extensions,
  generateTextureBatchBitGl,
  getBatchSamplersUniformGroup,
  roundPixelsBitGl,
  Shader,
  UniformGroup,
} from 'pixi.js';

/** By the state of a sprite: go where PixiJS keeps its flag for rounding to whole pixels, which has room for more. */
export const MARKS = [0, 2, 3];

/** Grey pictures are drawn along with the others: the state comes with the data of each corner. */
const greyBit = {
  name: 'grey-bit',
  vertex: {
    header: 'out float vGrey; out float vNegative;',
    main: `vGrey = aTextureIdAndRound.x == ${MARKS[1]}. ? 1. : 0.;
      vNegative = aTextureIdAndRound.x == ${MARKS[2]}. ? 1. : 0.;`,
    end: 'vColor = mix(vColor, vec4(1.), vNegative);',
  },
  fragment: {
    header: 'in float vGrey; in float vNegative;',
    main: `float light = dot(outColor.rgb, vec3(.299, .587, .114));
      outColor.rgb = mix(outColor.rgb, vec3(light), vGrey);
      outColor = mix(outColor, vec4(vec3(1. - light), 1.), vNegative);`,
  },
};

/** Towards the edges of a clip everything may fade out: all in pixels of the canvas, from its lower left corner. */
export const fade = new UniformGroup({
  /** Left, bottom, right, top. */
  uFadeArea: { value: new Float32Array(4), type: 'vec4<f32>' },
  /** For each edge how much comes back with a pixel. */
  uFadeSlopes: { value: new Float32Array(4), type: 'vec4<f32>' },
});

const fadeBit = {
  name: 'fade-bit',
  fragment: {
    header: 'uniform vec4 uFadeArea; uniform vec4 uFadeSlopes;',
    main: `vec4 fromEdge = vec4(gl_FragCoord.xy - uFadeArea.xy, uFadeArea.zw - gl_FragCoord.xy);
      vec4 seen = clamp(fromEdge * uFadeSlopes + step(uFadeSlopes, vec4(0.)), 0., 1.);
      outColor *= seen.x * seen.y * seen.z * seen.w;`,
  },
};

let shader: Shader | undefined;

export function shaderFor(maxTextures: number): Shader {
  shader ??= new Shader({
    glProgram: compileHighShaderGlProgram({
      name: 'engine',
      bits: [colorBitGl, generateTextureBatchBitGl(maxTextures), greyBit, fadeBit, roundPixelsBitGl],
    }),
    resources: { batchSamplers: getBatchSamplersUniformGroup(maxTextures), fade },
  });
  return shader;
}

export const BATCHER = 'engine';

/** PixiJS's own batcher, with a shader that knows grey. */
class GreyBatcher extends DefaultBatcher {
  constructor(options: ConstructorParameters<typeof DefaultBatcher>[0]) {
    super(options);
    (this as { name: string }).name = BATCHER;
    this.shader = shaderFor(options.maxTextures);
  }
}

extensions.add({ type: ExtensionType.Batcher, name: BATCHER, ref: GreyBatcher });
