using GameEngine;

namespace Tests.Drawing;

/// <summary>Reads back what has been drawn.</summary>
internal static class RenderedPicture
{
    /// <summary>Returns the pixels of a render texture, or of the window if the target is null.</summary>
    public static Texture Read(RenderTexture? target, int width, int height)
    {
        var picture = new Texture(width, height);
        Gpu.Target = target;
        Gpu.ReadPixels(picture, new Rect(0, 0, width, height));
        Gpu.Target = null;
        picture.Apply();
        return picture;
    }
}
