using System;

namespace Client.EditorWorldData;

/// <summary>Places a spot where classmates gather, and lists what they may do there.</summary>
public sealed class EditorObjectCrowdSpot : EditorObject
{
    public bool AllowHackysack { get; set; }

    public bool AllowYoyo { get; set; }

    public bool AllowPicnic { get; set; }

    public bool AllowTalking { get; set; }

    public bool AllowSittingBench { get; set; }

    public bool AllowLeaningWall { get; set; }

    /// <summary>Bench seats or leaning points.</summary>
    public EditorObject[]? Objects { get; set; }

    public override Type GetRuntimeType() => typeof(RuntimeObjectCrowdSpot);
}
