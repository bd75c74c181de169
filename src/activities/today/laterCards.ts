import type { ComponentType } from 'react';

// The card that groups put on Today. They are still to come: until then nobody asks for it.

export const GroupsActivityCard: ComponentType = () => null;
