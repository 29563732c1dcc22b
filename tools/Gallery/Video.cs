using System;
using System.IO;
using System.Linq;
using GameEngine;

namespace Gallery;

/// <summary>A film on a screen: a ball that bounces for two seconds, over and over.</summary>
public sealed class Video : GalleryScene
{
    public override float ShotAfter => 1.5f;

    public override void Build()
    {
        var file = Path.Combine(Application.TemporaryFolder, "ball.webp");
        File.WriteAllBytes(file, Film.Write(Enumerable.Range(0, 40).Select(Frame), picturesPerSecond: 20));
        var stage = new InterfaceStage();
        var frame = stage.AddImage("frame", 0, 0, 860, 520, InterfaceStage.Plate("#FFFFFF"));
        frame.Kind = UiImageKind.Sliced;
        var screen = stage.Add<UiPicture>("screen", 0, 4, 800, 450);
        var player = screen.SceneObject.Add<VideoPlayer>();
        player.Address = file;
        player.Prepared += () => screen.Texture = player.Texture;
        player.EndReached += player.Play;
        player.Prepare();
        player.Play();
    }

    private static Texture Frame(int number) => Picture.Draw(640, 360, canvas =>
    {
        using var sky = Picture.Paint("#9ED8F7");
        using var grass = Picture.Paint("#8FD15F");
        using var shade = Picture.Paint("#407DB852");
        using var ball = Picture.Paint("#E8637A");
        var time = number / 40f;
        var height = MathF.Abs(MathF.Sin(time * MathF.PI * 4)) * 170;
        var x = 80 + time * 480;
        canvas.DrawRect(0, 0, 640, 360, sky);
        canvas.DrawRect(0, 270, 640, 90, grass);
        canvas.DrawOval(x, 312, 40 - height / 10, 8, shade);
        canvas.DrawCircle(x, 275 - height, 36, ball);
    });
}
