using GameEngine;

namespace Gallery;

/// <summary>A half-transparent figure as it is, as a picture taken of it over nothing, and as that picture's PNG: all alike, without a dark rim.</summary>
public sealed class Captures : GalleryScene
{
    private const int Hidden = 9;

    public override void Build()
    {
        var stage = new InterfaceStage("#FFFFFF");
        stage.Camera.LayerMask = ~(1 << Hidden);
        var glow = new Sprite(Picture.Glow());
        Figure(stage, glow, -360, 0);

        // The same figure in the middle of a canvas of its own, seen by nobody but the camera that takes the picture.
        var studio = new InterfaceStage("#00000000");
        studio.Camera.Enabled = false;
        studio.Camera.Target = new RenderTexture(1152, 784, name: "Capture");
        Figure(studio, glow, 0, Hidden);
        new SceneObject("Photographer").Add<Photographer>().Show(stage, studio.Camera);

        string[] names = ["the figure", "its picture", "its PNG"];
        for (var i = 0; i < names.Length; i++)
            stage.AddText(names[i], (i - 1) * 360, -220, 320, 50, 28);
    }

    private static void Figure(InterfaceStage stage, Sprite glow, float x, int layer)
    {
        var halo = stage.AddImage("halo", x, 0, 320, 320, glow);
        halo.Color = Color.FromHex("#FFC94DC0");
        halo.SceneObject.Layer = layer;
        var face = stage.AddImage("face", x, 0, 170, 170, InterfaceStage.Face());
        face.Color = new Color(1, 1, 1, 0.6f);
        face.SceneObject.Layer = layer;
    }

    private sealed class Photographer : ScriptComponent
    {
        private InterfaceStage _stage = null!;
        private Camera _camera = null!;

        public void Show(InterfaceStage stage, Camera camera)
        {
            _stage = stage;
            _camera = camera;
        }

        protected override void Begin()
        {
            UiCanvas.UpdateNow();
            _camera.Draw();
            Hang(_camera.Target!, 0);
            var before = Gpu.Target;
            Gpu.Target = _camera.Target;
            var read = new Texture(1152, 784);
            Gpu.ReadPixels(read, new Rect(0, 0, 1152, 784));
            Gpu.Target = before;
            Hang(Texture.Decode(read.EncodePng()), 360);
        }

        private void Hang(Texture texture, float x)
        {
            var picture = _stage.Add<UiPicture>("picture", x, 0, 340, 340);
            picture.Texture = texture;
            // The middle of the capture, pixel by pixel.
            picture.TextureRect = new Rect(0.5f - 170f / 1152, 0.5f - 170f / 784, 340f / 1152, 340f / 784);
        }
    }
}
