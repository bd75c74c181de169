/** The progress bar and the bar with the buttons, which lie over every question. */
export const HeaderHeight = 73;
