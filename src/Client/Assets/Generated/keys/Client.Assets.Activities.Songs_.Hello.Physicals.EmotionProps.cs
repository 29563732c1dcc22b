///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Songs_.Hello.Physicals.EmotionProps.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Songs_.Hello.Physicals;

/// <summary>
/// Lists the emotion props as typed keys, numbered implicitly from Angry at 0 to Tired at 4.
/// </summary>
public enum EmotionProps
{
	Angry,
	Fine,
	Happy,
	Sad,
	Tired,
}
