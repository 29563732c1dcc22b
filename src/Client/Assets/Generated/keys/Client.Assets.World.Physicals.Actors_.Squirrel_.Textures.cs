///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Actors_.Squirrel_.Textures.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals.Actors_.Squirrel_;

/// <summary>
/// Keys for the squirrel's textures: SquirrelTex is 0, and the four with a place in their names
/// follow as 1 to 4.
/// </summary>
public enum Textures
{
	SquirrelTex,
	SquirrelGreenHouseTex,
	SquirrelBarnTex,
	SquirrelBeachTex,
	SquirrelCaveTex,
}
