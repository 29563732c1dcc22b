using System.Globalization;
using System.IO;
using GameEngine;
using Tools.CommonUniversal;
using WrenfoldTools.Content;

namespace Tests.Support;

/// <summary>A small film that flashes and beeps at the same moments: at its start, in the middle and at its end.</summary>
public static class TestFilm
{
    public const double Seconds = 2.9;

    /// <summary>Seconds between the beginnings of two flashes.</summary>
    public const double Period = 1.4;

    private static byte[]? _bytes;

    /// <summary>The film as an MP4 file.</summary>
    public static byte[] Bytes
    {
        get
        {
            RequireFfmpeg();
            return _bytes ??= Make();
        }
    }

    /// <summary>Skips the test on a machine that can't make or play films.</summary>
    public static void RequireFfmpeg() => Assert.SkipUnless(FileHelper.ExistsOnPath("ffmpeg"), "ffmpeg is not installed.");

    /// <summary>Writes the film into a folder from which the program may play it, and returns its path.</summary>
    public static string Save()
    {
        var file = Path.Combine(Application.PersistentFolder, "film.mp4");
        File.WriteAllBytes(file, Bytes);
        return file;
    }

    /// <summary>The ffmpeg expression that is 1 during a flash and otherwise 0.</summary>
    /// <param name="time">The name of the time, which differs between filters.</param>
    private static string IsOn(string time) => string.Create(CultureInfo.InvariantCulture, $"lt(mod({time},{Period}),0.1)");

    private static byte[] Make()
    {
        var file = Path.GetTempFileName();
        try
        {
            ExternalProgram.Run(
                "ffmpeg", "ffmpeg", "-nostdin", "-v", "error", "-y",
                "-f", "lavfi", "-i", $"nullsrc=s=160x90:r=30:d={Seconds},geq=lum='16+219*{IsOn("T")}':cb=128:cr=128",
                "-f", "lavfi", "-i", $"aevalsrc='0.5*sin(2*PI*880*t)*{IsOn("t")}':s=44100:d={Seconds}",
                "-pix_fmt", "yuv420p", "-movflags", "faststart", "-f", "mp4", file);
            return File.ReadAllBytes(file);
        }
        finally
        {
            File.Delete(file);
        }
    }
}
