using System.Numerics;
using GameEngine;
using Canvas = Tech.Engine.GameCanvas;

namespace Gallery;

/// <summary>A translucent figure, a render texture of it, and a PNG of that texture. All three must look alike, without a dark rim.</summary>
public sealed class Captures : GalleryScene
{
    private static readonly Vector2 CaptureSize = Canvas.ReferenceResolution;

    public override void Build()
    {
        var stage = new InterfaceStage("#FFFFFF");
        var glow = new Sprite(Picture.Glow());
        AddFigure(stage, glow, -360);

        // A second figure on a canvas of its own, which only the capturing camera sees.
        var studio = new InterfaceStage("#00000000");
        studio.Camera.Enabled = false;
        studio.Camera.Target = new RenderTexture((int)CaptureSize.X, (int)CaptureSize.Y, name: "Capture");
        AddFigure(studio, glow, 0);
        new SceneObject("Capture").Add<Capture>().Initialise(stage, studio.Camera);

        string[] names = ["the figure", "its picture", "its PNG"];
        for (var i = 0; i < names.Length; i++)
            stage.AddText(names[i], (i - 1) * 360, -220, 320, 50, 28);
    }

    private static void AddFigure(InterfaceStage stage, Sprite glow, float x)
    {
        var halo = stage.AddImage("halo", x, 0, 320, 320, glow);
        halo.Color = Color.FromHex("#FFC94DC0");
        var face = stage.AddImage("face", x, 0, 170, 170, InterfaceStage.Face());
        face.Color = new Color(1, 1, 1, 0.6f);
    }

    /// <summary>Draws the camera's view into textures, and shows these on the stage.</summary>
    private sealed class Capture : ScriptComponent
    {
        private InterfaceStage _stage = null!;
        private Camera _camera = null!;

        public void Initialise(InterfaceStage stage, Camera camera)
        {
            _stage = stage;
            _camera = camera;
        }

        protected override void Begin()
        {
            UiCanvas.UpdateNow();
            _camera.Draw();
            AddPicture(_camera.Target!, 0);
            var previousTarget = Gpu.Target;
            Gpu.Target = _camera.Target;
            var read = new Texture(_camera.Target!.Width, _camera.Target.Height);
            Gpu.ReadPixels(read, new Rect(0, 0, read.Width, read.Height));
            Gpu.Target = previousTarget;
            AddPicture(Texture.Decode(read.EncodePng()), 360);
        }

        private void AddPicture(Texture texture, float x)
        {
            const float Size = 340;
            var picture = _stage.Add<UiPicture>("picture", x, 0, Size, Size);
            picture.Texture = texture;
            // The middle of the capture, at its original size.
            var shown = new Vector2(Size) / CaptureSize;
            picture.TextureRect = new Rect(0.5f - shown.X / 2, 0.5f - shown.Y / 2, shown.X, shown.Y);
        }
    }
}
