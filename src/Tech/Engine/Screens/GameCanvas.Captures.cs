using GameEngine;

namespace Tech.Engine;

// Renders the canvas on demand, to the screen or to a texture.
public static partial class GameCanvas
{
    private const int DepthBits = 24;

    /// <summary>Draws some layers of the canvas.</summary>
    public static void Render(int layerMask)
    {
        var before = CanvasCamera.LayerMask;
        CanvasCamera.LayerMask = layerMask;
        CanvasCamera.Draw();
        CanvasCamera.LayerMask = before;
    }

    /// <summary>Draws the canvas with one shader for everything.</summary>
    /// <param name="replacementTag">Not used.</param>
    /// <param name="captureCommonUI">Whether to include the common UI in front, and objects tagged "DisableForRenderTextures".</param>
    public static void RenderWithShader(Shader shader, string replacementTag, bool captureCommonUI)
    {
        var hidden = SceneObject.WithTag("DisableForRenderTextures");
        hidden.Insert(0, _commonUIContainer.SceneObject);
        if (!captureCommonUI)
            hidden.ForEach(static sceneObject => sceneObject.Active = false);
        CanvasCamera.Draw(shader);
        if (!captureCommonUI)
            hidden.ForEach(static sceneObject => sceneObject.Active = true);
    }

    /// <summary>Not used at present.</summary>
    public static void CaptureToRenderTexture(RenderTexture renderTexture, int layermask)
    {
        var before = CanvasCamera.Target;
        CanvasCamera.Target = renderTexture;
        Render(layermask);
        CanvasCamera.Target = before;
    }

    /// <summary>Not used at present.</summary>
    /// <returns>A pooled texture, which the caller must release.</returns>
    public static RenderTexture CaptureToRenderTexture(string name, int layermask)
    {
        var texture = RenderTexture.GetTemporary(RenderTexture.Width, RenderTexture.Height, DepthBits, name: name);
        CaptureToRenderTexture(texture, layermask);
        return texture;
    }

    /// <summary>Not used at present.</summary>
    public static ManagedRenderTexture CaptureToRenderTexture(Scope scope, string name, int layermask)
    {
        var texture = NewCapture(scope, name);
        CaptureToRenderTexture(texture.RenderTexture!, layermask);
        return texture;
    }

    /// <summary>Renders the canvas onto a transparent texture: first everything with a shader, if there is one, and then some layers normally.</summary>
    /// <param name="layermask">The layers to draw normally. Unlike in the other overloads, -1 means none.</param>
    public static ManagedRenderTexture CaptureToRenderTexture(
        Scope scope, string name, bool captureCommonUI, Shader? shader, int layermask)
    {
        var texture = NewCapture(scope, name);
        var target = Gpu.Target;
        Gpu.Target = texture.RenderTexture;
        Gpu.Clear(default);
        Gpu.Target = target;

        var before = CanvasCamera.Target;
        CanvasCamera.Target = texture.RenderTexture;
        if (shader != null)
            RenderWithShader(shader, "", captureCommonUI);
        if (layermask != -1)
            Render(layermask);
        CanvasCamera.Target = before;
        return texture;
    }

    private static ManagedRenderTexture NewCapture(Scope scope, string name)
    {
        var target = CanvasCamera.Target!;
        var texture = ManagedRenderTexture.GetTemporary(scope, target.Width, target.Height, DepthBits);
        texture.RenderTexture!.Name = name;
        return texture;
    }
}
