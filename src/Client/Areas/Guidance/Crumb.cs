using System.Numerics;
using GameEngine;

namespace Client.Areas.Guidance;

/// <summary>One step of the trail, whether it is in the picture or not.</summary>
public sealed class Crumb
{
    /// <summary>What shows it while it is in the picture.</summary>
    public BreadCrumbPhysical? Physical { get; set; }

    public BreadCrumbPhysical.CrumbType Type { get; set; } = BreadCrumbPhysical.CrumbType.Dot;

    public Vector3 Position { get; init; }

    /// <summary>A running number that rises towards the player's end of the trail.</summary>
    public int Number { get; init; }

    /// <summary>1 when it is grown; below 0 it still waits for its turn.</summary>
    public float Size { get; set; }

    /// <summary>By how much it grows or shrinks in a second.</summary>
    public float ScaleSpeed { get; set; } = BreadCrumbs.GrowSpeed;

    public string Text { get; set; } = "";

    public Color Color { get; set; }

    /// <summary>What is heard when the child picks it up.</summary>
    public AudioClip? AudioClip { get; set; }

    public bool IsVisible => Size >= 1;
}
