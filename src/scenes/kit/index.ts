/** The parts that all scenes and pages are built from, so that they look alike and change together. */
export * from './Bar';
export * from './buttons';
export * from './Cover';
export * from './Fit';
export * from './priceTag';
export * from './surfaces';
export * from './texts';
