using System.Collections.Generic;
using System.IO;
using System.Linq;
using GameEngine;
using Newtonsoft.Json.Linq;
using WrenfoldTools.Animators;

namespace Gallery;

/// <summary>Reads the animation sources in the content folder.</summary>
internal static class AnimationSources
{
    public static AnimationLibrary Library { get; } = new(Read);

    public static ControllerRules Rules { get; } = new(Read);

    /// <summary>The paths of all animator controllers that the program uses.</summary>
    public static IEnumerable<string> Controllers =>
        AnimatorNeeds.Read(Read("../tables/animators.json")!, Read("../tables/animation-events.json")!).Select(static needs => needs.Path);

    /// <summary>Creates an animation clip that consists of a single pose.</summary>
    public static AnimationClip Clip(string rig, string pose)
    {
        var source = Library.Rig(rig);
        return new AnimationClip(pose) { Values = ClipBaker.Bake(source, [(0, source.Pose(pose), KeyEasing.Smooth)], 1, false) };
    }

    private static JObject? Read(string file)
    {
        var path = Path.Combine("content", "animation", file);
        return File.Exists(path) ? JObject.Parse(File.ReadAllText(path)) : null;
    }
}
