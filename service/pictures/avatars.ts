/** The placeholder avatar. The app recognises it by this id. */
export const NO_AVATAR =
  "tavora-assets/upload/68e13ba6dc11039f97f08165d3c89f1b5e5599e844b549a86147aead5a9db864.png";

export const avatarOf = (name: string) => `tavora-assets/upload/portrait-${name.toLowerCase()}.png`;

export const DEFAULT_AVATARS = ["otter", "robin", "hedgehog", "fox", "owl", "seal"].map((animal) => ({
  url: avatarOf(animal),
  content_type: "image/png",
}));
