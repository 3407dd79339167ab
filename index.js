import './src/platform/crypto/register';
import './src/handset/register';
import './src/television/register';
