// One line for each folder of screens. A television's own take the places of some of them.
import './home/register';
import './channels/register';
import './collections/register';
import './details/register';
import './my-hub/register';
import './player/register';
