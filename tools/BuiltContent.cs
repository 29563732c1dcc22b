using System.IO;
using WrenfoldTools.Content;

namespace WrenfoldTools;

/// <summary>The files that "./tool content" builds, relative to the project folder.</summary>
internal static class BuiltContent
{
    public const string Folder = "build/content";
    public const string PackName = "content.pack";
    public const string StreamingName = "streaming";
    public const string Pack = Folder + "/" + PackName;
    public const string StreamingFolder = Folder + "/" + StreamingName;

    /// <summary>The path of the pack, for commands that need it.</summary>
    /// <exception cref="ContentException">There is no pack yet.</exception>
    public static string RequirePack() => File.Exists(Pack) ? Pack : throw new ContentException("The content is missing: run ./tool content first.");

    /// <summary>The additional pack of an edition's release build.</summary>
    /// <param name="edition">"world" or "classroom".</param>
    public static string EditionPack(string edition) => $"{Folder}/{edition}-release.pack";
}
