/** Her hair: the old curtain, and three new ways. */
export * from './before';
export * from './dragonKing';
export * from './lemon';
export { type Cut, dyeable, worn } from './parts';
export * from './seaFoam';
