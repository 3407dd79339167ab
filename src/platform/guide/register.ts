// A device application brings the guide's views itself.
export {};
