import { type ComponentProps, useState } from "react";
import { Image, type ImageProps, type ImageURISource, StyleSheet, View } from "react-native";
import { useLocalFileAddress } from "#/platform/files/localFiles";
import { Loader } from "#/ui/feedback/Loader";

interface Props extends Omit<ImageProps, "source"> {
  /** Also a file on the device: one that was picked, with what has been drawn on it, or one kept for offline work. */
  source: ImageURISource;
  loaderProps?: ComponentProps<typeof Loader>;
}

/** A picture with a spinner in its middle until it has loaded or failed. */
export function ImageWithLoader({ source, loaderProps, style, onLoadEnd, ...props }: Props) {
  const [isLoading, setLoading] = useState(true);
  const address = useLocalFileAddress(source.uri ?? "");
  return (
    <View>
      <Image
        resizeMode="contain"
        // The browser's Image takes no `alt`.
        aria-label={props.alt}
        {...props}
        source={{ ...source, uri: address || undefined }}
        style={style}
        onLoadEnd={() => {
          setLoading(false);
          onLoadEnd?.();
        }}
      />
      {isLoading && (
        <View style={styles.loader}>
          <Loader size="small" {...loaderProps} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  loader: {
    ...StyleSheet.absoluteFill,
    alignItems: "center",
    justifyContent: "center",
    pointerEvents: "none",
  },
});
