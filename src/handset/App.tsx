import { NotAvailableScreen } from './screens/not-available/NotAvailableScreen';

export function App() {
  return <NotAvailableScreen />;
}
