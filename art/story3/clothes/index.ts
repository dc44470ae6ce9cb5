/** Her clothes, on the canvas that all people share. */
export * from './before';
export * from './dragonKing';
export * from './lemon';
export { type Dress, GREY } from './parts';
export * from './seaFoam';
