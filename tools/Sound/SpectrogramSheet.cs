/*
 * Renders the events that a filter finds and draws them as a grid in one PNG file. Run renders in
 * parallel, then calls Draw for one cell after another, because all cells share one bitmap and its
 * canvas. Draw mixes the clip to mono, which DrawWave turns into peaks and DrawSpectrum into
 * colours, and puts the markers over the waveform last. For each pixel column DrawSpectrum has
 * Analyse weight a window of samples and run Transform on it.
 */
using System;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Numerics;
using GameEngine;
using SkiaSharp;

namespace WrenfoldTools.Sound;

/// <summary>Draws waveform and spectrogram of many events on one sheet, with their markers.</summary>
public sealed class SpectrogramSheet(SoundBuild build)
{
    /// <summary>
    /// Each clip is stretched to this width whatever its length, so time scales differ between
    /// cells.
    /// </summary>
    private const int Width = 380;
    private const int WaveHeight = 50;
    private const int SpectrumHeight = 130;
    private const int TitleHeight = 20;
    private const int Columns = 4;
    /// <summary>
    /// Must be a power of two, because Transform halves and doubles its way through the array.
    /// </summary>
    private const int Window = 2048;
    private const double LowestHertz = 60;
    private const double HighestHertz = 12_000;
    private const double LongestSeconds = 10;

    public int Run(string filter, string file)
    {
        var plans = build.FindAll(filter).Where(static plan => !plan.IsSilent).ToArray();
        // FindAll already throws when nothing matches, so this catches a filter that finds only
        // silent events.
        if (plans.Length == 0)
            throw new ArgumentException("There is no such event.");
        var recordings = plans.AsParallel().AsOrdered()
            .Select(plan => new SoundRenderer([build.MakeEvent(plan)]).Render(plan.Event.Id, LongestSeconds)).ToArray();
        // Rounds up, so 9 events take 3 rows.
        var rows = (plans.Length + Columns - 1) / Columns;
        var height = TitleHeight + WaveHeight + SpectrumHeight + 10;
        using var sheet = new SKBitmap(Columns * (Width + 10) + 10, rows * height + 10);
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(new SKColor(0xFF, 0xFD, 0xF6));
        // Fills row by row: index 5 is column 1 of row 1, at left 400 and top 220.
        for (var i = 0; i < plans.Length; i++)
            Draw(canvas, sheet, plans[i].Event.Path, recordings[i], 10 + i % Columns * (Width + 10), 10 + i / Columns * height);
        canvas.Flush();
        using var png = sheet.Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(file, png.ToArray());
        Console.WriteLine($"{file}: {plans.Length} events");
        return 0;
    }

    private static void Draw(SKCanvas canvas, SKBitmap sheet, string title, SoundRecording recording, int left, int top)
    {
        using var font = new SKFont(SKTypeface.Default, 12);
        using var ink = new SKPaint { Color = new SKColor(0x3A, 0x4A, 0x6B), IsAntialias = true };
        var seconds = recording.Clip.Length;
        var caption = string.Create(CultureInfo.InvariantCulture, $"{title[(title.LastIndexOf('/') + 1)..]}  {seconds:0.00} s");
        canvas.DrawText(caption, left, top + 13, SKTextAlign.Left, font, ink);
        // DrawSpectrum converts hertz to bins with BankFile.Frequency, so the samples must have
        // that rate.
        var mono = Resampler.ToMono(recording.Clip, BankFile.Frequency);
        DrawWave(canvas, mono, left, top + TitleHeight);
        DrawSpectrum(sheet, mono, left, top + TitleHeight + WaveHeight);
        using var mark = new SKPaint { Color = new SKColor(0xE8, 0x63, 0x7A) };
        foreach (var (time, text) in recording.Notes)
        {
            var x = left + (float)(time / seconds * Width);
            canvas.DrawLine(x, top + TitleHeight, x, top + TitleHeight + WaveHeight, mark);
            canvas.DrawText(text, x + 2, top + TitleHeight + 10, SKTextAlign.Left, font, mark);
        }
    }

    private static void DrawWave(SKCanvas canvas, float[] samples, int left, int top)
    {
        using var ink = new SKPaint { Color = new SKColor(0x6C, 0x7B, 0xE0) };
        for (var x = 0; x < Width; x++)
        {
            // The long product cannot overflow where an int might with many samples.
            var from = (int)((long)samples.Length * x / Width);
            // Covers at least one sample, even if the clip has fewer samples than the cell has
            // columns.
            var to = Math.Max(from + 1, (int)((long)samples.Length * (x + 1) / Width));
            var peak = 0f;
            for (var i = from; i < to && i < samples.Length; i++)
                peak = Math.Max(peak, Math.Abs(samples[i]));
            // The square root lifts quiet passages: a peak of 0.25 reaches half the height.
            // Silence still leaves a thin line.
            var size = Math.Max(0.5f, MathF.Sqrt(peak) * WaveHeight / 2);
            canvas.DrawLine(left + x, top + WaveHeight / 2 - size, left + x, top + WaveHeight / 2 + size, ink);
        }
    }

    private static void DrawSpectrum(SKBitmap sheet, float[] samples, int left, int top)
    {
        var power = new double[Window / 2];
        for (var x = 0; x < Width; x++)
        {
            // Centres the window on the column's moment, so the start is negative at the left
            // edge.
            Analyse(samples, (int)((long)samples.Length * x / Width) - Window / 2, power);
            for (var y = 0; y < SpectrumHeight; y++)
            {
                // A logarithmic axis with high notes on top: 12,000 Hz at y = 0, about 849 Hz
                // halfway down, and nearly 60 Hz at the bottom.
                var hertz = HighestHertz * Math.Pow(LowestHertz / HighestHertz, (double)y / SpectrumHeight);
                // The small addend keeps the logarithm finite when a bin is empty.
                var decibels = 10 * Math.Log10(power[Math.Min(power.Length - 1, (int)(hertz * Window / BankFile.Frequency))] + 1e-12);
                // Maps -85 dB and below to 0 and -15 dB and above to 1, so -50 dB is 0.5.
                sheet.SetPixel(left + x, top + y, Colour(Math.Clamp((decibels + 85) / 70, 0, 1)));
            }
        }
    }

    /// <summary>
    /// Runs from a nearly white violet for quiet to a darker golden yellow for loud.
    /// </summary>
    private static SKColor Colour(double share) => SKColor.FromHsl((float)(260 - 215 * share), 80, (float)(97 - 50 * share));

    private static void Analyse(float[] samples, int start, double[] power)
    {
        var values = new Complex[Window];
        for (var i = 0; i < Window; i++)
        {
            var at = start + i;
            // A Hann window, so that the cut edges do not smear over the spectrum. It halves the
            // mean amplitude and a real tone splits into two mirrored bins, so 4 / Window brings a
            // full-scale sine to about 1, or 0 dB. Places outside the clip stay zero.
            if (at >= 0 && at < samples.Length)
                values[i] = samples[at] * (0.5 - 0.5 * Math.Cos(Math.Tau * i / Window)) * 4 / Window;
        }

        Transform(values);
        // Real input mirrors the lower half of the bins in the upper, so the lower half is enough.
        for (var i = 0; i < power.Length; i++)
            power[i] = values[i].Magnitude * values[i].Magnitude;
    }

    /// <summary>The fast Fourier transform, in place.</summary>
    private static void Transform(Complex[] values)
    {
        // Puts the values in bit-reversed order, which the passes below need: among 8 values, 1
        // (001) swaps with 4 (100). The test i < j keeps a pair from being swapped back.
        for (int i = 1, j = 0; i < values.Length; i++)
        {
            var bit = values.Length >> 1;
            for (; (j & bit) != 0; bit >>= 1)
                j ^= bit;
            j ^= bit;
            if (i < j)
                (values[i], values[j]) = (values[j], values[i]);
        }

        // Each pass joins neighbouring transforms into ones twice as long, 11 passes for 2048
        // values.
        for (var length = 2; length <= values.Length; length <<= 1)
        {
            var turn = Complex.FromPolarCoordinates(1, -Math.Tau / length);
            for (var start = 0; start < values.Length; start += length)
            {
                var factor = Complex.One;
                for (var i = start; i < start + length / 2; i++)
                {
                    // Must be kept before both halves are overwritten, since the sum and the
                    // difference both use it.
                    var other = values[i + length / 2] * factor;
                    values[i + length / 2] = values[i] - other;
                    values[i] += other;
                    factor *= turn;
                }
            }
        }
    }
}
