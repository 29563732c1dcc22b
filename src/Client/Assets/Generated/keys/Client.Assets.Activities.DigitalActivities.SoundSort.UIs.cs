///////////////////////////////////////////////////////////////////////////
// Generated Code - Client.Assets.Activities.DigitalActivities.SoundSort.UIs.cs
///////////////////////////////////////////////////////////////////////////
#nullable enable

namespace Client.Assets.Activities.DigitalActivities.SoundSort;

public enum UIs
{
	PhonemeElement,
	PhonemeSlot,
	SplashScreen,
}
