///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.PhonicsGrid.UIs.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable
#pragma warning disable CS8981

namespace Client.Assets.Activities.DigitalActivities.PhonicsGrid;

/// <summary>
/// Interface keys for PhonicsGrid; SplashScreen is 2 here and also in SoundSort's UIs, yet the two
/// enums are unrelated types.
/// </summary>
public enum UIs
{
	PhonicElement,
	PhonicGrid,
	SplashScreen,
}
