using System;
using System.Diagnostics;
using System.Globalization;
using System.IO;
using System.Runtime.InteropServices;
using GameEngine;
using WrenfoldTools.Content;

namespace WrenfoldTools.Films;

/// <summary>Encodes frames and their sound as an MP4 file.</summary>
public sealed class FilmWriter : IDisposable
{
    private const string Encoder = "ffmpeg";

    private readonly string _silentFile = Path.Combine(Path.GetTempPath(), Path.GetRandomFileName() + ".mp4");
    private readonly Process _encoder;

    /// <param name="width">The width of all frames, which must be even.</param>
    /// <param name="height">The height of all frames, which must be even.</param>
    /// <param name="framesPerSecond">The frame rate.</param>
    public FilmWriter(int width, int height, int framesPerSecond)
    {
        string[] arguments =
        [
            "-v", "error", "-f", "rawvideo", "-pix_fmt", "rgba", "-s", $"{width}x{height}",
            "-r", framesPerSecond.ToString(CultureInfo.InvariantCulture), "-i", "pipe:0",
            "-vf", "vflip", "-c:v", "libx264", "-crf", "24", "-pix_fmt", "yuv420p", _silentFile,
        ];
        _encoder = ExternalProgram.Start(new ProcessStartInfo(Encoder, arguments) { RedirectStandardInput = true }, package: Encoder);
    }

    public void Add(Texture frame)
    {
        try
        {
            _encoder.StandardInput.BaseStream.Write(MemoryMarshal.AsBytes(frame.PixelRows));
        }
        catch (IOException)
        {
            // The encoder has ended early, for example because the disk is full.
            throw EncodingFault();
        }
    }

    /// <summary>Writes the file with all frames and the sound.</summary>
    public void Save(string file, AudioClip sound)
    {
        _encoder.StandardInput.Close();
        _encoder.WaitForExit();
        if (_encoder.ExitCode != 0)
            throw EncodingFault();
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

    private static ContentException EncodingFault() => new($"{Encoder} could not encode the frames: its message stands above");
}
