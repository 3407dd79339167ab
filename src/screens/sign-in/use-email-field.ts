import { type RefObject, useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';
import { useFocusEffect } from '../../navigation';
import { readLastEmail } from './last-email';

const FOCUS_DELAY_MS = 50;

/** The address: offered from the last time, as long as the viewer hasn't typed. */
export function useOfferedEmail(typed = '') {
  const [email, setEmail] = useState(typed);
  const isTouched = useRef(typed !== '');
  useEffect(() => {
    let isWanted = true;
    readLastEmail().then((last) => {
      if (isWanted && !isTouched.current) setEmail(last);
    });
    return () => {
      isWanted = false;
    };
  }, []);
  const typeEmail = (text: string) => {
    isTouched.current = true;
    setEmail(text);
  };
  return { email, typeEmail };
}

/** Opens the keyboard whenever the screen comes to the front, but never below the film of the start. */
export function useFieldFocus(isSplashDismissed: boolean, isSubmitting?: RefObject<boolean>) {
  const field = useRef<TextInput>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useFocusEffect(
    useCallback(() => {
      if (!isSplashDismissed || isSubmitting?.current) return;
      timer.current = setTimeout(() => {
        if (!isSubmitting?.current) field.current?.focus();
      }, FOCUS_DELAY_MS);
      return () => clearTimeout(timer.current);
    }, [isSplashDismissed, isSubmitting]),
  );

  const releaseField = () => {
    clearTimeout(timer.current);
    field.current?.blur();
    Keyboard.dismiss();
  };
  return { field, releaseField };
}
