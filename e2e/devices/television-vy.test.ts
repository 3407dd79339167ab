/*
 * Runs the shared television walks for the edition `vy`.
 */
import { walkIn } from './television-walks';

walkIn('vy');
