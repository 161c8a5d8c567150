export const device = {
  platform: "web",
  // A browser would have to ask an outside service.
  ipAddress: async () => "",
};
