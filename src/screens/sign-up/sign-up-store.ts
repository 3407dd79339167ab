import { create } from 'zustand';

interface SignUpState {
  email: string;
  password: string;
  setEmail(email: string): void;
  setPassword(password: string): void;
}

/** What the first steps of a sign-up by password have accepted. It's only kept in memory. */
export const useLocalStore = create<SignUpState>((set) => ({
  email: '',
  password: '',
  setEmail: (email) => set({ email }),
  setPassword: (password) => set({ password }),
}));
