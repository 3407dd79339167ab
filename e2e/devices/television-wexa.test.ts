/*
 * Runs the shared television walks for the edition `wexa`.
 */
import { walkIn } from './television-walks';

walkIn('wexa');
