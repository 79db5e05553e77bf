import { CameraView, type BarcodeSettings } from 'expo-camera';
import { ImageManipulator } from 'expo-image-manipulator';
import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { TIME_LIMIT } from '@/utils/timeLimit';
import { withinTime } from '@/utils/withinTime';
import type { CameraFacing, CameraPreviewProps } from './contract';
import { turnOf, type UnprocessedPhoto } from './turnOf';

interface Opening {
  isOpen: Promise<void>;
  finish(): void;
}

function startOpening(): Opening {
  let finish = () => {};
  const isOpen = new Promise<void>((resolve) => (finish = resolve));
  return { isOpen, finish };
}

/** Turned and mirrored in one pass, and left alone where it already stands as the preview did. */
async function standLikePreview(
  uri: string,
  photo: UnprocessedPhoto,
  facing: CameraFacing,
): Promise<string> {
  const turn = turnOf(photo, facing);
  if (turn === 0 && facing === 'back') return uri;
  const context = ImageManipulator.manipulate(uri);
  if (turn !== 0) context.rotate(turn);
  if (facing === 'front') context.flip('horizontal');
  return (await (await context.renderAsync()).saveAsync()).uri;
}

/** By default it would read the bar codes of shops too. */
const qrCodes: BarcodeSettings = { barcodeTypes: ['qr'] };

export function CameraPreview({ ref, facing, zoom, onCode }: CameraPreviewProps) {
  const view = useRef<CameraView>(null);
  const opening = useRef<Opening>(null);

  // Another side is another camera, which has to open first. Asked earlier, the library never answers.
  useLayoutEffect(() => {
    opening.current = startOpening();
  }, [facing]);

  useImperativeHandle(ref, () => {
    const capture = async () => {
      await opening.current?.isOpen;
      return view.current?.takePictureAsync({
        quality: 1,
        exif: true,
        skipProcessing: true,
        shutterSound: false,
      });
    };
    return {
      takePhoto: async () => {
        const photo = await withinTime(capture(), TIME_LIMIT.reading);
        if (!photo) throw new Error('The camera has been closed');
        const { uri, width, height, exif } = photo;
        const { Orientation: orientation } = (exif ?? {}) as { Orientation?: number };
        return standLikePreview(uri, { width, height, orientation }, facing);
      },
    };
  }, [facing]);

  return (
    <CameraView
      ref={view}
      facing={facing}
      zoom={zoom}
      animateShutter={false}
      barcodeScannerSettings={qrCodes}
      // `data` is the text in short, or the word "null".
      onBarcodeScanned={onCode && (({ raw }) => raw && onCode(raw))}
      onCameraReady={() => opening.current?.finish()}
      style={StyleSheet.absoluteFill}
    />
  );
}
