// A device application brings the player's modules and views itself.
export {};
