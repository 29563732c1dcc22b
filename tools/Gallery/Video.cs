/*
 * Draws the frames and computes the sound of a short film, writes both to a temporary file and
 * plays that file in a framed picture. Frame and Sound share Seconds and Bounces, which keeps the
 * picture and the sound in step. Playback runs in a circle: Prepare leads to Prepared, which
 * starts the player, and the end of the film leads to Prepare again.
 */
using System;
using System.IO;
using GameEngine;
using WrenfoldTools.Films;

namespace Gallery;

/// <summary>A repeated video of a bouncing ball, with a sound at each bounce.</summary>
public sealed class Video : GalleryScene
{
    private const int Width = 640;
    private const int Height = 360;
    private const int FramesPerSecond = 20;
    private const int Bounces = 4;
    private const float Seconds = 2;

    public override float ShotAfter => 1.5f;

    public override void Build()
    {
        var file = Path.Combine(Application.TemporaryFolder, "ball.mp4");
        // The block closes the writer before the player below opens the file.
        using (var film = new FilmWriter(Width, Height, FramesPerSecond))
        {
            // This makes 40 frames, with times from 0 to 0.975. Time 1 is left out because the
            // ball would be on the ground again, as at time 0.
            for (var i = 0; i < Seconds * FramesPerSecond; i++)
                film.Add(Frame(i / (Seconds * FramesPerSecond)));
            film.Save(file, Sound());
        }

        var stage = new InterfaceStage();
        var frame = stage.AddImage("frame", 0, 0, 860, 520, InterfaceStage.Plate("#FFFFFF"));
        frame.Kind = UiImageKind.Sliced;
        var screen = stage.Add<UiPicture>("screen", 0, 4, 800, 450);
        var player = screen.SceneObject.Add<VideoPlayer>();
        player.Address = file;
        player.Prepared += () =>
        {
            screen.Texture = player.Texture;
            player.Play();
        };
        player.EndReached += player.Prepare;
        player.Prepare();
    }

    private static Texture Frame(float time) => Picture.Draw(Width, Height, canvas =>
    {
        using var sky = Picture.Paint("#9ED8F7");
        using var grass = Picture.Paint("#8FD15F");
        using var shade = Picture.Paint("#407DB852");
        using var ball = Picture.Paint("#E8637A");
        // The absolute sine is 0 at times 0, 0.25, 0.5 and 0.75, so the ball lands on frames 0,
        // 10, 20 and 30, and it is 170 high on frame 5.
        var height = MathF.Abs(MathF.Sin(time * MathF.PI * Bounces)) * 170;
        var x = 80 + time * 480;
        canvas.DrawRect(0, 0, Width, Height, sky);
        canvas.DrawRect(0, Height - 90, Width, 90, grass);
        canvas.DrawOval(x, 312, 40 - height / 10, 8, shade);
        canvas.DrawCircle(x, 275 - height, 36, ball);
    });

    private static AudioClip Sound()
    {
        const int Frequency = 48_000;
        var samples = new float[(int)(Seconds * Frequency)];
        for (var i = 0; i < samples.Length; i++)
        {
            // The time restarts every 2 / 4 = 0.5 seconds, which is 10 frames, so a new tone
            // starts at each landing. After 0.1 seconds it has faded to about 8 %.
            var sinceBounce = i / (float)Frequency % (Seconds / Bounces);
            samples[i] = MathF.Sin(sinceBounce * MathF.Tau * 330) * MathF.Exp(-sinceBounce * 25) * 0.6f;
        }

        return AudioClip.Create("bounces", samples, 1, Frequency);
    }
}
