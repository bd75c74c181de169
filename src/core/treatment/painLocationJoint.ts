export interface PainLocation {
  location: string;
  lateral_location?: string | null;
}

/** The joint as the texts name it: "left_knee", or "neck" where there are no sides. The server writes a missing side as "undefined", too. */
export const painLocationJoint = ({ location, lateral_location: side }: PainLocation): string =>
  side && side !== 'undefined' ? `${side}_${location}` : location;
