import { type ComponentProps, useState } from "react";
import { Image, type ImageProps, StyleSheet, View } from "react-native";
import { Loader } from "#/ui/feedback/Loader";

interface Props extends ImageProps {
  loaderProps?: ComponentProps<typeof Loader>;
}

/** A picture with a spinner in its middle until it has loaded or failed. */
export function ImageWithLoader({ loaderProps, style, onLoadEnd, ...props }: Props) {
  const [isLoading, setLoading] = useState(true);
  return (
    <View>
      <Image
        resizeMode="contain"
        {...props}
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
