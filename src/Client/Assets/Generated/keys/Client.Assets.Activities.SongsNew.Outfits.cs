///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.SongsNew.Outfits.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.SongsNew;

/// <summary>
/// Seven outfit keys for SongsNew; none stands for no outfit, so an unset value reads as Apron,
/// which is 0.
/// </summary>
public enum Outfits
{
	Apron,
	Cowboy,
	Flower,
	Helicopter,
	King,
	Straw,
	Top,
}
