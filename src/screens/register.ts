// One line for each folder of screens.
import './parental-pin/register';
import './permissions/register';
import './update/register';
import './sign-in/register';
import './sign-up/register';
import './onboarding/register';
import './welcome/register';
import './devices/register';
import './profiles/register';
import './search/register';
import './event-access/register';
import './settings/register';
import './more/register';
import './account-deletion/register';
