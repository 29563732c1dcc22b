using System;
using System.Diagnostics;
using System.Globalization;
using System.IO;
using System.Runtime.InteropServices;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Films;

/// <summary>Encodes pictures and their sound as an MP4 file.</summary>
public sealed class FilmWriter : IDisposable
{
    private const string Encoder = "ffmpeg";

    private readonly string _silentFile = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName() + ".mp4");
    private readonly Process _encoder;

    /// <param name="width">The even width of all pictures.</param>
    /// <param name="height">The even height of all pictures.</param>
    /// <param name="picturesPerSecond">How fast they follow one another.</param>
    public FilmWriter(int width, int height, int picturesPerSecond)
    {
        string[] arguments =
        [
            "-v", "error", "-f", "rawvideo", "-pix_fmt", "rgba", "-s", $"{width}x{height}",
            "-r", picturesPerSecond.ToString(CultureInfo.InvariantCulture), "-i", "pipe:0",
            "-vf", "vflip", "-c:v", "libx264", "-crf", "24", "-pix_fmt", "yuv420p", _silentFile,
        ];
        _encoder = Process.Start(new ProcessStartInfo(Encoder, arguments) { RedirectStandardInput = true })!;
    }

    public void Add(Texture picture) => _encoder.StandardInput.BaseStream.Write(MemoryMarshal.AsBytes(picture.PixelRows));

    /// <summary>Writes the file, with the sound that belongs to the pictures.</summary>
    public void Save(string file, AudioClip sound)
    {
        _encoder.StandardInput.Close();
        _encoder.WaitForExit();
        var wave = WaveFile.Write(sound.Data, sound.Channels, sound.Frequency);
        ExternalProgram.RunWith(
            wave, Encoder, Encoder, "-v", "error", "-y", "-i", _silentFile, "-f", "wav", "-i", "pipe:0",
            "-c:v", "copy", "-c:a", "aac", "-b:a", "128k", "-movflags", "faststart", file);
    }

    public void Dispose()
    {
        _encoder.StandardInput.Close();
        _encoder.Dispose();
        File.Delete(_silentFile);
    }
}
