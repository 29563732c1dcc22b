using System;
using System.Collections.Generic;
using System.IO;
using System.Linq;
using System.Text;

namespace GameEngine;

/// <summary>Writes a run's log to a file that is deleted on a clean exit, and otherwise remains as a crash report.</summary>
internal sealed class SessionLog : IDisposable
{
    private const int MessagesKept = 200;

    private const int LongestMessage = 4000;

    private const int LongestReport = 1_000_000;

    /// <summary>Marks the start of each message in the file, because a message can span several lines.</summary>
    private const char Mark = '\u001e';

    private readonly Queue<string> _last = [];
    private readonly string _file;
    private readonly FileStream _stream;
    private int _written;

    public SessionLog(string persistentFolder)
    {
        _file = Path.Combine(FolderIn(persistentFolder), $"{Guid.NewGuid():N}.log");
        // The file is locked while this process lives, which lets a later run tell a crashed session from a running one.
        // Without a buffer, nothing that a full disk has refused is left to be written at the end.
        _stream = new FileStream(_file, FileMode.CreateNew, FileAccess.ReadWrite, FileShare.None, bufferSize: 0);
    }

    public static string FolderIn(string persistentFolder) =>
        Directory.CreateDirectory(Path.Combine(persistentFolder, "sessions")).FullName;

    /// <summary>Returns the last messages of a finished run, or null if it is still running.</summary>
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
    }

    /// <summary>Ends the session cleanly and deletes its file.</summary>
    public void Dispose()
    {
        _stream.Dispose();
        File.Delete(_file);
    }
}
