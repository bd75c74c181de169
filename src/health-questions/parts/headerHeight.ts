import { createContext } from 'react';

/** How much of the display the header covers that lies over every question, measured from the top edge. */
export const QuestionHeaderHeight = createContext(0);
