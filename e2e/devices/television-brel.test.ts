/*
 * Runs the shared television walks for the edition `brel`.
 */
import { walkIn } from './television-walks';

walkIn('brel');
