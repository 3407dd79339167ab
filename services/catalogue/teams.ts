/*
 * Supplies the looks of team fixtures and the competition details that sports titles carry.
 * `meeting` joins a ground colour, chosen by sport, with the shirt colour of each club. The
 * functions after it return a fresh `Sports` value in which only the stage comes from the caller.
 */
import type { Look, Sports } from './types';

/** Each club's colours: shirt and trim. */
const teams = {
  Gulls: ['#e8eef7', '#1d4ed8'],
  Harriers: ['#7f1d1d', '#fbbf24'],
  Herons: ['#0e7490', '#e0f2fe'],
  Kestrels: ['#b45309', '#1c1917'],
  Rovers: ['#dc2626', '#ffffff'],
  Shags: ['#111827', '#34d399'],
  Terns: ['#0ea5e9', '#0f172a'],
  Tuis: ['#4338ca', '#a7f3d0'],
  'Ambermouth Town': ['#f59e0b', '#1f2937'],
  'Oxbourne United': ['#15803d', '#fef9c3'],
  'Port Tarrow': ['#1e3a8a', '#fca5a5'],
  'Saltmarsh City': ['#be185d', '#fdf2f8'],
  Comets: ['#7c3aed', '#fde047'],
  Magnets: ['#0f766e', '#f97316'],
  Sparks: ['#ea580c', '#fff7ed'],
  Tides: ['#0369a1', '#bae6fd'],
} as const;
export type Team = keyof typeof teams;

/**
 * Becomes the dark colour of the look: a Rugby meeting of Gulls and Terns gives '#08251a',
 * '#e8eef7', '#0ea5e9'.
 */
const grounds = { Rugby: '#08251a', Football: '#0a2a12', Netball: '#1c1033', Cricket: '#10261f' };
export type TeamSport = keyof typeof grounds;

/** A picture in which two clubs meet under the lights. */
export const meeting = (sport: TeamSport, home: Team, away: Team): Look => ({
  colors: [grounds[sport], teams[home][0], teams[away][0]],
  motif: 'versus',
});

export const islandLeague = (stage: string): Sports => ({
  sport: 'Rugby',
  league: 'Island League',
  competition: 'island-league',
  stage,
});

export const coastalCup = (stage: string): Sports => ({
  sport: 'Netball',
  league: 'Coastal Cup',
  competition: 'coastal-cup',
  stage,
});

export const threeCapes = (stage: string): Sports => ({
  sport: 'Cycling',
  league: 'Tour of the Three Capes',
  competition: 'three-capes',
  stage,
});

/**
 * Sets no `competition`, unlike the three above, so the result points to no collection.
 */
export const northernDivision = (stage: string): Sports => ({ sport: 'Football', league: 'Northern Division', stage });
