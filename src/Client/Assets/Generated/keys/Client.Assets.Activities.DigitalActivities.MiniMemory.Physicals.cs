///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.MiniMemory.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.DigitalActivities.MiniMemory;

public enum Physicals
{
	MiniMemoryCard,
	MiniMemoryReadyScreen,
}
