export const dayToSec = (days: number): number => days * 86400;
export const secToDay = (seconds: number): number => seconds / 86400;
export const secToHour = (seconds: number): number => seconds / 3600;
export const hourToSec = (hours: number): number => hours * 3600;
export const minToSec = (minutes: number): number => minutes * 60;
