using System;
using System.IO;
using System.Text;

namespace GameEngine;

/// <summary>An HTTP form of fields and files (multipart/form-data), which are sent in the order in which they were added.</summary>
public sealed class WebForm
{
    private readonly MemoryStream _parts = new();
    private readonly string _boundary = Guid.NewGuid().ToString("N");

    // Storage services reject a quoted boundary and unquoted names.
    internal string ContentType => "multipart/form-data; boundary=" + _boundary;

    public void AddField(string name, string value) => Add($"name=\"{Escape(name)}\"", "", Encoding.UTF8.GetBytes(value));

    public void AddFile(string name, byte[] contents) =>
        Add($"name=\"{Escape(name)}\"; filename=\"file\"", "Content-Type: application/octet-stream\r\n", contents);

    internal byte[] ToBytes() => [.. _parts.ToArray(), .. Encoding.UTF8.GetBytes($"--{_boundary}--\r\n")];

    private void Add(string names, string headers, byte[] contents)
    {
        _parts.Write(Encoding.UTF8.GetBytes($"--{_boundary}\r\nContent-Disposition: form-data; {names}\r\n{headers}\r\n"));
        _parts.Write(contents);
        _parts.Write("\r\n"u8);
    }

    // Escapes quotes and line breaks as browsers do.
    private static string Escape(string name) => name.Replace("\"", "%22").Replace("\r", "%0D").Replace("\n", "%0A");
}
