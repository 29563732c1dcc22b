using System.Collections;
using System.Numerics;
using Client.Physicals;
using GameEngine;
using Tech.Engine;

namespace Client.Areas.Transitions;

/// <summary>Creates transitions, and finds the canvas that a fade covers.</summary>
public static class TransitionHelper
{
    /// <returns>Null for the kinds without a transition: None, Crossfade and Wipe.</returns>
    public static Transition? CreateTransition(Scope scope, TransitionType type) => type switch
    {
        TransitionType.Fade => new TransitionFade(scope),
        TransitionType.CircleFade => new TransitionCircleFade(scope),
        TransitionType.Cut => new TransitionCut(scope),
        _ => null,
    };

    public static Transition CreateFadeTransition(Scope scope, Color? fadeColor, float fadeDuration) =>
        new TransitionFade(scope, fadeColor, fadeDuration);

    /// <summary>Loads the materials of the circle wipe.</summary>
    public static IEnumerator Prepare(Scope scope) => TransitionCircleFade.LoadContent(scope);

    /// <summary>Returns the frontmost canvas.</summary>
    public static UiCanvas GetTargetCanvas() => TeacherPlatform.TeacherPlatform.Instance?.HighlightsContainer?.Canvas ?? GameCanvas.Canvas;

    /// <summary>Renders the whole screen into a temporary texture that the scope owns. Not used at present.</summary>
    public static ManagedRenderTexture CaptureScreen(Scope scope, string name)
    {
        var picture = ManagedRenderTexture.GetTemporary(
            scope, (int)GameCanvas.ScreenWidth, (int)GameCanvas.ScreenHeight, depthBuffer: 24, RenderTextureFormat.Rgb565);
        picture.RenderTexture!.Name = name;
        CaptureCamera(GameCamera.GetMainCamera(), picture);
        CaptureCamera(GameCanvas.CanvasCamera, picture);
        CaptureCamera(GameCanvas.PlatformCamera, picture);
        return picture;
    }

    /// <summary>Not used at present.</summary>
    public static void CaptureCamera(Camera? camera, ManagedRenderTexture renderTexture)
    {
        if (!camera.Exists())
            return;
        var target = camera.Target;
        camera.Target = renderTexture.RenderTexture;
        camera.Draw();
        camera.Target = target;
    }

    /// <summary>Gives a rectangle the aspect ratio of a texture without making it narrower. Not used at present.</summary>
    /// <remarks>For a wide texture, it does not become lower either.</remarks>
    public static void AdjustRectTransformToMatchTextureAspectRatio(UiRect rectTransform, Texture texture)
    {
        var size = rectTransform.Size;
        var aspect = (float)texture.Width / texture.Height;
        rectTransform.Size = aspect > 1 && size.X <= size.Y * aspect ? new Vector2(size.Y * aspect, size.Y) : new Vector2(size.X, size.X / aspect);
    }
}
