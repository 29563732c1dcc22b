using System.Collections.Generic;
using System.Linq;
using GameEngine;
using WrenfoldTools.Animators;

namespace Gallery;

/// <summary>Reads the animation sources in the content folder.</summary>
internal static class AnimationSources
{
    public static AnimationLibrary Library { get; } = new(AnimationFolder.Read);

    public static ControllerRules Rules { get; } = new(AnimationFolder.Read);

    /// <summary>The paths of all animator controllers that the program uses.</summary>
    public static IEnumerable<string> Controllers => AnimationFolder.ReadNeeds().Select(static needs => needs.Path);

    /// <summary>Creates an animation clip that consists of a single pose.</summary>
    public static AnimationClip Clip(Rig rig, string pose) =>
        new(pose) { Values = ClipBaker.Bake(rig, [(0, rig.Pose(pose), KeyEasing.Smooth)], seconds: 1, loops: false) };
}
