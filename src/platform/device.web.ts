export const device = {
  platform: "web",
  modelName: null as string | null,
  // A browser would have to ask an outside service.
  ipAddress: async () => "",
};
