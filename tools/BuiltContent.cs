namespace WrenfoldTools;

/// <summary>The files that "./tool content" builds, relative to the project folder.</summary>
internal static class BuiltContent
{
    public const string Folder = "build/content";
    public const string Pack = Folder + "/content.pack";
    public const string StreamingFolder = Folder + "/streaming";

    /// <summary>The additional pack of an edition's release build.</summary>
    /// <param name="edition">"world" or "classroom".</param>
    public static string EditionPack(string edition) => $"{Folder}/{edition}-release.pack";
}
