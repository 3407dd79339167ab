import type { PassId } from '../catalogue/types';

export interface DemoProfile {
  contactID: string;
  firstName: string;
  lastName?: string;
  contactType: 'Regular' | 'Kids' | 'PreSchool';
  gender?: 'Female' | 'Male' | 'Others';
  birthYear: number;
  /** Identifiers of favourites, the latest first. */
  favourites?: string[];
  /** Started films and episodes, the latest first; without minutes it was watched to its end. */
  watched?: { id: string; minutes?: number }[];
}

export interface DemoAccount {
  email: string;
  password: string;
  pin: string;
  passes: PassId[];
  /** The owner has switched parental control on. */
  parentalControl?: boolean;
  /** Devices that are signed in already. */
  devices: { serialNo: string; deviceName: string; deviceType: string }[];
  /** The first is the owner's. */
  profiles: DemoProfile[];
}

/** The accounts that exist at every start. Any other address can sign up. */
export const demoAccounts: DemoAccount[] = [
  {
    email: 'ana@example.com',
    password: 'harbour-42',
    pin: '1234',
    passes: ['premium', 'sport'],
    devices: [{ serialNo: 'demo-living-room', deviceName: 'Living room', deviceType: 'androidtv' }],
    profiles: [
      {
        contactID: 'ana',
        firstName: 'Ana',
        lastName: 'Keel',
        contactType: 'Regular',
        gender: 'Female',
        birthYear: 1988,
        favourites: ['harbour-lights', 'paper-comets', 'signals-from-nobody', 'house-of-neem', 'the-tidewatchers'],
        watched: [
          { id: 'harbour-lights-s1e2', minutes: 21 },
          { id: 'the-last-night-ferry', minutes: 64 },
          { id: 'inspector-plumb-retires-s2e1', minutes: 12 },
          { id: 'the-deep-ledger', minutes: 70 },
          { id: 'small-hours-kitchen-s1e3', minutes: 4 },
          { id: 'harbour-lights-s1e1' },
          { id: 'tern-island-s3e2', minutes: 19 },
        ],
      },
      {
        contactID: 'ben',
        firstName: 'Ben',
        contactType: 'Regular',
        gender: 'Male',
        birthYear: 1990,
        favourites: ['island-league', 'slow-lightning', 'wexa-two'],
        watched: [{ id: 'terrace-cricket-s1e1', minutes: 6 }],
      },
      {
        contactID: 'mia',
        firstName: 'Mia',
        contactType: 'Kids',
        gender: 'Female',
        birthYear: 2018,
        watched: [{ id: 'kettle-on-the-moon', minutes: 30 }],
      },
    ],
  },
  {
    email: 'tom@example.com',
    password: 'harbour-42',
    pin: '1234',
    passes: [],
    devices: [],
    profiles: [{ contactID: 'tom', firstName: 'Tom', contactType: 'Regular', gender: 'Male', birthYear: 1975 }],
  },
  {
    email: 'pia@example.com',
    password: 'harbour-42',
    pin: '1234',
    passes: ['premium'],
    parentalControl: true,
    devices: [],
    profiles: [
      {
        contactID: 'pia',
        firstName: 'Pia',
        lastName: 'Reef',
        contactType: 'Regular',
        gender: 'Female',
        birthYear: 1984,
      },
      { contactID: 'leo', firstName: 'Leo', contactType: 'Kids', gender: 'Male', birthYear: 2017 },
    ],
  },
  {
    email: 'full@example.com',
    password: 'harbour-42',
    pin: '1234',
    passes: ['premium'],
    devices: [
      { serialNo: 'demo-phone', deviceName: 'Old phone', deviceType: 'androidmobile' },
      { serialNo: 'demo-tablet', deviceName: 'Kitchen tablet', deviceType: 'iostablet' },
      { serialNo: 'demo-laptop', deviceName: 'Laptop', deviceType: 'web' },
      { serialNo: 'demo-console', deviceName: 'Console', deviceType: 'ps5' },
      { serialNo: 'demo-television', deviceName: 'Holiday home', deviceType: 'tvos' },
    ],
    profiles: [
      { contactID: 'fay', firstName: 'Fay', contactType: 'Regular', gender: 'Female', birthYear: 1969 },
      { contactID: 'gus', firstName: 'Gus', contactType: 'Regular', gender: 'Male', birthYear: 1967 },
      { contactID: 'ida', firstName: 'Ida', contactType: 'Regular', gender: 'Others', birthYear: 1998 },
      { contactID: 'kim', firstName: 'Kim', contactType: 'Kids', gender: 'Female', birthYear: 2016 },
      { contactID: 'lou', firstName: 'Lou', contactType: 'PreSchool', gender: 'Male', birthYear: 2022 },
    ],
  },
];
