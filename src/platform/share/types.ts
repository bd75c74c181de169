/** The picture is one of the app's own. */
export interface InstagramStory {
  picture: number;
  topColor: string;
  bottomColor: string;
  link: string;
}

/** A way to other people that not every device has: where it cannot work, it is absent. */
type SocialShare<Content> = (content: Content) => Promise<{ success: boolean }>;

export interface Share {
  /** Call it in the moment of a press. Rejects when the patient dismisses it. */
  open(content: { message: string } | { url: string }): Promise<{ success: boolean }>;
  /** Fetches the file, without a sign-in, and offers to save or share it. */
  remoteFile(address: string, fileName: string, title: string): Promise<void>;
  /** Takes a link. */
  facebook?: SocialShare<string>;
  /** Ask first whether the phone has the app. */
  instagramStory?: SocialShare<InstagramStory>;
}
