// One line for each folder of screens.
import './system/register';
import './parental-pin/register';
import './permissions/register';
import './update/register';
import './sign-in/register';
import './devices/register';
import './profiles/register';
import './home/register';
import './collections/register';
import './search/register';
import './details/register';
import './event-access/register';
import './my-hub/register';
import './player/register';
import './settings/register';
import './account-deletion/register';
