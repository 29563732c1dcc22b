using System;
using System.Buffers.Binary;
using System.Collections.Concurrent;
using System.Collections.Generic;
using System.ComponentModel;
using System.Diagnostics;
using System.IO;
using System.Runtime.InteropServices;
using System.Text.RegularExpressions;
using System.Threading;
using System.Threading.Tasks;

namespace GameEngine;

/// <summary>Decodes a video with ffmpeg, slightly ahead of its playback.</summary>
/// <remarks>ffmpeg writes pictures and audio samples into a pipe. While one of the queues is full, the pipe is not read, so that ffmpeg waits.</remarks>
internal sealed partial class VideoDecoder : IDisposable
{
    private const int PicturesPerSecond = 30;

    /// <summary>The greatest width in pixels. Larger pictures are scaled down.</summary>
    private const int MaxWidth = 1280;

    /// <summary>The greatest height in pixels. Larger pictures are scaled down.</summary>
    private const int MaxHeight = 720;

    private const int MaxQueuedPictures = 8;
    private const int BytesPerPixel = 4;

    /// <summary>The offset of the width in the AVI header. The height follows it.</summary>
    private const int SizeOffset = 32;

    private const int MaxChunkBytes = 1 << 26;

    private const int NetworkTimeoutMicroseconds = 15_000_000;

    /// <summary>The time that pictures may wait for sound, and the other way round.</summary>
    private const int MaxInterleaveMicroseconds = 500_000;

    private static readonly TimeSpan PollInterval = TimeSpan.FromMilliseconds(5);
    private static readonly TimeSpan MaxWait = TimeSpan.FromSeconds(20);

    private readonly ConcurrentQueue<(int Number, byte[] Pixels)> _pictures = new();
    private readonly ConcurrentQueue<byte[]> _free = new();
    private readonly ManualResetEventSlim _isCancelled = new();
    private readonly Process _process;
    private readonly Task _work;
    private volatile string _lastError = "";
    private byte[] _samples = [];
    private volatile bool _hasBegun;
    private int _pictureCount;

    private VideoDecoder(Process process)
    {
        _process = process;
        _process.ErrorDataReceived += (_, line) => _lastError = string.IsNullOrWhiteSpace(line.Data) ? _lastError : line.Data;
        _process.BeginErrorReadLine();
        _work = Task.Factory.StartNew(Work, CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default);
    }

    /// <summary>The sound of the video, which is silent if the video has none.</summary>
    public SoundStream Sound { get; } = new();

    /// <summary>The width in pixels, which is known with the first picture.</summary>
    public int Width { get; private set; }

    /// <summary>The height in pixels, which is known with the first picture.</summary>
    public int Height { get; private set; }

    /// <summary>Whether the first picture is still being decoded.</summary>
    public bool IsOpening => !_hasBegun && !HasEnded;

    /// <summary>Whether there are decoded pictures that have not been taken.</summary>
    public bool HasPictures => !_pictures.IsEmpty;

    /// <summary>Whether decoding is several pictures ahead, or has ended. Audio samples that are missing then are a gap in the sound, and not late.</summary>
    public bool IsAheadOfSound => _pictures.Count >= MaxQueuedPictures / 2 || HasEnded;

    /// <summary>Whether everything has been decoded, or decoding has failed.</summary>
    public bool HasEnded => _work.IsCompleted;

    /// <summary>The reason for which decoding has failed, or null. Available once <see cref="HasEnded"/> is true.</summary>
    public string? Fault { get; private set; }

    /// <summary>The length of the part that has been decoded, in seconds.</summary>
    public double Seconds => Math.Max((double)_pictureCount / PicturesPerSecond, (double)Sound.Written / BankFile.Frequency);

    /// <summary>Starts to decode a video from a web address or a local file.</summary>
    /// <exception cref="IOException">The address is not allowed, or ffmpeg is not installed.</exception>
    public static VideoDecoder Start(string address)
    {
        var start = new ProcessStartInfo("ffmpeg", Arguments(address))
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            CreateNoWindow = true,
        };
        try
        {
            return new VideoDecoder(Process.Start(start)!);
        }
        catch (Win32Exception exception)
        {
            throw new IOException($"ffmpeg does not start: {exception.Message}", exception);
        }
    }

    /// <summary>Removes the parts of addresses in a text that may be secret: queries, user names and passwords.</summary>
    public static string WithoutSecrets(string text) => Secrets().Replace(text, "");

    /// <summary>Takes the picture that is due at a time, and drops earlier ones. The caller gives it back with <see cref="Return"/>.</summary>
    /// <returns>The pixels, or null if no new picture is due.</returns>
    public byte[]? TakePicture(double seconds)
    {
        byte[]? due = null;
        while (_pictures.TryPeek(out var next) && next.Number <= seconds * PicturesPerSecond)
        {
            _pictures.TryDequeue(out _);
            if (due != null)
                Return(due);
            due = next.Pixels;
        }

        return due;
    }

    /// <summary>Gives back a picture, so that its memory can be reused.</summary>
    public void Return(byte[] picture) => _free.Enqueue(picture);

    /// <summary>Waits until a queue is full or decoding has ended, for runs that must not depend on the machine's speed.</summary>
    public void WaitForFullQueue() => SpinWait.SpinUntil(() => _pictures.Count >= MaxQueuedPictures || Sound.IsFull || HasEnded, MaxWait);

    /// <summary>Ends the process immediately.</summary>
    public void Dispose()
    {
        Sound.Close();
        _isCancelled.Set();
        _process.Kill();
        _work.ContinueWith(_ => _process.Dispose(), TaskScheduler.Default);
    }

    private static string[] Arguments(string address) =>
    [
        "-nostdin", "-v", "error", "-xerror",
        .. InputOf(address),
        "-map", "0:v:0", "-map", "0:a:0?",
        // Row 0 of a texture is the bottom row.
        "-vf", $"fps={PicturesPerSecond}:start_time=0,scale='min({MaxWidth},iw)':'min({MaxHeight},ih)':force_original_aspect_ratio=decrease,vflip",
        "-pix_fmt", "rgba", "-c:v", "rawvideo",
        // The output has no time stamps, so silence must fill the time before a late sound and any gaps.
        "-af", "aresample=async=1:first_pts=0", "-ac", $"{SoundStream.Channels}", "-ar", $"{BankFile.Frequency}", "-c:a", "pcm_s16le",
        // Without this option, ffmpeg buffers ten seconds of pictures when the sound ends early, which takes a gigabyte.
        "-max_interleave_delta", $"{MaxInterleaveMicroseconds}",
        "-f", "avi", "pipe:1",
    ];

    /// <summary>Returns the input options. They prevent a video, which is untrusted, from opening other files and addresses.</summary>
    private static IEnumerable<string> InputOf(string address)
    {
        const string Formats = "mov,matroska";
        if (WebTransfer.LocalPathOf(address) is { } file)
        {
            return WebTransfer.IsInProgramFolder(file)
                ? ["-protocol_whitelist", "file", "-format_whitelist", Formats, "-i", "file:" + file]
                : throw new IOException("The file lies outside the program's folders.");
        }

        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || (uri.Scheme != Uri.UriSchemeHttp && uri.Scheme != Uri.UriSchemeHttps))
            throw new IOException("This is not a web address.");
        // ffmpeg checks certificates only on request, and refuses the option without encryption.
        string[] checks = uri.Scheme == Uri.UriSchemeHttps ? ["-tls_verify", "1"] : [];
        return
        [
            "-protocol_whitelist", "http,https,tcp,tls", "-format_whitelist", Formats, "-rw_timeout", $"{NetworkTimeoutMicroseconds}", .. checks,
            "-i", uri.AbsoluteUri,
        ];
    }

    private void Work()
    {
        var fault = "It has no pictures.";
        var isWhole = false;
        try
        {
            Read(new AviReader(_process.StandardOutput.BaseStream));
            isWhole = _hasBegun;
        }
        catch (Exception exception) when (exception is IOException or InvalidDataException)
        {
            fault = exception.Message;
            _process.Kill();
        }

        _process.WaitForExit();
        if (!isWhole || _process.ExitCode != 0)
            Fault = _lastError != "" ? _lastError : fault;
    }

    private void Read(AviReader file)
    {
        while (!_isCancelled.IsSet && file.MoveNext())
        {
            if (file.Length > MaxChunkBytes)
                throw new InvalidDataException("A chunk is too long.");
            switch (file.Name)
            {
                case AviReader.MainHeader:
                    ReadSize(file);
                    break;
                case AviReader.VideoFrame:
                    ReadPicture(file);
                    break;
                case AviReader.AudioSamples:
                    ReadSamples(file);
                    break;
                default:
                    file.Skip();
                    break;
            }
        }
    }

    private void ReadSize(AviReader file)
    {
        var header = new byte[file.Length];
        file.Read(header);
        Width = BinaryPrimitives.ReadInt32LittleEndian(header.AsSpan(SizeOffset));
        Height = BinaryPrimitives.ReadInt32LittleEndian(header.AsSpan(SizeOffset + sizeof(int)));
    }

    private void ReadPicture(AviReader file)
    {
        var number = _pictureCount++;
        // An empty chunk repeats the picture before it.
        if (file.Length == 0)
            return;
        if (file.Length != Width * Height * BytesPerPixel)
            throw new InvalidDataException("A picture has another size than the video.");
        while (_pictures.Count >= MaxQueuedPictures)
        {
            if (_isCancelled.Wait(PollInterval))
                return;
        }

        if (!_free.TryDequeue(out var pixels))
            pixels = new byte[file.Length];
        file.Read(pixels);
        _pictures.Enqueue((number, pixels));
        _hasBegun = true;
    }

    private void ReadSamples(AviReader file)
    {
        if (_samples.Length < file.Length)
            _samples = new byte[file.Length];
        file.Read(_samples);
        var left = MemoryMarshal.Cast<byte, short>(_samples.AsSpan(0, file.Length));
        while (left.Length >= SoundStream.Channels)
        {
            left = left[Sound.Write(left)..];
            if (Sound.IsFull && _isCancelled.Wait(PollInterval))
                return;
        }
    }

    [GeneratedRegex(@"\?[^\s'""]*|(?<=//)[^/\s]*@")]
    private static partial Regex Secrets();
}
