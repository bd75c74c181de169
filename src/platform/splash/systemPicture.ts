/** `index.html` shows the picture until the page's own first frame replaces it. */
export function releaseSystemPicture(): void {}
