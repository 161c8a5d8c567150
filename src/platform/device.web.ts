export const device = { modelName: null as string | null };
