// One line for each folder of screens.
import './system/register';
import './parental-pin/register';
