/** Who has come up to here in the campaign fights for ore. */
export const ORE_WAR_STAGE = 200;

/** What it takes to enter a city: troops have to be there, supply is used up. */
export const ENTRY = { troops: 50, supply: 20 };
