namespace Client.EditorWorldData;

/// <summary>A spot where classmates gather, with what they may do there. Where nothing is allowed they talk.</summary>
public sealed class RuntimeObjectCrowdSpot : RuntimeObject
{
    public bool AllowHackysack { get; set; }

    public bool AllowYoyo { get; set; }

    public bool AllowPicnic { get; set; }

    public bool AllowTalking { get; set; }

    /// <summary>Only as long as <see cref="Objects"/> has a free seat.</summary>
    public bool AllowSittingBench { get; set; }

    /// <summary>Only as long as <see cref="Objects"/> has a free place.</summary>
    public bool AllowLeaningWall { get; set; }

    /// <summary>Seats, or places at a wall.</summary>
    public RuntimeObject[]? Objects { get; set; }
}
