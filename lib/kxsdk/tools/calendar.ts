/** Days as the player's clock shows them. Times are seconds of the SDK's clock. */

/** The last midnight. */
export const timeDay = (seconds: number) => new Date(seconds * 1000).setHours(0, 0, 0, 0) / 1000;

export const timeInDay = (seconds: number) => seconds - timeDay(seconds);

export const isOneDay = (one: number, other: number) => timeDay(one) === timeDay(other);
