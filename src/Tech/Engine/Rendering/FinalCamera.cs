using System;
using GameEngine;
using Tech.Engine;
using Tech.General;

/// <summary>Sits beside the last camera of each frame: draws the interface over the world, and brings the picture to the screen.</summary>
public sealed class FinalCamera : ScriptComponent
{
    private Material _screenMaterial = null!;

    public static FinalCamera? Instance { get; set; }

    public Camera Camera { get; set; } = null!;

    /// <summary>Runs before the interface is drawn.</summary>
    public Action? PreRender { get; set; }

    /// <summary>When set, it brings the frame to the screen in place of the usual copy.</summary>
    public Action? Render { get; set; }

    /// <summary>Runs after the interface is drawn.</summary>
    public Action? PostRender { get; set; }

    /// <summary>Runs after <see cref="PostRender"/>, for what lies over everything.</summary>
    public Action? OverlayRender { get; set; }

    /// <summary>Whether the interface is drawn at all.</summary>
    public bool DrawUI { get; set; } = true;

    static FinalCamera() => StaticState.Register(static () => Instance = null);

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
