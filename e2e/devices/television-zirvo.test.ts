/*
 * Runs the shared television walks for the edition `zirvo`.
 */
import { walkIn } from './television-walks';

walkIn('zirvo');
