import type { ImageSourcePropType } from 'react-native';

export interface InstagramStory {
  picture: ImageSourcePropType;
  topColor: string;
  bottomColor: string;
  link: string;
}

export interface Share {
  /** Call it in the moment of a press. Rejects when the patient dismisses it. */
  open(content: { message: string } | { url: string }): Promise<{ success: boolean }>;
  /** Fetches the file, without a sign-in, and offers to save or share it. */
  remoteFile(address: string, fileName: string, title: string): Promise<void>;
  facebook(link: string): Promise<{ success: boolean }>;
  instagramStory(story: InstagramStory): Promise<{ success: boolean }>;
}
