// Counts what the page's textures take on the GPU, by watching every call that makes or drops one.
import { Page } from '../../src/engine/Page';

const bytes = new Map<WebGLTexture, number>();
const { texImage2D, texStorage2D, generateMipmap, deleteTexture } = WebGL2RenderingContext.prototype;

/** Every texture here has four bytes a pixel. */
function note(gl: WebGL2RenderingContext, level: number, width: number, height: number) {
  const texture: WebGLTexture | null = gl.getParameter(gl.TEXTURE_BINDING_2D);
  if (texture && level === 0) bytes.set(texture, width * height * 4);
}

Object.assign(WebGL2RenderingContext.prototype, {
  texImage2D(this: WebGL2RenderingContext, ...args: unknown[]) {
    Reflect.apply(texImage2D, this, args);
    const [target, level] = args as number[];
    if (target !== this.TEXTURE_2D) return;
    // The short form takes the size from the picture.
    const { width, height } = args.length > 6 ? { width: args[3], height: args[4] } : (args[5] as ImageBitmap);
    note(this, level, width as number, height as number);
  },
  texStorage2D(this: WebGL2RenderingContext, ...args: Parameters<typeof texStorage2D>) {
    texStorage2D.apply(this, args);
    note(this, 0, args[3], args[4]);
  },
  generateMipmap(this: WebGL2RenderingContext, target: number) {
    generateMipmap.call(this, target);
    const texture: WebGLTexture | null = this.getParameter(this.TEXTURE_BINDING_2D);
    if (texture) bytes.set(texture, (bytes.get(texture) ?? 0) * (4 / 3));
  },
  deleteTexture(this: WebGL2RenderingContext, texture: WebGLTexture | null) {
    deleteTexture.call(this, texture);
    if (texture) bytes.delete(texture);
  },
});

let coming = 0;
const { unpack } = Page.prototype;
Page.prototype.unpack = function (this: Page) {
  coming++;
  return unpack.call(this).finally(() => coming--);
};

/** Whether the game has asked for pages that are not there yet. */
export const texturesAreComing = () => coming > 0;

/** In MB. */
export const textureMemory = () => [...bytes.values()].reduce((sum, size) => sum + size, 0) / 2 ** 20;
