/** Sends a request to the service. Nothing else in the app calls `fetch`. */
export const send = (address: string, options: RequestInit): Promise<Response> =>
  fetch(address, options);
