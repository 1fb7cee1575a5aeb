import { useEffect, useState } from "react";
import { Animated, StyleSheet, View } from "react-native";
import { followsTouches } from "#/platform/controls/touchStyles";
import { useKeysAndWheel } from "#/platform/controls/useKeysAndWheel";
import { Colors } from "#/theme/Colors";
import { ImageWithLoader } from "#/ui/attachments/ImageWithLoader";
import { usePictureSize } from "#/ui/attachments/usePictureSize";
import { GalleryMotion, getPlace } from "#/ui/attachments/viewer/GalleryMotion";
import { useLayout } from "#/ui/hooks/useLayout";

interface Props {
  addresses: readonly string[];
  index: number;
  onTurn: (index: number) => void;
  onClose: () => void;
}

/** Shows one picture at a time. Fingers, mouse and keys turn to the next one, and zoom. */
export function PictureGallery({ addresses, index, onTurn, onClose }: Props) {
  const { onLayout, width, height } = useLayout();
  const size = usePictureSize(addresses[index]);
  const [motion] = useState(() => new GalleryMotion());

  useEffect(() => {
    const fit = size ? Math.min(width / size.width, height / size.height) : 0;
    motion.setScene({
      index,
      count: addresses.length,
      screen: { width, height },
      picture: size ? { width: size.width * fit, height: size.height * fit } : { width, height },
      onTurn,
    });
  }, [motion, index, addresses.length, width, height, size, onTurn]);

  useKeysAndWheel({
    onKey(key) {
      if (key === "ArrowRight") motion.turn(1);
      if (key === "ArrowLeft") motion.turn(-1);
      if (key === "+") motion.zoomBy(1.5);
      if (key === "-") motion.zoomBy(1 / 1.5);
      if (key === "0") motion.resetZoom();
      if (key === "Escape") onClose();
    },
    onWheel: ({ distance, ...point }) => motion.zoomBy(Math.exp(distance / 400), point),
  });

  return (
    <View style={[styles.screen, followsTouches]} onLayout={onLayout} {...motion.handlers}>
      <Animated.View style={[styles.row, { transform: [{ translateX: motion.shift }] }]}>
        {addresses.map((address, place) => {
          // Only the neighbours are loaded in advance, to save memory.
          if (width === 0 || Math.abs(place - index) > 1) return null;
          const isCurrent = place === index;
          const zoom = [{ translateX: motion.x }, { translateY: motion.y }, { scale: motion.scale }];
          return (
            <Animated.View
              // The same address may occur twice.
              key={place}
              aria-hidden={!isCurrent}
              style={[styles.picture, { left: getPlace(place, width) }, isCurrent && { transform: zoom }]}
            >
              <ImageWithLoader
                source={{ uri: address }}
                alt={`Picture ${place + 1} of ${addresses.length}`}
                loaderProps={{ color: Colors.white }}
                style={{ width, height }}
              />
            </Animated.View>
          );
        })}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: "hidden", backgroundColor: Colors.black },
  row: { ...StyleSheet.absoluteFill, pointerEvents: "none" },
  picture: { position: "absolute", top: 0 },
});
