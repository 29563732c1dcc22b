using System.Collections.Generic;
using System.IO;
using Newtonsoft.Json.Linq;

namespace WrenfoldTools.Animators;

/// <summary>Reads the hand-written sources of animations outside of a content build.</summary>
public static class AnimationFolder
{
    private const string Content = "content";

    /// <summary>Reads a JSON file below content/animation; returns null if it does not exist.</summary>
    public static JObject? Read(string file) => ReadJson(Path.Combine(Content, "animation", file));

    /// <summary>The needs of all animator controllers that the program uses.</summary>
    public static List<ControllerNeeds> ReadNeeds() => AnimatorNeeds.Read(ReadTable("animators.json"), ReadTable("animation-events.json"));

    private static JObject ReadTable(string file) =>
        ReadJson(Path.Combine(Content, "tables", file)) ?? throw new FileNotFoundException("The table is missing.", file);

    private static JObject? ReadJson(string path) => File.Exists(path) ? JObject.Parse(File.ReadAllText(path)) : null;
}
