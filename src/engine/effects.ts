import {
  BatcherPipe,
  colorBitGl,
  compileHighShaderGlProgram,
  DefaultBatcher,
  type DefaultShader,
  ExtensionType,
  extensions,
  generateTextureBatchBitGl,
  getBatchSamplersUniformGroup,
  roundPixelsBitGl,
  Shader,
} from 'pixi.js';

/**
 * Grey and flashing pictures are drawn together with all others, in the same draw call. How grey and how bright one
 * is travels with its corners, in the number that tells PixiJS to round pixels, which this engine never does:
 * the upper byte holds the grey, the lower one the flash. An odd number could be taken for the wish to round.
 */
export const packEffect = (grey: number, flash: number) =>
  (Math.round(grey * 255) << 8) | (Math.round(flash * 127) << 1);

const effectBit = {
  name: 'effect-bit',
  vertex: {
    header: 'out vec2 vEffect;',
    main: 'vEffect = vec2(floor(aTextureIdAndRound.x / 256.) / 255., mod(aTextureIdAndRound.x, 256.) / 254.);',
  },
  fragment: {
    header: 'in vec2 vEffect;',
    main: `
      vec3 grey = vec3(dot(outColor.rgb, vec3(0.3, 0.59, 0.11)));
      outColor.rgb = mix(mix(outColor.rgb, grey, vEffect.x), vec3(outColor.a), vEffect.y);
    `,
  },
};

const shaders = new Map<number, Shader>();

function shaderFor(maxTextures: number) {
  let shader = shaders.get(maxTextures);
  if (!shader) {
    const bits = [colorBitGl, generateTextureBatchBitGl(maxTextures), effectBit, roundPixelsBitGl];
    const glProgram = compileHighShaderGlProgram({ name: 'batch-with-effects', bits });
    shader = new Shader({ glProgram, resources: { batchSamplers: getBatchSamplersUniformGroup(maxTextures) } });
    shaders.set(maxTextures, shader);
  }
  return shader as DefaultShader;
}

type Quad = Parameters<DefaultBatcher['packQuadAttributes']>[0];
type Triangles = Parameters<DefaultBatcher['packAttributes']>[0];

const NAME = 'effects';

class EffectBatcher extends DefaultBatcher {
  static override readonly extension = { type: [ExtensionType.Batcher], name: NAME } as never;

  constructor(options: { maxTextures: number }) {
    super(options);
    this.name = NAME as never;
    this.shader = shaderFor(options.maxTextures);
  }

  // Written out, because these run for every picture that moves.
  override packQuadAttributes(element: Quad, floats: Float32Array, ints: Uint32Array, index: number, texture: number) {
    takeEffect(element);
    super.packQuadAttributes(element, floats, ints, index, texture);
  }

  override packAttributes(element: Triangles, floats: Float32Array, ints: Uint32Array, index: number, texture: number) {
    takeEffect(element);
    super.packAttributes(element, floats, ints, index, texture);
  }
}

function takeEffect(element: Quad | Triangles) {
  const { renderable } = element as unknown as { renderable?: { effect?: number } };
  element.roundPixels = (renderable?.effect ?? 0) as never;
}

/** Hands everything that is drawn to the one batcher that knows the effects. */
class EffectBatcherPipe extends BatcherPipe {
  override addToBatch(...[element, instructions]: Parameters<BatcherPipe['addToBatch']>) {
    element.batcherName = NAME;
    super.addToBatch(element, instructions);
  }
}

/** @internal To be called before the renderer is made. */
export function installEffects() {
  extensions.remove(BatcherPipe);
  extensions.add(EffectBatcher, EffectBatcherPipe);
}
