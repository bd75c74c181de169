export interface DropInCall {
  dropInCallState?: 'claimed' | 'in_review' | 'canceled';
  showDropInCallCard: 'init' | 'show' | 'hide';
}

const none: DropInCall = { showDropInCallCard: 'hide' };

/** The first call that a patient can drop in to. Until such calls are there, nobody has one. */
export const useShowDropInCallCard = (): DropInCall => none;
