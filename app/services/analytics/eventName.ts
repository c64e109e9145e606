/** What an event about orders is called in the design in force. */
export const eventName = (name: string, isRedesign?: boolean) =>
  isRedesign ? `${name} - V2` : name;
