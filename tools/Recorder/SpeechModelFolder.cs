using System;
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

    private readonly string _folder = Environment.GetEnvironmentVariable(Variable) is { Length: > 0 } folder ? folder : DefaultFolder;

    public string SpeechModel => PathOf("model.onnx");

    public string Recogniser => PathOf(RecogniserFile);

    public string VoiceFile(string voice) => PathOf($"voices/{voice}.bin");

    /// <summary>Checks that all files are there and undamaged.</summary>
    /// <exception cref="ContentException">A file is missing or has another checksum. The message says what to get, and where to put it.</exception>
    public void Check()
    {
        var wrong = EmbeddedTable.Lines("model.sha256").Select(static line => line.Split("  "))
            .Where(line => !IsGood(line[1], line[0])).Select(static line => $"  {line[0]}  {line[1]}").ToArray();
        if (wrong.Length == 0)
            return;
        throw new ContentException($"""
            The recorder needs these files in {Path.GetFullPath(_folder)}, or in the folder that {Variable} names:
            {string.Join('\n', wrong)}
            model.onnx is the speech model Kokoro-82M, published as kokoro-v1.0.int8.onnx. The voices belong to it, each as 510 rows of 256 floats.
            {RecogniserFile} is the speech recogniser Whisper base for whisper.cpp, such as ggml-base.bin or ggml-base-q5_1.bin.
            The numbers are their SHA-256 checksums. Only the recogniser may have another one.
            """);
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
