using System;
using System.IO;
using System.Text;
using System.Threading;
using System.Threading.Tasks;

namespace GameEngine;

/// <summary>A text file that only the user of this machine can read. It is written in the background, so that frequent changes never delay a frame.</summary>
/// <remarks>Use it on the main thread.</remarks>
/// <param name="name">The path below the persistent folder.</param>
public sealed class PrivateFile(string name)
{
    private const UnixFileMode UserOnly = UnixFileMode.UserRead | UnixFileMode.UserWrite;

    private readonly string _file = Path.Combine(Application.PersistentFolder, name);

    /// <summary>Makes the text that has still to be written; null if there is none.</summary>
    private Func<string>? _unwritten;

    private bool _hasFailed;

    /// <summary>Returns the text, which is empty if there is no file.</summary>
    public string Read()
    {
        Flush();
        return File.Exists(_file) ? File.ReadAllText(_file) : "";
    }

    /// <summary>Replaces the text soon; an empty text deletes the file. If that fails, the next call tries again.</summary>
    /// <param name="text">Makes the text on another thread, unless a later call has replaced it by then.</param>
    public void Write(Func<string> text)
    {
        Volatile.Write(ref _unwritten, text);
        WriteSoon();
    }

    /// <summary>Waits until the last text is on the disk, or could not be written.</summary>
    public void Flush()
    {
        WriteSoon();
        ApplicationModule.Current.BackgroundWrites.Wait();
    }

    private void WriteSoon()
    {
        var application = ApplicationModule.Current;
        application.BackgroundWrites = application.BackgroundWrites.ContinueWith(_ => WriteNewest(), TaskScheduler.Default);
    }

    private void WriteNewest()
    {
        if (Interlocked.Exchange(ref _unwritten, null) is not { } text)
            return;
        try
        {
            Replace(text());
            _hasFailed = false;
        }
        catch (Exception exception) when (exception is IOException or UnauthorizedAccessException)
        {
            // A newer text may have arrived in the meantime.
            Interlocked.CompareExchange(ref _unwritten, text, null);
            if (!_hasFailed)
                EngineLog.Warning($"{_file} can't be written: {exception.Message}");
            _hasFailed = true;
        }
    }

    private void Replace(string text)
    {
        if (text == "")
        {
            File.Delete(_file);
            return;
        }

        var bytes = Encoding.UTF8.GetBytes(text);
        try
        {
            SafeFile.Write(_file, bytes, UserOnly);
        }
        catch (IOException) when (File.Exists(_file))
        {
            // A full disk has no space for a second file, and an outdated text is worse than none.
            File.Delete(_file);
            SafeFile.Write(_file, bytes, UserOnly);
        }
    }
}
