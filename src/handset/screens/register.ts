// One line for each folder of screens.
import './system/register';
