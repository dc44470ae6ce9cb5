/** Everything that the old café left him. */
export * from './cafeBedroom';
export * from './cafeKitchen';
export * from './cafeLiving';
