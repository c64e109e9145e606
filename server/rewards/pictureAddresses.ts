// Below the service's address. The simulated phone reads them too.

export const PICTURES = 'rewards-pictures';
export const INVITATION_PICTURE = `${PICTURES}/invitation.svg`;
