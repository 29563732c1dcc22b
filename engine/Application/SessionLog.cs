using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;

namespace GameEngine;

/// <summary>Writes the log messages of a run into a file that goes when the run ends well, and stays as a crash report when it does not.</summary>
internal sealed class SessionLog : IDisposable
{
    private const int MessagesKept = 200;

    private const int LongestMessage = 4000;

    private const int LongestReport = 1_000_000;

    /// <summary>Begins each message in the file, for a message can have many lines.</summary>
    private const char Mark = '\u001e';

    private readonly Queue<string> _last = [];
    private readonly string _file;
    private readonly FileStream _stream;
    private int _written;

    public SessionLog(string persistentFolder)
    {
        _file = Path.Combine(FolderIn(persistentFolder), $"{Guid.NewGuid():N}.log");
        // Nobody else can open the file while this process lives: so a later start tells a dead run from a running one.
        _stream = new FileStream(_file, FileMode.CreateNew, FileAccess.ReadWrite, FileShare.None);
    }

    public static string FolderIn(string persistentFolder) =>
        Directory.CreateDirectory(Path.Combine(persistentFolder, "sessions")).FullName;

    /// <summary>The last messages of a run that has ended, or null while it goes on.</summary>
    public static string? ReadEnded(string file)
    {
        try
        {
            using var reader = new StreamReader(new FileStream(file, FileMode.Open, FileAccess.Read, FileShare.None));
            var messages = reader.ReadToEnd().Split(Mark, StringSplitOptions.RemoveEmptyEntries);
            var text = string.Concat(messages.TakeLast(MessagesKept));
            while (Encoding.UTF8.GetByteCount(text) > LongestReport)
                text = text[(text.Length / 8)..];
            return text;
        }
        catch (IOException)
        {
            return null;
        }
    }

    public void Add(string message)
    {
        if (message.Length > LongestMessage)
            message = message[..LongestMessage] + "…";
        message = $"{Mark}{Clock.UtcNow:HH:mm:ss} {message}\n";
        _last.Enqueue(message);
        if (_last.Count > MessagesKept)
            _last.Dequeue();
        if (++_written > 2 * MessagesKept)
        {
            _stream.SetLength(0);
            _written = _last.Count;
            message = string.Concat(_last);
        }

        _stream.Write(Encoding.UTF8.GetBytes(message));
        _stream.Flush();
    }

    /// <summary>Ends the run well.</summary>
    public void Dispose()
    {
        _stream.Dispose();
        File.Delete(_file);
    }
}
