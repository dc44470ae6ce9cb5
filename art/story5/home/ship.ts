/** Everything in the ship's cabin. */
export * from './shipBedroom';
export * from './shipKitchen';
export * from './shipLiving';
