import './platform/crypto/register';
import './application/register';
import './screens/register';
import './handset/register';
import './television/register';
