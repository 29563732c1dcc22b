///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.Common.Sprites.Cards.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.Common.Sprites;

/// <summary>
/// Names the card sprites as asset keys, one for each colour and a blank one, which has the default
/// value 0.
/// </summary>
public enum Cards
{
	Cardblank,
	Cardpink,
	Cardpurple,
	Cardturquoise,
	Cardyellow,
}
