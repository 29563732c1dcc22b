using System;
using GameEngine;
using Tech.Engine;

/// <summary>A component on the frame's last camera that draws the UI over the world and presents the result.</summary>
public sealed class FinalCamera : ScriptComponent
{
    private Material _screenMaterial = null!;

    public static FinalCamera? Instance { get; set; }

    public Camera Camera { get; set; } = null!;

    /// <summary>Runs before the UI is drawn.</summary>
    public Action? PreRender { get; set; }

    /// <summary>Replaces the default copy of the frame to the screen. Not used at present, so it is always null.</summary>
    public Action? Render { get; set; }

    /// <summary>Runs after the UI is drawn.</summary>
    public Action? PostRender { get; set; }

    /// <summary>Runs after <see cref="PostRender"/>, to draw overlays on top of everything.</summary>
    public Action? OverlayRender { get; set; }

    /// <summary>Whether the UI is drawn.</summary>
    public bool DrawUI { get; set; } = true;

    protected override void Begin() => _screenMaterial = new Material(Shader.Find("FinalRender")!);

    // A custom render method draws the canvas texture onto the window in its own way, so the two must then be separate.
    protected override void EachFrameLate() => GameCanvas.RenderTexture.MayAliasWindow = Render == null;

    protected override void CameraDone()
    {
        Gpu.Target = null;
        // The usual copy paints over the whole window, so only a custom render method needs it cleared.
        if (Render != null)
            Gpu.Clear(Color.White);
        PreRender?.Invoke();
        if (DrawUI && GameCanvas.CanvasCamera.Exists())
            GameCanvas.CanvasCamera.Draw();
        PostRender?.Invoke();
        OverlayRender?.Invoke();
        if (Render != null)
            Render();
        else
            Gpu.Copy(GameCanvas.RenderTexture, null, _screenMaterial);
    }
}
