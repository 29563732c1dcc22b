///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.SceneCloudSettings.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World;

/// <summary>
/// Keys for the cloud settings, one per listed scene; the numbers follow the order, from
/// FishingHole at 0 to World at 6.
/// </summary>
public enum SceneCloudSettings
{
	FishingHole,
	FormalGarden,
	MindfulnessScene,
	MonsterLake,
	ThePowerOfYetPart1,
	ThePowerOfYetPart2,
	World,
}
