///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.World.Physicals.Interactives.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.World.Physicals;

/// <summary>
/// Keys for interactive objects and some effects; Apple, Orange and Pear also occur in Prefabs, but
/// numbers differ: Orange is 10 here and 16 there, so never convert by cast.
/// </summary>
public enum Interactives
{
	Apple,
	Baseball,
	BaseballBat,
	Basketball,
	BirdFeedEffects,
	BoxCollider,
	Coin,
	Corn,
	Hammer,
	Marshmallow,
	Orange,
	Pear,
	PigPlush,
	RaceCarRemote,
	RobotScrew,
	SandcastleGroup,
	TennisBall,
	Tomato,
	WateringCanInteractive,
	ZzzEffect,
}
