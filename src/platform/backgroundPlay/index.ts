import { requireNativeModule, type NativeModule } from 'expo';
import type { KeepPlaying } from './contract';

/** Written in `modules/background-play`. */
declare class NativeBackgroundPlay extends NativeModule {
  allow(channelId: string, channelName: string, title: string, body: string): Promise<void>;
  end(): Promise<void>;
}
const native = requireNativeModule<NativeBackgroundPlay>('BackgroundPlay');

export const keepPlaying: KeepPlaying = ({ channel, title, body }) => {
  void native.allow(channel.id, channel.name, title, body);
  return () => void native.end();
};
