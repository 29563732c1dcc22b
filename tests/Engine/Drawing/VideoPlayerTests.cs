using System;
using System.IO;
using System.Linq;
using System.Runtime.CompilerServices;
using GameEngine;
using Tests.Support;
using Xunit;

namespace Tests.Drawing;

public sealed class VideoPlayerTests : EngineTest
{
    private static readonly string[] Colours = ["#FF0000FF", "#00FF00FF", "#0000FFFF"];

    [Fact]
    public void AFilmPlaysIntoItsMaterialAndEnds()
    {
        var file = Path.Combine(Application.PersistentFolder, "film.webp");
        File.WriteAllBytes(file, Film.Write(Colours.Select(Picture), picturesPerSecond: 2));
        var player = new SceneObject("screen").Add<VideoPlayer>();
        player.Material = new Material(Shader.Find("Unlit")!);
        player.Address = "file://" + file;
        var prepared = 0;
        var ended = 0;
        player.Prepared += () => prepared++;
        player.EndReached += () => ended++;
        player.Prepare();
        Assert.Equal(0, prepared);
        Until(() => prepared == 1);
        Assert.Same(player.Texture, player.Material.GetTexture("_MainTex"));
        AssertSeen(player, 0);

        player.Play();
        Host.Step(0.6f);
        Until(() => IsSeen(player, 1));
        player.Pause();
        Host.Step(10);
        Assert.Equal(0, ended);
        Assert.False(player.IsPlaying);
        player.Play();
        Host.Step(0.5f);
        Until(() => IsSeen(player, 2));
        Host.Step(0.5f);
        Assert.Equal(1, ended);
        Assert.False(player.IsPlaying);
        player.Play();
        Host.Step(0.1f);
        Until(() => IsSeen(player, 0));
    }

    [Theory]
    [InlineData("missing.webp", "")]
    [InlineData("text.webp", "no film")]
    public void WhatIsNoFilmIsNeverPrepared(string name, string content)
    {
        if (content != "")
            File.WriteAllText(Path.Combine(Application.PersistentFolder, name), content);
        var player = new SceneObject("screen").Add<VideoPlayer>();
        player.Address = Path.Combine(Application.PersistentFolder, name);
        player.Prepared += () => Assert.Fail("There is nothing to see.");
        player.Prepare();
        player.Play();
        for (var i = 0; i < 5; i++)
            Host.Step();
        Assert.Null(player.Texture);
        Assert.Single(TakeLog());
    }

    private static Texture Picture(string colour)
    {
        var picture = new Texture(40, 20);
        picture.SetPixels(Enumerable.Repeat(Color.FromHex(colour), 800).ToArray());
        return picture;
    }

    private static void AssertSeen(VideoPlayer player, int picture) => Assert.True(IsSeen(player, picture), player.Texture!.GetPixel(20, 10).ToHex());

    // The file format is not exact to the last bit.
    private static bool IsSeen(VideoPlayer player, int picture)
    {
        var seen = player.Texture!.GetPixel(20, 10);
        var wanted = Color.FromHex(Colours[picture]);
        return MathF.Abs(seen.R - wanted.R) + MathF.Abs(seen.G - wanted.G) + MathF.Abs(seen.B - wanted.B) < 0.1f;
    }

    /// <summary>Waits for frames that are decoded in the background, without advancing the clock.</summary>
    private void Until(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "") =>
        RealTimeWait.Until(condition, () => Host.Step(0), what);
}
