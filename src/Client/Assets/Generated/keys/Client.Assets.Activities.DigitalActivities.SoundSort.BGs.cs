///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.SoundSort.BGs.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.SoundSort;

/// <summary>
/// Holds the one SoundSort background key, BgWood, which at value 0 is also the default of BGs.
/// </summary>
public enum BGs
{
	BgWood,
}
