using System;
using System.Collections.Concurrent;
using System.IO;
using System.Text;
using System.Threading.Tasks;
using Newtonsoft.Json;

namespace GameEngine;

/// <summary>Finds fonts and font files in the content.</summary>
internal static class FontLibrary
{
    /// <summary>The font file that is built into the engine, so that there is text before any content is loaded.</summary>
    private const string BuiltInFile = "Roboto-Regular.ttf";

    private static readonly Lazy<FontFile> BuiltIn = new(ReadBuiltIn);

    // These outlive the host, like the glyph atlas, so that each file is opened only once in a process.
    private static readonly ConcurrentDictionary<(string Path, int Length), FontFace> Faces = new();

    /// <summary>Keeps the opened files of the current host from being collected, because reading one again takes up to 0.1 s.</summary>
    private static readonly ConcurrentDictionary<string, FontFile> Files = new();

    private static Font? _default;

    /// <summary>The font of texts that define none, or whose font is missing.</summary>
    public static Font Default => _default ??= new Font("Default", new FontSource { File = BuiltInFile, Fallback = ["Symbols"] });

    public static void Register()
    {
        ContentPack.Register(static (path, bytes) => new FontFile(path, Open(path, bytes)), static _ => BuiltIn.Value);
        ContentPack.Register(Read, static _ => Default);
    }

    /// <summary>Opens the built-in font on a worker thread, because opening the first font scans the system's fonts, which is slow.</summary>
    public static void WarmUp() => Task.Run(static () => BuiltIn.Value);

    /// <summary>Discards the opened files and the default font's fallbacks, because the next host may have different content.</summary>
    public static void Reset()
    {
        _default = null;
        Files.Clear();
    }

    /// <summary>The content path of a font.</summary>
    public static string PathOf(string name) => $"FontData/{name}/{name} SDF";

    public static string PathOfFile(string file) => "Fonts/" + Path.GetFileNameWithoutExtension(file);

    public static Font? Find(string name) => ContentPack.Load<Font>(PathOf(name));

    public static FontFace FaceOf(string file)
    {
        if (file == BuiltInFile)
            return BuiltIn.Value.Face;
        return Files.GetOrAdd(file, static file => ContentPack.LoadOrPlaceholder<FontFile>(PathOfFile(file))).Face;
    }

    private static Font Read(string path, byte[] bytes) =>
        new(PackPath.NameOf(path), JsonConvert.DeserializeObject<FontSource>(Encoding.UTF8.GetString(bytes))!);

    private static FontFile ReadBuiltIn()
    {
        using var stream = typeof(FontLibrary).Assembly.GetManifestResourceStream("Fonts/" + BuiltInFile)!;
        var bytes = new byte[stream.Length];
        stream.ReadExactly(bytes);
        return new FontFile(BuiltInFile, new FontFace(BuiltInFile, bytes));
    }

    private static FontFace Open(string path, byte[] bytes) =>
        Faces.GetOrAdd((path, bytes.Length), static (key, bytes) => new FontFace(key.Path, bytes), bytes);
}
