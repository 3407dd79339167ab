import { type ComponentType, useEffect, useRef } from 'react';
import { giveUpSignIn } from '../store';

/** What a form is given: it reports what's typed, and a press sends it. */
export interface CredentialsFormProps {
  onPress: () => Promise<unknown>;
  onChangeEmail: (email: string) => void;
  onChangePassword: (password: string) => void;
  /** Looks for an account of the typed address. */
  searchAccount?: () => Promise<unknown>;
}
type WidgetProps<Props> = Omit<Props, keyof CredentialsFormProps>;

type Send = (email: string, password: string) => Promise<unknown>;
type Search = (email: string) => Promise<unknown>;

function withCredentials<Props extends object>(Component: ComponentType<Props>, send: Send, searchAccount?: Search) {
  return function CredentialsWidget(props: WidgetProps<Props>) {
    const credentials = useRef({ email: '', password: '' });
    const running = useRef<Promise<unknown>>(undefined);
    useEffect(
      () => () => {
        if (running.current) giveUpSignIn();
      },
      [],
    );
    const form: CredentialsFormProps = {
      onPress: () => {
        const { email, password } = credentials.current;
        // A second press while the first is on its way changes nothing.
        running.current ??= send(email.trim(), password).finally(() => {
          running.current = undefined;
        });
        return running.current;
      },
      onChangeEmail: (email) => {
        credentials.current.email = email;
      },
      onChangePassword: (password) => {
        credentials.current.password = password;
      },
      searchAccount: searchAccount && (() => searchAccount(credentials.current.email.trim())),
    };
    return <Component {...(props as Props)} {...form} />;
  };
}

/** A form whose press signs in. */
export const withLoginWidget = <Props extends object>(
  Component: ComponentType<Props>,
  login: Send,
  searchAccount?: Search,
) => withCredentials(Component, login, searchAccount);

/** A form whose press makes an account. */
export const withSignupWidget = <Props extends object>(Component: ComponentType<Props>, signup: Send) =>
  withCredentials(Component, signup);
