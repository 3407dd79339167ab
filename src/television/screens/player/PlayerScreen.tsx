import { NotAvailableScreen } from '../../../handset';

export const PlayerScreen = () => <NotAvailableScreen name="Player" />;
