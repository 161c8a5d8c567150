export const device = {
  platform: "web",
  // A browser could only learn it from an external service.
  ipAddress: async () => "",
};
