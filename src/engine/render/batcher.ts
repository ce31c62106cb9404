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
} from 'pixi.js';

/** Goes where PixiJS keeps its flag for rounding to whole pixels, which has room for more. */
export const GREY = 2;

/** Grey pictures are drawn along with the others: whether a corner is grey comes with its data. */
const greyBit = {
  name: 'grey-bit',
  vertex: {
    header: 'out float vGrey;',
    main: `vGrey = aTextureIdAndRound.x == ${GREY}. ? 1. : 0.;`,
  },
  fragment: {
    header: 'in float vGrey;',
    main: 'outColor.rgb = mix(outColor.rgb, vec3(dot(outColor.rgb, vec3(.299, .587, .114))), vGrey);',
  },
};

let shader: Shader | undefined;

function shaderFor(maxTextures: number): Shader {
  shader ??= new Shader({
    glProgram: compileHighShaderGlProgram({
      name: 'engine',
      bits: [colorBitGl, generateTextureBatchBitGl(maxTextures), greyBit, roundPixelsBitGl],
    }),
    resources: { batchSamplers: getBatchSamplersUniformGroup(maxTextures) },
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
