using System;
using System.Globalization;
using System.IO;
using System.Linq;
using System.Numerics;
using GameEngine;
using SkiaSharp;
using WrenfoldTools.Content;

namespace WrenfoldTools.Sound;

/// <summary>Draws the waveforms and spectrograms of several events in one image, with their markers.</summary>
public sealed class SpectrogramSheet(SoundBuild build)
{
    // The size of one event's picture and its parts, in pixels.
    private const int Width = 380;
    private const int TitleHeight = 20;
    private const int WaveformHeight = 50;
    private const int SpectrogramHeight = 130;
    private const int Margin = 10;
    private const int CellWidth = Width + Margin;
    private const int CellHeight = TitleHeight + WaveformHeight + SpectrogramHeight + Margin;
    private const int Columns = 4;

    /// <summary>The number of samples in each Fourier transform.</summary>
    private const int WindowSize = 2048;

    private const double LowestHertz = 60;
    private const double HighestHertz = 12_000;

    /// <summary>The level that is drawn in the lightest colour.</summary>
    private const double QuietestDecibels = -85;

    /// <summary>The difference in level between the lightest and the strongest colour.</summary>
    private const double DecibelRange = 70;

    private const double LongestSeconds = 10;

    /// <summary>The smallest power that counts, because the logarithm of 0 is infinite.</summary>
    private const double MinPower = 1e-12;

    private const float FontSize = 12;

    // The distances from the top of an area to the baseline of its text: the title, and the markers' names on the waveform.
    private const int TitleBaseline = 13;
    private const int MarkerBaseline = 10;

    private static readonly SKColor Paper = SKColor.Parse("#FFFDF6");
    private static readonly SKColor TextColour = SKColor.Parse("#3A4A6B");
    private static readonly SKColor MarkerColour = SKColor.Parse("#E8637A");
    private static readonly SKColor WaveformColour = SKColor.Parse("#6C7BE0");

    /// <returns>The exit code of the tool.</returns>
    public int Run(string filter, string file)
    {
        var plans = build.FindAll(filter).Where(static plan => !plan.IsSilent).ToArray();
        if (plans.Length == 0)
            throw new ArgumentException($"The events \"{filter}\" make no sound.");
        var recordings = Workers.Map(plans, plan => SoundBuild.CreateRenderer(plan, build.BuildEvent(plan)).Render(plan.Event.Id, LongestSeconds));
        var rows = (plans.Length + Columns - 1) / Columns;
        using var sheet = new SKBitmap(Columns * CellWidth + Margin, rows * CellHeight + Margin);
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(Paper);
        for (var i = 0; i < plans.Length; i++)
            Draw(canvas, sheet, plans[i].Event.Name, recordings[i], Margin + i % Columns * CellWidth, Margin + i / Columns * CellHeight);
        canvas.Flush();
        using var png = sheet.Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(file, png.ToArray());
        Console.WriteLine($"{file}: {plans.Length} events");
        return 0;
    }

    private static void Draw(SKCanvas canvas, SKBitmap sheet, string title, SoundRecording recording, int left, int top)
    {
        using var font = new SKFont(SKTypeface.Default, FontSize);
        using var ink = new SKPaint { Color = TextColour, IsAntialias = true };
        var seconds = recording.Clip.Length;
        var caption = string.Create(CultureInfo.InvariantCulture, $"{title}  {seconds:0.00} s");
        canvas.DrawText(caption, left, top + TitleBaseline, SKTextAlign.Left, font, ink);
        var mono = Resampler.ToMono(recording.Clip, BankFile.Frequency);
        DrawWaveform(canvas, mono, left, top + TitleHeight);
        DrawSpectrogram(sheet, mono, left, top + TitleHeight + WaveformHeight);
        using var markerInk = new SKPaint { Color = MarkerColour };
        foreach (var (time, text) in recording.Markers)
        {
            var x = left + (float)(time / seconds * Width);
            canvas.DrawLine(x, top + TitleHeight, x, top + TitleHeight + WaveformHeight, markerInk);
            canvas.DrawText(text, x + 2, top + TitleHeight + MarkerBaseline, SKTextAlign.Left, font, markerInk);
        }
    }

    private static void DrawWaveform(SKCanvas canvas, float[] samples, int left, int top)
    {
        using var ink = new SKPaint { Color = WaveformColour };
        for (var x = 0; x < Width; x++)
        {
            var from = (int)((long)samples.Length * x / Width);
            var to = Math.Min(samples.Length, Math.Max(from + 1, (int)((long)samples.Length * (x + 1) / Width)));
            // The square root makes quiet sounds visible.
            var halfHeight = Math.Max(0.5f, MathF.Sqrt(Amplitude.Peak(samples.AsSpan()[from..to])) * WaveformHeight / 2);
            var middle = top + WaveformHeight / 2;
            canvas.DrawLine(left + x, middle - halfHeight, left + x, middle + halfHeight, ink);
        }
    }

    private static void DrawSpectrogram(SKBitmap sheet, float[] samples, int left, int top)
    {
        var power = new double[WindowSize / 2];
        for (var x = 0; x < Width; x++)
        {
            MeasurePower(samples, (int)((long)samples.Length * x / Width) - WindowSize / 2, power);
            for (var y = 0; y < SpectrogramHeight; y++)
            {
                var hertz = HighestHertz * Math.Pow(LowestHertz / HighestHertz, (double)y / SpectrogramHeight);
                var decibels = 10 * Math.Log10(power[Math.Min(power.Length - 1, (int)(hertz * WindowSize / BankFile.Frequency))] + MinPower);
                sheet.SetPixel(left + x, top + y, ColourOf(Math.Clamp((decibels - QuietestDecibels) / DecibelRange, 0, 1)));
            }
        }
    }

    /// <summary>Returns the colour of a level: from nearly white, for 0, through blue and green to a dark gold, for 1.</summary>
    private static SKColor ColourOf(double level) => SKColor.FromHsl((float)(260 - 215 * level), 80, (float)(97 - 50 * level));

    /// <summary>Measures the power at each frequency in a window of samples, which may reach over both ends of the sound.</summary>
    private static void MeasurePower(float[] samples, int start, double[] power)
    {
        var values = new Complex[WindowSize];
        // The factor 4 / WindowSize gives a sine of amplitude 1 the power 1, which is 0 dB.
        for (var i = 0; i < WindowSize; i++)
        {
            var hann = 0.5 - 0.5 * Math.Cos(Math.Tau * i / WindowSize);
            if (start + i >= 0 && start + i < samples.Length)
                values[i] = samples[start + i] * hann * 4 / WindowSize;
        }

        TransformToFrequencies(values);
        for (var i = 0; i < power.Length; i++)
            power[i] = values[i].Magnitude * values[i].Magnitude;
    }

    /// <summary>The fast Fourier transform of Cooley and Tukey, in place.</summary>
    private static void TransformToFrequencies(Complex[] values)
    {
        SortByReversedBits(values);
        for (var length = 2; length <= values.Length; length <<= 1)
        {
            var rotation = Complex.FromPolarCoordinates(1, -Math.Tau / length);
            for (var start = 0; start < values.Length; start += length)
            {
                var factor = Complex.One;
                for (var i = start; i < start + length / 2; i++)
                {
                    var other = values[i + length / 2] * factor;
                    values[i + length / 2] = values[i] - other;
                    values[i] += other;
                    factor *= rotation;
                }
            }
        }
    }

    private static void SortByReversedBits(Complex[] values)
    {
        var reversed = 0;
        for (var i = 1; i < values.Length; i++)
        {
            // Adds 1 to the reversed index, from its highest bit on.
            var bit = values.Length >> 1;
            while ((reversed & bit) != 0)
            {
                reversed ^= bit;
                bit >>= 1;
            }

            reversed ^= bit;
            if (i < reversed)
                (values[i], values[reversed]) = (values[reversed], values[i]);
        }
    }
}
