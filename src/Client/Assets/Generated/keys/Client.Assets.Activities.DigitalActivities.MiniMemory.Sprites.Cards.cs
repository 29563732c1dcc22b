///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.MiniMemory.Sprites.Cards.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.MiniMemory.Sprites;

/// <summary>
/// Card sprite keys for MiniMemory, with the blank card first, so default(Cards) is CardBlank and
/// the coloured cards take 1 to 4.
/// </summary>
public enum Cards
{
	CardBlank,
	CardPink,
	CardPurple,
	CardTurquoise,
	CardYellow,
}
