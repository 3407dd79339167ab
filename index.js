import './src/platform/crypto/register';
import './src/handset/register';
