import type { Vossel, VosselCollection, VosselCopy, VosselEntity } from '@/domain/cards';
import type { AttendanceMissionParams, Id, LogParams } from './common';

export interface DetailParams extends AttendanceMissionParams {
  tokenId: Id;
}

export interface LenticularPreviewParams {
  vosselToOverlay: Vossel;
  /** 0: from the card's detail, 1: from the collection's action menu. */
  from: 0 | 1;
}

export interface EtiquetteCameraScreenParams extends AttendanceMissionParams {
  vosselToOverlay?: VosselCollection | null;
}

export interface EtiquetteResultScreenParams extends AttendanceMissionParams {
  /** Address of the photo's file. */
  captureResult: string;
  vosselToOverlay: VosselCollection;
  /** Where the card lay when the shutter was pressed; the rotation in radians. */
  transform: { translateX?: number; translateY?: number; scale?: number; rotation?: number };
  /** Width over height. */
  cameraRatio: number;
  logProperties: LogParams;
}

/** The selection screens of copies hand their choice back through a function. */
export type CardRoutes = {
  Detail: DetailParams;
  SendVossel: { vossel: VosselEntity };
  LenticularPreview: LenticularPreviewParams;
  TopLoaderScreen: { tokenId: number };
  EtiquetteCameraScreen: EtiquetteCameraScreenParams | undefined;
  EtiquetteResultScreen: EtiquetteResultScreenParams;
  VosselsInCollectionScreen: { collectionId: string; transferable?: true; gridable?: true };
  ActivitySendCollectionSelectScreen: { toAddress: string; nickname: string };
  ActivitySendVosselsInCollectionSelectScreen: {
    collectionId: string;
    onPressItem: (vossel: VosselCollection & { vosselId: number }) => void;
  };
  ProofshotCollectionSelectScreen: Omit<AttendanceMissionParams, 'rewardMember'> & {
    selectedCollectionId?: string;
  };
  EditProfileCollectionSelectScreen: undefined;
  SpinCollectionSelectScreen: undefined;
  SpinVosselsInCollectionSelectScreen: { collectionId: string };
  DetailLenticularCollectionSelectScreen: {
    baseVossel: { vosselId: number; collectionId: string };
  };
  DetailLenticularVosselsInCollectionSelectScreen: {
    collectionId: string;
    previousSelectedVosselId?: number;
    onUpdateSelectedVosselId: (vosselId: number) => void;
  };
  TopLoaderCollectionSelectScreen: undefined;
  MultipleLenticularCollectionSelectScreen: undefined;
  MultipleLenticularVosselsInCollectionSelectScreen: {
    collectionId: string;
    onUpdateSelectedVossel: (copy: VosselCopy & { collectionId: string }) => void;
  };
};
