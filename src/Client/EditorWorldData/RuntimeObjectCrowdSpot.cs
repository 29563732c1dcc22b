namespace Client.EditorWorldData;

/// <summary>A spot where classmates gather, with the things that they may do there. If nothing is allowed, they talk.</summary>
public sealed class RuntimeObjectCrowdSpot : RuntimeObject
{
    public bool AllowHackysack { get; set; }

    public bool AllowYoyo { get; set; }

    public bool AllowPicnic { get; set; }

    public bool AllowTalking { get; set; }

    /// <summary>Whether classmates may sit, as long as <see cref="Objects"/> has a free seat.</summary>
    public bool AllowSittingBench { get; set; }

    /// <summary>Whether classmates may lean, as long as <see cref="Objects"/> has a free place.</summary>
    public bool AllowLeaningWall { get; set; }

    /// <summary>Bench seats or leaning points.</summary>
    public RuntimeObject[]? Objects { get; set; }
}
