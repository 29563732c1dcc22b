///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Songs_.Hello.Physicals.AgeProps.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Songs_.Hello.Physicals;

/// <summary>
/// Age keys from one to eleven in alphabetical order, so values are not ages: Eight is 0, One is 5,
/// Two is 10.
/// </summary>
public enum AgeProps
{
	Eight,
	Eleven,
	Five,
	Four,
	Nine,
	One,
	Seven,
	Six,
	Ten,
	Three,
	Two,
}
