export { KsLoginForm, type KsLoginFormProps } from './KsLoginForm';
