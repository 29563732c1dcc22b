using System;
using System.Collections.Generic;
using System.Linq;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Bench;

/// <summary>Measures the part of a frame that uploads textures, while many pictures load at the same time.</summary>
public sealed class UploadBenchmark : Benchmark
{
    public override string Area => "core";

    public override IEnumerable<Figure> Measure()
    {
        using var host = new EngineHost(new EngineOptions { HasWindow = true });
        new SceneObject("Camera").Add<Camera>().Orthographic = true;
        var small = Picture(256, 256);
        var large = Picture(576, 392);
        for (var i = 0; i < Album.Pictures; i++)
            ContentPack.Put<Texture>($"Bench/Picture{i}", i % 10 == 0 ? large : small);
        var album = new SceneObject("Album").Add<Album>();
        host.Run();
        var times = album.Times.Order().ToArray();
        yield return new Figure("Texture uploads in one frame", times[times.Length / 2], 2, "ms");
    }

    /// <summary>A round shape with soft edges, like most of the program's pictures.</summary>
    private static byte[] Picture(int width, int height)
    {
        var picture = new Texture(width, height);
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                var alpha = MathF.Min(MathF.Sin(x * MathF.PI / width) * MathF.Sin(y * MathF.PI / height) * 2, 1);
                picture.SetPixel(x, y, new Color(x / (float)width, y / (float)height, 0.5f, alpha));
            }
        }

        return TextureFile.Write(picture.EncodePng());
    }

    private sealed class Album : ScriptComponent
    {
        public const int Pictures = 60;

        /// <summary>A frame with less upload time has uploaded no picture, but only checked the drawn ones for changes.</summary>
        private const double MinUploadMilliseconds = 0.1;

        /// <summary>The number of frames before the pictures load, in which the program finishes its start.</summary>
        private const int WarmUpFrames = 10;

        private readonly List<AssetRequest<Texture>> _requests = [];
        private int _shown;

        /// <summary>The upload times of all frames above <see cref="MinUploadMilliseconds"/>, in milliseconds.</summary>
        public List<double> Times { get; } = [];

        protected override void EachFrame()
        {
            if (FrameStats.UploadMilliseconds > MinUploadMilliseconds && _requests.Count > 0)
                Times.Add(FrameStats.UploadMilliseconds);
            else if (_shown == Pictures)
                Application.Quit();
            if (_requests.Count == 0 && Clock.FrameNumber > WarmUpFrames)
                _requests.AddRange(Enumerable.Range(0, Pictures).Select(static i => ContentPack.LoadAsync<Texture>($"Bench/Picture{i}")));
            for (; _shown < _requests.Count && _requests[_shown].IsDone; _shown++)
            {
                var renderer = new SceneObject("Picture").Add<SpriteRenderer>();
                renderer.Transform.Position = new Vector3(_shown % 10 - 5, _shown / 10 - 3, 10);
                renderer.Sprite = new Sprite(_requests[_shown].Asset);
            }
        }
    }
}
