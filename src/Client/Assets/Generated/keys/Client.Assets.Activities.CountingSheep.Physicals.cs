///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.CountingSheep.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.CountingSheep;

/// <summary>
/// Names the sheep counting activity's animal and interface as asset keys, with the values 0 and 1.
/// </summary>
public enum Physicals
{
	Animal,
	CountingSheepUI,
}
