import { createContext } from 'react';

/** Where the message stands that says what is wrong with a field: screen readers read it out with the field. */
export const ErrorIdContext = createContext<string | undefined>(undefined);
