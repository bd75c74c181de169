/** Opens another page beside this one; false when the browser holds it back. */
export function openTab(address: string): boolean {
  // Opened empty first, so that the other page can never reach back into this one.
  const tab = window.open('', '_blank');
  if (!tab) return false;
  tab.opener = null;
  tab.location.href = address;
  return true;
}
