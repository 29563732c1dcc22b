///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Songs_.Hello.Physicals.AgeProps.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.Songs_.Hello.Physicals;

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
