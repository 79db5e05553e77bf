export { channelListQuery } from './channelListQuery';
export { whenChannelsAreFresh } from './refreshLiveData';
export * from './useCheckConnectedChannel';
export * from './useCheckMembershipSlot';
export * from './useGetChannelDetail';
export * from './useGetChannelList';
export * from './usePostConnectChannel';
export * from './usePostDisconnectChannel';
