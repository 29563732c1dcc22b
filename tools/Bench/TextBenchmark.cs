/*
 * Packs the fonts into a temporary file and measures drawing text with them. Measure runs the
 * three timing methods in one engine, disposes it, and then lets ChineseMemory start its own
 * engine on the same pack. DrawnText loads its font from that pack, so it needs a running host.
 * The finally block deletes the pack once the caller has finished or abandoned the enumeration.
 */
using System;
using System.Collections.Generic;
using System.IO;
using System.Numerics;
using GameEngine;

namespace WrenfoldTools.Bench;

/// <summary>Measures new texts, texts that appear letter by letter, and glyphs that are rendered for the first time.</summary>
public sealed class TextBenchmark : Benchmark
{
    private const int FirstChinese = 0x4E00;
    private const int StoredGlyphs = 3_000;

    public override string Area => "interface";

    public override IEnumerable<Figure> Measure()
    {
        var pack = PackFonts();
        try
        {
            using (new EngineHost(new EngineOptions { Packs = [pack] }))
            {
                yield return new Figure("New line of 60 characters", NewLine(), 0.2, "ms");
                var (time, garbage) = NextCharacter();
                yield return new Figure("Next visible character", time, 0.01, "ms");
                yield return new Figure($"Garbage over {Stopwatches.AllocationCalls} visible characters", garbage, 0, "bytes");
                yield return new Figure("Glyph never seen before", NewGlyph(), 0.3, "ms");
            }

            yield return new Figure($"Memory of {StoredGlyphs:N0} Chinese glyphs", ChineseMemory(pack), 30, "MB");
        }
        finally
        {
            File.Delete(pack);
        }
    }

    private static string PackFonts()
    {
        var pack = Path.GetTempFileName();
        using var writer = new PackWriter(pack);
        foreach (var file in Directory.GetFiles("content/fonts"))
        {
            foreach (var (path, type, bytes) in FontFolder.AssetsOf(file, File.ReadAllBytes(file)))
                writer.Add(path, type, bytes);
        }

        writer.Save();
        return pack;
    }

    private static double NewLine()
    {
        // The step number makes each line differ from the one before. Padded to four places, it
        // keeps the visible length at 60 characters up to step 9,999; the bold tags don't count.
        var text = new DrawnText("RobotoMedium");
        var step = 0;
        return Stopwatches.MedianMilliseconds(
            () =>
            {
                step++;
                text.Show($"Line {step,4}: the <b>quick</b> brown fox jumps over the lazy dog again");
            },
            calls: 500,
            warmUp: 2_000);
    }

    private static (double Time, long Garbage) NextCharacter()
    {
        var text = new DrawnText("RobotoMedium");
        text.Show("The quick brown fox jumps over the lazy dog again and again.");
        var step = 0;
        void Next()
        {
            step++;
            // The text has 60 characters, so the visible count runs from 0 to 59 and then starts
            // again at 0. The 600 calls of the allocation count make ten such rounds.
            text.Text.VisibleCharacters = step % 60;
            text.Text.Draw();
        }

        // The tuple's parts are evaluated in order, so the timed calls have already warmed up Next
        // when its allocations are counted.
        return (Stopwatches.MedianMilliseconds(Next, calls: 500, warmUp: 2_000), Stopwatches.AllocatedBytes(Next));
    }

    private static double NewGlyph()
    {
        var text = new DrawnText("NotoSansCJKscRegular");
        // Stored glyphs outlive the engine, so these must not be the ones whose memory is measured afterwards.
        var character = FirstChinese + StoredGlyphs;
        // Each call moves on by one character and so needs another glyph. The warm-up takes at
        // least 500 of them, and more if those calls finish before the shortest warm-up time is
        // over.
        return Stopwatches.MedianMilliseconds(
            () =>
            {
                text.Show(((char)character).ToString());
                character++;
            },
            calls: 500,
            warmUp: 500);
    }

    private static double ChineseMemory(string pack)
    {
        using var host = new EngineHost(new EngineOptions { Packs = [pack] });
        // Full collections before and after keep garbage out of the difference, which covers the
        // managed heap but no native memory. Dividing by 1e6 gives decimal megabytes.
        var before = GC.GetTotalMemory(forceFullCollection: true);
        var text = new DrawnText("NotoSansCJKscRegular");
        for (var character = FirstChinese; character < FirstChinese + StoredGlyphs; character++)
            text.Show(((char)character).ToString());
        return (GC.GetTotalMemory(forceFullCollection: true) - before) / 1e6;
    }

    /// <summary>A text whose triangles are built on request, as a canvas would build them.</summary>
    private sealed class DrawnText
    {
        public DrawnText(string font)
        {
            Text = new SceneObject("Text").Add<TextWithoutCanvas>();
            Text.UiRect.Size = new Vector2(400, 100);
            Text.Font = ContentPack.Load<Font>($"FontData/{font}/{font} SDF");
            Text.FontSize = 20;
        }

        public TextWithoutCanvas Text { get; }

        public void Show(string text)
        {
            Text.Text = text;
            Text.Draw();
        }
    }

    private sealed class TextWithoutCanvas : UiText
    {
        /// <summary>
        /// Reused for all draws, because Clear keeps the capacity. A new list in each draw would
        /// count as garbage of the text.
        /// </summary>
        private readonly List<UiVertex> _triangles = [];

        public void Draw()
        {
            _triangles.Clear();
            Fill(_triangles);
        }
    }
}
