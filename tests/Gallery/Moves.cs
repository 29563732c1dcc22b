using System.IO;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Animators;

namespace Gallery;

/// <summary>The sources of all movement, as they lie in the content folder.</summary>
internal static class Moves
{
    public static AnimationLibrary Library { get; } = new(static file =>
    {
        var path = Path.Combine("content", "animation", file);
        return File.Exists(path) ? JObject.Parse(File.ReadAllText(path)) : null;
    });
}
