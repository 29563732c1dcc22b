///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.LetsCount.Physicals.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.DigitalActivities.LetsCount;

public enum Physicals
{
	BottomElement,
	LetsCountButton,
	LetsCountButtonOtherUnit,
	LetsCountReadyScreen,
}
