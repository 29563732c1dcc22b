///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals;

public enum Actors
{
	/// <summary>
	/// Keys the assets grouped under World.Physicals.Actors; alongside the characters it holds name
	/// tags and a silhouette, so not every member is a character.
	/// </summary>
	Bat,
	Bulldog,
	CharacterName,
	Kid,
	KidSilhouette,
	Mole,
	Monkey,
	NameTag,
	NameTagNPC,
	Otter,
	Robot,
	Squirrel,
	Stork,
}
