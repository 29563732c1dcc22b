using GameEngine;

namespace WrenfoldTools.Bench;

/// <summary>Measures the cheapest frame that shows a picture. Frame times are given as multiples of it, so that limits hold on any machine.</summary>
internal static class FrameFloor
{
    private const int Frames = 400;

    public static double MeasureMilliseconds()
    {
        using var host = new EngineHost(new EngineOptions { HasWindow = true, UsesVerticalSync = false });
        var camera = new SceneObject("Camera").Add<Camera>();
        camera.Clear = CameraClear.Nothing;
        camera.SceneObject.Add<FullScreenQuad>();
        return Stopwatches.MedianMilliseconds(host.RunFrame, Frames);
    }

    private sealed class FullScreenQuad : ScriptComponent
    {
        private readonly Texture _texture = new(Window.Width, Window.Height);

        protected override void Begin()
        {
            _texture.PixelRows.Fill(Color.White.Packed);
            _texture.Apply();
        }

        protected override void CameraDone()
        {
            Gpu.SetPixelMatrix(0, 1, 0, 1);
            Gpu.DrawTexture(new Rect(0, 0, 1, 1), _texture);
        }
    }
}
