using System;
using GameEngine;
using Args = System.Collections.Generic.Dictionary<string, object?>;

public sealed partial class Glidex
{
    /// <summary>Logs an error, because camera fades are not supported.</summary>
    public static void CameraFadeTo(float amount, float time) => CameraFadeTo(Hash("amount", amount, "time", time));

    /// <inheritdoc cref="CameraFadeTo(float, float)"/>
    public static void CameraFadeTo(Args args) => EngineLog.Error(
        "Glidex Error: You must first add a camera fade object with CameraFadeAdd() before atttempting to use camera fading.");

    /// <inheritdoc cref="CameraFadeTo(float, float)"/>
    public static void CameraFadeFrom(float amount, float time) => CameraFadeTo(amount, time);

    /// <inheritdoc cref="CameraFadeTo(float, float)"/>
    public static void CameraFadeFrom(Args args) => CameraFadeTo(args);

    /// <summary>A texture of the screen's size in one colour. Not used at present.</summary>
    public static Texture CameraTexture(Color color)
    {
        var texture = new Texture(Math.Max(1, Window.Width), Math.Max(1, Window.Height), "Camera Texture");
        texture.PixelRows.Fill(color.Packed);
        texture.Apply();
        return texture;
    }
}
