///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.MiniMemory.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.MiniMemory;

/// <summary>
/// Keys for the MiniMemory card and ready screen, valued 0 and 1 by position, so swapping them
/// changes any stored number's meaning.
/// </summary>
public enum Physicals
{
	MiniMemoryCard,
	MiniMemoryReadyScreen,
}
