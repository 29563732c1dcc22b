using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Security.Cryptography;
using WrenfoldTools.Content;

namespace Recorder;

/// <summary>The folder with the speech model, its voices and the model of the recogniser, which are too large for the repository.</summary>
internal sealed class SpeechModelFolder
{
    /// <summary>The environment variable that names another folder.</summary>
    private const string Variable = "WRENFOLD_SPEECH_MODEL";

    private const string DefaultFolder = "data/speech-model";
    private const string RecogniserFile = "whisper-base.bin";
    private const string VoiceFolder = "voices/";

    private readonly string _folder = Environment.GetEnvironmentVariable(Variable) is { Length: > 0 } folder ? folder : DefaultFolder;

    public string SpeechModel => PathOf("model.onnx");

    public string Recogniser => PathOf(RecogniserFile);

    public string VoiceFile(string voice) => PathOf($"{VoiceFolder}{voice}.bin");

    /// <summary>Checks that all files are there and undamaged.</summary>
    /// <param name="voices">The voices that somebody speaks with.</param>
    /// <exception cref="ContentException">A file is missing or has another checksum. The message says what to get, and where to put it.</exception>
    public void Check(IReadOnlyCollection<string> voices)
    {
        var wrong = ReadChecksums()
            .Where(line => !line.File.StartsWith(VoiceFolder, StringComparison.Ordinal) || voices.Contains(Path.GetFileNameWithoutExtension(line.File)))
            .Where(line => !IsGood(line.File, line.Checksum)).Select(static line => $"  {line.Checksum}  {line.File}").ToArray();
        if (wrong.Length == 0)
            return;
        throw new ContentException($"""
            The recorder needs these files in {Path.GetFullPath(_folder)}, or in the folder that {Variable} names:
            {string.Join('\n', wrong)}
            The numbers are their SHA-256 checksums. content/sounds/README.md says where to get them.
            """);
    }

    private static IEnumerable<(string Checksum, string File)> ReadChecksums()
    {
        using var reader = new StreamReader(typeof(SpeechModelFolder).Assembly.GetManifestResourceStream("model.sha256")!);
        while (reader.ReadLine() is { } line)
            yield return (line.Split("  ")[0], line.Split("  ")[1]);
    }

    /// <summary>Whether a file is there and has its checksum. Every edition of the recogniser will do, because it does not speak.</summary>
    private bool IsGood(string file, string checksum) => File.Exists(PathOf(file)) && (file == RecogniserFile || ChecksumOf(PathOf(file)) == checksum);

    private static string ChecksumOf(string file)
    {
        using var stream = File.OpenRead(file);
        return Convert.ToHexStringLower(SHA256.HashData(stream));
    }

    private string PathOf(string file) => Path.Combine(_folder, file);
}
