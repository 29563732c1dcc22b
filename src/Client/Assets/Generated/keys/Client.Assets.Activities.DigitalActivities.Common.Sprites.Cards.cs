///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.Common.Sprites.Cards.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.DigitalActivities.Common.Sprites;

public enum Cards
{
	Cardblank,
	Cardpink,
	Cardpurple,
	Cardturquoise,
	Cardyellow,
}
