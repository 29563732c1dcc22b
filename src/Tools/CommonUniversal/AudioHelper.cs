using System;
using System.IO;
using System.Text;
using Tech.Flow;

namespace Tools.CommonUniversal;

/// <summary>Returns the length of WAV files in milliseconds; 0 if a file can't be read. Not used at present.</summary>
public static class AudioHelper
{
    public static int GetDuration_Win32(string assetPath)
    {
        try
        {
            using var reader = new BinaryReader(File.OpenRead(assetPath));
            return ReadDuration(reader);
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            return 0;
        }
    }

    public static int GetDurationForAudioClip_Win32(string assetPath) => GetDuration_Win32(assetPath);

    /// <summary>Returns the length of a WAV file as a future that already has its value.</summary>
    public static Future<int> GetDurationForAudioClip(string path) => new() { Value = GetDuration_Win32(path) };

    private static int ReadDuration(BinaryReader reader)
    {
        if (ReadName(reader) != "RIFF")
            return 0;
        reader.ReadUInt32();
        if (ReadName(reader) != "WAVE")
            return 0;

        var bytesPerSecond = 0u;
        while (true)
        {
            var name = ReadName(reader);
            var size = reader.ReadUInt32();
            var start = reader.BaseStream.Position;
            if (name == "data")
            {
                // The header of a streamed or truncated file may name more data than the file contains.
                var length = Math.Min(size, reader.BaseStream.Length - start);
                return bytesPerSecond == 0 ? 0 : (int)(length * 1000 / bytesPerSecond);
            }

            if (name == "fmt ")
            {
                reader.ReadUInt64();
                bytesPerSecond = reader.ReadUInt32();
            }

            // Chunks start at even positions.
            reader.BaseStream.Position = start + size + size % 2;
        }
    }

    private static string ReadName(BinaryReader reader)
    {
        var name = reader.ReadBytes(4);
        return name.Length == 4 ? Encoding.ASCII.GetString(name) : throw new EndOfStreamException();
    }
}
