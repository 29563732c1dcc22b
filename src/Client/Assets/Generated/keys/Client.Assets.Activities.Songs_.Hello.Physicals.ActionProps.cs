///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Songs_.Hello.Physicals.ActionProps.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Songs_.Hello.Physicals;

/// <summary>
/// Action prop keys for the Hello song; near-identical names are distinct keys, so Sing is 9,
/// Singing 10, SingingProp 11 and SingProp 12, and must not be interchanged.
/// </summary>
public enum ActionProps
{
	Drinking,
	Eating,
	EatingProp,
	Flying,
	Jump,
	Jumping,
	Listen,
	LookAtThis,
	LookAtThisProp,
	Sing,
	Singing,
	SingingProp,
	SingProp,
	SitDown,
	Sleeping,
	StandUp,
}
