import { createContext } from 'react';

/** The id of a field's error message: screen readers read it out with the field. */
export const ErrorIdContext = createContext<string | undefined>(undefined);
