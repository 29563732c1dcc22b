using System;
using System.IO;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace GameEngine;

/// <summary>Reads an asset that is packed as its JSON source, and reports the faults in it with their lines.</summary>
internal sealed class SourceReader(string path)
{
    public static JObject Parse(byte[] bytes)
    {
        using var reader = new JsonTextReader(new StreamReader(new MemoryStream(bytes), Encoding.UTF8));
        // Otherwise the reader would change texts that look like a date.
        reader.DateParseHandling = DateParseHandling.None;
        return JObject.Load(reader);
    }

    /// <summary>Reads a part of the source. If that fails, reports the fault, so that the rest is read nevertheless.</summary>
    public void Try(JToken part, Action read)
    {
        try
        {
            read();
        }
        catch (Exception exception) when (IsFaultOfSource(exception))
        {
            ContentPack.Report(new ContentFault(path, ((IJsonLineInfo)part).LineNumber, exception.Message));
        }
    }

    // Looking for a member in a plain value, such as a text, throws an InvalidOperationException.
    private static bool IsFaultOfSource(Exception exception) =>
        exception is FormatException or ArgumentException or InvalidCastException or OverflowException or InvalidOperationException;
}
