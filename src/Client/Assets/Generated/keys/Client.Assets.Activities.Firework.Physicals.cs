///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.Firework.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.Firework;

/// <summary>
/// Keys for the Firework activity's objects; Stage stands last, out of alphabetical order, with
/// value 5, so sorting the list would renumber keys.
/// </summary>
public enum Physicals
{
	FireworkSign,
	Rocket,
	SentenceContainer,
	SpeechBubble,
	WordBlock3D,
	Stage,
}
