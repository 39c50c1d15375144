import { requestPhotoPermission } from '@corvane/platform/photo-picker';
import { useEffect, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';

import { CameraSvg } from '@/artwork/drawings';
import { Analytics, Events } from '@/foundation/reports/analytics';
import { overlayController } from '@/foundation/controller-slots';
import { navigateToDevicePermissionsPage } from '@/navigation/page-openers';
import { PAGES_STRINGS } from '@/texts/pages-strings';
import { commonColor } from '@/theme/common-color';
import { IconButton } from '@/ui/buttons/icon-button';
import { ScreenTemplate } from '@/ui/screen-template';
import { useBackHandler } from '@/ui/use-back-handler';
import { useClosePage } from '@/ui/use-close-page';
import { useStyles } from '@/ui/use-styles';

import { ImageSections } from './image-sections';
import { pickLibraryImage } from './pick-library-image';
import { type PickImageItem, type SelectedImage, stringsToUnsplashImages } from './picked-images';

declare module '@/navigation/page-props' {
  interface PageProps {
    'bv.PickImagePage': PickImagePageProps;
  }
}

export type PickImagePageProps = {
  /** Addresses of suggested pictures. */
  defaultImages?: string[];
  setSelectedImage: (image: SelectedImage) => void;
  initialSearchText?: string;
  /** Draws the pictures in portrait. */
  verticalImages?: boolean;
  onPageClose?: () => void;
};

/** The keyboard leaves first. */
const CLOSE_DELAY_MS = 500;

const TEXTS = PAGES_STRINGS['bv.IdeaQualityDrawer'].imageModal;
const { openIdeaImageSelector, selectIdeaImage } = Events.creation;

/** Lets the user choose one picture, from the photo library or from suggestions. */
export function PickImagePage({
  defaultImages = NO_IMAGES,
  setSelectedImage,
  initialSearchText,
  verticalImages,
  onPageClose,
}: PickImagePageProps) {
  const { colorScheme } = useStyles();
  const { surfaces, text } = commonColor[colorScheme];
  const searchField = useRef<TextInputInstance>(null);
  const { closePage, isOpen, leaveOnce } = useClosePage();
  const recommendedImages = useRecommendedImages(defaultImages);

  useEffect(() => Analytics.logEvent(openIdeaImageSelector, {}, ['amplitude']), []);

  function leave() {
    searchField.current?.blur();
    setTimeout(() => {
      closePage();
      onPageClose?.();
    }, CLOSE_DELAY_MS);
  }

  const onBackPress = () => leaveOnce(leave);
  useBackHandler(onBackPress);

  const selectImage = (image: SelectedImage) =>
    leaveOnce(() => {
      Analytics.logEvent(selectIdeaImage, {}, ['amplitude']);
      setSelectedImage(image);
      leave();
    });

  async function onPickImagePress() {
    try {
      if (!(await requestPhotoPermission())) {
        void navigateToDevicePermissionsPage({ props: { type: 'gallery' } });
        return;
      }
      const image = await pickLibraryImage();
      if (image && isOpen()) selectImage(image);
    } catch {
      overlayController?.showToast({ type: 'error-toast', errorText: TEXTS.pickError });
    }
  }

  return (
    <ScreenTemplate
      testID="pick-image-modal"
      containerStyle={{ backgroundColor: surfaces.surface }}
      topbarProps={{
        type: 'background-straight',
        title: TEXTS.title,
        onClose: onBackPress,
        contentStyle: { backgroundColor: surfaces.surface },
        rightComponent: (
          <IconButton colorScheme={colorScheme} accessibilityLabel={TEXTS.photoLibrary} onPress={onPickImagePress}>
            <CameraSvg width={20} height={20} fill={text.primary} />
          </IconButton>
        ),
      }}
    >
      <ImageSections
        {...{ searchField, initialSearchText, recommendedImages, verticalImages }}
        setSelectedImage={selectImage}
      />
    </ScreenTemplate>
  );
}

const NO_IMAGES: string[] = [];

function useRecommendedImages(addresses: string[]) {
  const [images, setImages] = useState<PickImageItem[]>([]);
  useEffect(() => {
    let isGone = false;
    void stringsToUnsplashImages(addresses).then((found) => !isGone && setImages(found));
    return () => {
      isGone = true;
    };
  }, [addresses]);
  return images;
}
