///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.PhonicsGrid.UIs.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.DigitalActivities.PhonicsGrid;

public enum UIs
{
	PhonicElement,
	PhonicGrid,
	SplashScreen,
}
