///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.ActorIcons.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_;

public enum ActorIcons
{
	/// <summary>
	/// Keys the actor icons; values do not line up with the Actors enum, where Mole is 5 but here
	/// 4, so match by name.
	/// </summary>
	Bat,
	Bulldog,
	CountingSheepActor,
	MemoryMatchActor,
	Mole,
	Otter,
	Robot,
	SortItActor,
	Squirrel,
	Stork,
}
